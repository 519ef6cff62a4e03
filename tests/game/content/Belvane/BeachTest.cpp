/*
 * Plays through the beach and checks its toys: the plane, sand castles, treasure, coconuts,
 * bottle, water, slide and boat. SetUp restarts the edition and enters the place, and the helpers
 * find objects by path, by class or by kind of friend. Some tests call an item or area directly to
 * check one rule, others move a finger by script to check that the rule can be reached by playing.
 * Effects take time, so the tests run the stage before they look at the result. After
 * GoAwayAndBack they fetch objects again, because the place has been loaded anew from the save.
 */
#include "../../HomeTest.h"
#include "common/drag/QXDrag2D.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Belvane/Beach/BeachFinds.h"
#include "game/content/Belvane/Beach/BeachFlyPlane.h"
#include "game/content/Belvane/Beach/BeachSandSite.h"
#include "game/content/Belvane/Beach/BeachThings.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Belvane {
namespace {

struct BeachTest : HomeTest {
  void SetUp() override {
    Restart("Belvane");
    Go(Beach);
  }
  /// Goes to the map and back, so that the place is loaded from the save.
  void GoAwayAndBack() {
    // The wait matters, as Go must not start while the other place is still loading. A failed wait
    // ends only this helper, not the test that called it.
    VeskLoader::LoadSharedOstrel();
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
    Go(Beach);
  }
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Beach/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  // Collects the active items that are of class T or derive from it, in the order of the manager's
  // list. Callers that take front() rely on at least one being there.
  template <class T> static std::vector<T*> All() {
    std::vector<T*> found;
    for (ItemBase* item : LocalSceneManager::Instance()->ActiveItems())
      if (auto* wanted = dynamic_cast<T*>(item)) found.push_back(wanted);
    return found;
  }
  // Searches active items only, so null also means that the friend isn't in this place at the
  // moment. The test with the two editions relies on this.
  static Animal* Friend(AnimalType type) {
    for (auto* animal : All<Animal>()) if (animal->AnimalVisual()->GetAnimalType() == type) return animal;
    return nullptr;
  }
  static SceneObject* Plane() { return Object("Ground/FlyPlane/Plane"); }
  static bool Flies() { return At<BeachFlyPlane>("Ground/FlyPlane")->IsFlying(); }
  // Puts the rider in without a finger. The result tells whether the seat took him.
  bool Seat(Animal* rider) { return At<ActionArea>("Ground/FlyPlane/Plane/Body/Seat")->TriggerAction(rider, false); }
};

TEST_F(BeachTest, ThePlaneFliesAsLongAsSomebodySitsInIt) {
  auto* boy = Friend(AnimalType::HumanChild02);
  auto* monkey = Friend(AnimalType::Monkey);
  ASSERT_TRUE(boy && monkey);
  auto* shell = All<BeachConchItem>().front();
  // The boy gets a shell before he boards, so that the test can show that the seat empties his
  // hand and keeps it closed during the flight.
  boy->RightHandArea()->TriggerAction(shell, false);
  stage.Run(0.5f);
  const Vec3 stand = Plane()->Position();
  // The parked plane can't be grabbed by its own collider, which is switched on only for the
  // flight.
  EXPECT_FALSE(Plane()->Get<Collider2D>()->Enabled());

  ASSERT_TRUE(Seat(boy));
  stage.Run(1.5f);
  EXPECT_TRUE(Flies());
  EXPECT_GT(Plane()->Position().y, stand.y + 3);
  EXPECT_NEAR(Plane()->LocalScale().x, 0.5f, 0.01f);
  EXPECT_TRUE(Plane()->Get<Collider2D>()->Enabled());
  EXPECT_NE(shell->HoldingArea(), boy->RightHandArea());
  EXPECT_FALSE(boy->RightHandArea()->TriggerAction(shell, false));

  // A plane that is dropped behind the dock flies back into view, whether the dock is open or closed.
  std::string failure;
  EXPECT_TRUE(stage.RunScript("tap 50%,6%\nwait 1.5\ndrag /Beach/Ground/FlyPlane/Plane to 30%,12%\nwait 1\ntap 50%,36%\nwait 1.5", &failure)) << failure;
  // The lower edge of the plane may be at most 0.2 below the world's zero height, otherwise a
  // child couldn't get hold of it again.
  EXPECT_GE(Plane()->Get<Collider2D>()->WorldBounds().min.y, -0.2f);
  // The second drag can only succeed if the plane is still within reach after the low drop. It
  // also brings the plane back up for the height check below.
  EXPECT_TRUE(stage.RunScript("drag /Beach/Ground/FlyPlane/Plane to 50%,8%\nwait 1\ndrag /Beach/Ground/FlyPlane/Plane to 50%,70%", &failure)) << failure;

  // A new rider replaces the old one, who lands on the ground. The plane stays in the air.
  ASSERT_TRUE(Seat(monkey));
  stage.Run(3);
  EXPECT_TRUE(Flies());
  EXPECT_GT(Plane()->Position().y, stand.y + 3);
  EXPECT_EQ(boy->HoldingArea(), At<ActionAreaAttach>("Ground"));
  // The flying plane has half its size, so a rider who leaves it must get his full size back, and
  // his hand must take things again.
  EXPECT_NEAR(boy->Component::Owner().WorldScale().x, 1, 0.01f);
  EXPECT_TRUE(boy->RightHandArea()->TriggerAction(shell, false));

  GoAwayAndBack();
  stage.Run(1.5f);
  EXPECT_TRUE(Flies());
  monkey = Friend(AnimalType::Monkey);
  // Taking the only rider out empties the seat, so the plane returns to the height and size it had
  // at the start.
  Drop(monkey, {20, 1});
  stage.Run(2);
  EXPECT_FALSE(Flies());
  EXPECT_NEAR(Plane()->Position().y, stand.y, 0.01f);
  EXPECT_NEAR(Plane()->LocalScale().x, 1, 0.01f);
}

TEST_F(BeachTest, AFriendHeldOverTheFlyingPlaneGetsIn) {
  auto* boy = Friend(AnimalType::HumanChild02);
  auto* woman = Friend(AnimalType::Human06);
  ASSERT_TRUE(Seat(boy));
  stage.Run(1.5f);
  // The finger takes her 2.2 above her position and carries that point to the plane, so her
  // position itself ends up well below the seat.
  const Vec3 face = woman->Position() + Vec3{0, 2.2f};
  stage.Drag(stage.ScreenPoint(face), stage.ScreenPoint(Plane()->Position()), 0.6f);  // must get in, although only her face is at the plane
  stage.Run(1.5f);
  EXPECT_EQ(woman->HoldingArea(), At<ActionAreaAttach>("Ground/FlyPlane/Plane/Body/Seat"));
  EXPECT_EQ(boy->HoldingArea(), At<ActionAreaAttach>("Ground"));
}

TEST_F(BeachTest, BucketsOfSandBuildACastleThatIsSaved) {
  auto* bucket = All<BeachSandBucketItem>().front();
  auto* shovel = All<BeachShovelItem>().front();
  auto* heap = At<BeachSandSite>("Ground/SandHeap");
  auto* castle = At<BeachSandSite>("Ground/Castle");
  const int begun = castle->Stage();
  castle->Work(bucket);
  EXPECT_EQ(castle->Stage(), begun);  // nothing changes, as the bucket is empty
  // Each round fills the bucket at the heap and empties it on the castle, which gains one stage.
  // From stage 2, for example, three rounds lead to 5, the last stage.
  for (int wanted = begun + 1; wanted <= 5; ++wanted) {
    heap->Work(bucket);
    EXPECT_TRUE(bucket->IsFull);
    castle->Work(bucket);
    EXPECT_FALSE(bucket->IsFull);
    EXPECT_EQ(castle->Stage(), wanted);
    stage.Run(0.8f);
  }
  heap->Work(bucket);
  castle->Work(bucket);
  EXPECT_TRUE(bucket->IsFull);  // the sand isn't used, as the castle is complete
  // The first stroke takes the castle from 5 to 4. The full bucket left over from the refused load
  // then brings it back to 5.
  castle->Work(shovel);
  castle->Work(shovel);         // has no effect so soon after the last stroke
  EXPECT_EQ(castle->Stage(), 4);
  // The pause lets the castle accept work again. Without it, the next step could be ignored like
  // the second stroke above.
  stage.Run(0.8f);
  bucket->OnItemTap();
  EXPECT_EQ(castle->Stage(), 5) << "a tap on a full bucket beside the castle adds sand";
  stage.Run(0.8f);
  // This stroke leaves 4, which differs from the full castle, so the check after the trip shows
  // that the latest stage was saved.
  castle->Work(shovel);
  GoAwayAndBack();
  EXPECT_EQ(At<BeachSandSite>("Ground/Castle")->Stage(), 4);
  EXPECT_TRUE(Object("Ground/Castle/Stage4")->IsActive());
}

TEST_F(BeachTest, ATapEmptiesTheBucketOnTheNearestCastle) {
  auto* bucket = All<BeachSandBucketItem>().front();
  At<BeachSandSite>("Ground/SandHeap")->Work(bucket);
  // The bucket now lies nearer to Castle2, so its sand must go there and not to the first castle.
  Drop(bucket, {33.4f, 0.7f});
  bucket->OnItemTap();
  EXPECT_EQ(At<BeachSandSite>("Ground/Castle2")->Stage(), 1);
}

TEST_F(BeachTest, AShellFallsWhenItsTowerIsDugAway) {
  auto* shell = At<ItemDraggable>("Ground/Beach_Conch_02");
  auto* castle = At<BeachSandSite>("Ground/Castle");
  auto* tower = At<ActionAreaAttach>("Ground/Castle/TowerLeft");
  // The drop is slightly above and beside the tower's own point, as a child would set a shell on
  // top.
  Drop(shell, tower->Position().XY() + Vec2{0.2f, 0.4f});
  EXPECT_EQ(shell->HoldingArea(), tower);
  GoAwayAndBack();
  // The trip made the old pointers useless, so tower, castle and shell are all fetched again. It
  // also shows that the save remembers what stands on a tower.
  tower = At<ActionAreaAttach>("Ground/Castle/TowerLeft"), castle = At<BeachSandSite>("Ground/Castle");
  ASSERT_EQ(tower->PossessedObjects().size(), 1u);
  shell = dynamic_cast<ItemDraggable*>(tower->PossessedObjects().front());
  // One stroke is enough to take the tower away. The shell must then fall by more than half a unit
  // and still be usable.
  castle->Work(All<BeachShovelItem>().front());
  stage.Run(1);
  EXPECT_NE(shell->HoldingArea(), tower);
  EXPECT_LT(shell->Position().y, tower->Position().y - 0.5f);
  EXPECT_EQ(shell->CurrentState(), ObjectState::Active);
  Drop(shell, tower->Position().XY() + Vec2{0.2f, 0.4f});
  EXPECT_NE(shell->HoldingArea(), tower) << "the tower is gone, so nothing can stand on it";
}

TEST_F(BeachTest, AShakenPalmDropsACoconutAndTheCrabServesIceCream) {
  std::string failure;
  // Brings the target into view before the tap, then waits two seconds so that falling or serving
  // is over when the checks run.
  const auto tap = [&](const std::string& at) { EXPECT_TRUE(stage.RunScript("look " + at + "\nwait 0.3\ntap " + at + "\nwait 2", &failure)) << failure; };
  // The coconut is remembered before the shake, since afterwards it is no longer found on its twig
  // but directly under the ground.
  auto* coconut = At<ActionAreaAttach>("Ground/Palm1/Twig1")->PossessedObjects().front();
  tap("world:3.1,4.4");
  EXPECT_EQ(coconut->Component::Owner().Parent(), Object("Ground"));
  auto* counter = At<ActionAreaAttach>("Ground/Pineapple/Top");
  const size_t before = counter->PossessedObjects().size();
  tap("/Beach/Ground/Pineapple/Crab");
  EXPECT_EQ(counter->PossessedObjects().size(), before + 1);
  EXPECT_TRUE(At<ActionAreaAttach>("Ground/Pineapple/Stock")->PossessedObjects().size() == 3);
}

TEST_F(BeachTest, TheTreasureIsOutOfReachUntilItIsDugUp) {
  auto* inside = At<ActionAreaAttach>("Ground/Treasure/Inside");
  ASSERT_EQ(inside->PossessedObjects().size(), 2u);
  auto* pearls = dynamic_cast<ItemDraggable*>(inside->PossessedObjects().front());
  EXPECT_EQ(pearls->CurrentState(), ObjectState::InActiveAndHiding);
  // Three strokes uncover the treasure. The pause after each is needed because a stroke too soon
  // after the last one has no effect.
  for (int stroke = 0; stroke < 3; ++stroke) {
    At<BeachSandSite>("Ground/Treasure")->Work(All<BeachShovelItem>().front());
    stage.Run(0.8f);
  }
  EXPECT_EQ(pearls->CurrentState(), ObjectState::Active);
}

/// Children hold the shovel by its blade or handle. They poke with it, or lift it out before each stroke.
TEST_F(BeachTest, AShovelDigsHoweverChildrenMoveIt) {
  auto* site = At<BeachSandSite>("Ground/Treasure");
  auto* shovel = All<BeachShovelItem>().front();
  struct Case {
    float height;
    Vec2 back;  // start of each stroke, relative to its end
    float rest;
  };
  // Only the first entry names its type, and the list takes its element type from it. The cases
  // vary the grip height, the direction of the stroke and the pause between moves.
  for (const auto& [height, back, rest] : {Case{0.3f, {0, 0.7f}, 0.3f}, {1, {0, 0.7f}, 0.3f}, {0.3f, {-1.9f, -0.8f}, 0.9f}, {0.3f, {0, 2.6f}, 0.9f}}) {
    // Stage 0 buries the treasure again, so each case starts from the same site although they
    // share one visit.
    const auto filledUp = std::dynamic_pointer_cast<BeachSandSiteSaveData>(site->GetSaveData());
    filledUp->stage = 0;
    site->ApplySaveData(filledUp);
    Drop(shovel, site->Position().XY() + Vec2{-0.3f, 0.3f});
    std::string failure;
    EXPECT_TRUE(stage.RunScript("look " + site->Path(), &failure)) << failure;
    const Vec3 grip = shovel->Position() + Vec3{0, height, 0};
    stage.Press(stage.ScreenPoint(grip));
    stage.Run(0.1f);
    // Three strokes, each going to its start and back to the grip. With back {0, 0.7} the shovel
    // is lifted by 0.7 and pushed down again; with {-1.9, -0.8} it comes from the lower left.
    for (const Vec2 to : {back, Vec2{}, back, Vec2{}, back, Vec2{}}) stage.MoveTo(stage.ScreenPoint(grip + Vec3(to, 0))), stage.Run(rest);
    stage.Release();
    stage.Run(1.5f);
    EXPECT_EQ(site->Stage(), 3) << height << " " << back.x << " " << back.y;
    EXPECT_TRUE(PlaceInspector::IsInReach(*shovel));
  }
}

TEST_F(BeachTest, AnOpenedCoconutStaysOpen) {
  auto* nut = All<BeachCoconutItem>().front();
  const std::string id = nut->UniqueDataID();
  EXPECT_TRUE(nut->Fill(White, false));
  EXPECT_TRUE(nut->IsEmpty());  // a closed coconut ignores the drink; opening fills it with its own drink
  nut->OnWrapEffectToggled(false, false);
  nut->OnItemTap();
  EXPECT_FALSE(nut->IsPacked());
  EXPECT_FALSE(nut->IsEmpty());
  GoAwayAndBack();
  // Exactly the nut with the remembered id may be open, and the others must still be closed. The
  // id is used because the objects are new after the trip.
  for (auto* other : All<BeachCoconutItem>()) EXPECT_EQ(other->IsPacked(), other->UniqueDataID() != id);
}

TEST_F(BeachTest, ATapOnTheBottleBringsOutTheMap) {
  ASSERT_TRUE(stage.RunScript("look world:15,6\nwait 0.5\ntap /Beach/Ground/Beach_DriftBottle\nwait 1.5"));
  auto* map = All<BeachDriftBottleMap>().front();
  EXPECT_TRUE(map->IsOpen());
  EXPECT_GT(std::abs(map->Position().x - Scenes::FindObject("/Beach/Ground/Beach_DriftBottle")->Position().x), 2);
}

TEST_F(BeachTest, OnlyARolledUpMapFitsIntoTheBottle) {
  auto* map = All<BeachDriftBottleMap>().front();
  // The bottle is found through the map, so the map has to lie in it at the start.
  auto* bottle = dynamic_cast<BeachDriftBottleAreaSlot*>(map->HoldingArea());
  ASSERT_TRUE(bottle);
  Drop(map, {18, 1.2f});
  // The first tap unrolls the map, which then has a larger collider and is refused by the bottle.
  // The second tap rolls it up again.
  map->OnItemTap();
  EXPECT_FALSE(bottle->CanItemTriggerArea(map, false));
  EXPECT_EQ(map->Get<BoxCollider2D>()->size, (Vec2{2.4f, 1.8f}));
  map->OnItemTap();
  EXPECT_TRUE(bottle->CanItemTriggerArea(map, false));

  auto* shell = All<BeachConchItem>().front();
  ASSERT_TRUE(bottle->TriggerAction(shell, false));
  stage.Run(1.2f);
  // The bottle shrinks what it holds to 0.45 of its size, and taking the shell out must undo that.
  EXPECT_NEAR(shell->Owner().LocalScale().x, 0.45f, 0.01f);
  Drop(shell, {18, 1.2f});
  EXPECT_NEAR(shell->Owner().LocalScale().x, 1, 0.01f);
}

TEST_F(BeachTest, LightThingsFloatAndHeavyThingsSink) {
  auto* water = At<ActionAreaAttach>("Lagoon/SeaWaterArea");
  auto* shell = All<BeachConchItem>().front();
  const auto* sea = shell->Component::Owner().Find("Sea")->Get<PictureRenderer>();
  EXPECT_EQ(sea->color.a, 1);
  Drop(shell, {52, 4});
  EXPECT_EQ(shell->HoldingArea(), water);
  // Under water the picture turns partly transparent, while on land it is fully opaque.
  EXPECT_LT(sea->color.a, 1);
  struct { ItemDraggable* thing; bool floats; } cases[]{
      {All<BeachVolleyball>().front(), true}, {All<BeachSurfboard>().front(), true}, {All<BeachShovelItem>().front(), false}};
  for (auto& c : cases) {
    Drop(c.thing, {47, 7});
    stage.Run(4);
    EXPECT_EQ(c.thing->HoldingArea(), water) << c.thing->Name();
    // After four seconds floating things must rest between 2.5 and 3.2, and the shovel between 0.4
    // and 1.1.
    EXPECT_NEAR(c.thing->Position().y, c.floats ? 2.85f : 0.75f, 0.35f) << c.thing->Name();
  }
}

TEST_F(BeachTest, FloatsStayOnTheSurfaceWhenDropped) {
  const char* floats[] = {"Beach_SwimRing", "SurfBoard", "Beach_AirShip"};
  for (auto* name : floats) {
    auto* thing = Thing(name);
    const Vec2 at = thing->Position().XY();
    const auto text = [](Vec2 spot) { return "world:" + std::to_string(spot.x) + "," + std::to_string(spot.y); };
    // The view looks at the middle between the thing and the target, so both are on the screen. A
    // thing at 40 gives (40 + 52) / 2 = 46.
    ASSERT_TRUE(stage.RunScript("look " + text({(at.x + 52) / 2, 5.6f}) + "\nwait 0.5\ndrag " + name + " to " + text({52, 4}) + " in 0.6\n"));
    float lowest = 4;
    // Watches every step instead of only the end, as a float that dives and comes up again would
    // otherwise pass. The lowest height starts at 4, where the finger lets go.
    for (int step = 0; step < 150; ++step) stage.Step(), lowest = std::min(lowest, thing->Position().y);
    EXPECT_GT(lowest, 2.8f) << name;
    EXPECT_NEAR(thing->Position().x, 52, 1) << name;
    // Clears the spot for the next float.
    Drop(thing, {62, 4});
  }
  EXPECT_EQ(Friend(AnimalType::Hippo)->Parent(), Thing(floats[0])) << "the hippo still sits in her ring";
}

TEST_F(BeachTest, FriendsSlideVisiblyDownFromTheWatchtower) {
  auto* monkey = Friend(AnimalType::Monkey);
  std::string failure;
  ASSERT_TRUE(stage.RunScript("look world:40,3\nwait 0.5\npress world:36.6,3\nwait 0.1\nmove world:40,6.2 in 0.6\nwait 0.4\nrelease", &failure)) << failure;
  int onSlide = 0;  // number of steps in which the monkey is on the slide
  for (int i = 0; i < 240; ++i) {
    stage.Step();
    const Vec2 at = monkey->Position().XY();
    // Adds one for each step inside the slide's box. More than 40 of the 240 steps must count, so
    // a jump straight into the water fails.
    onSlide += at.x > 40.6f && at.x < 44.3f && at.y < 5 && at.y > 2;
  }
  EXPECT_GT(onSlide, 40);
  EXPECT_EQ(monkey->HoldingArea(), At<ActionAreaAttach>("Lagoon/OtherSeaWaterArea"));
}

TEST_F(BeachTest, TwoFriendsShareTheBoat) {
  auto* seats = At<BelvaneBeachBoatAttachArea>("Lagoon/SeaWaterArea/Beach_AirShip/Seats");
  auto* boy = Friend(AnimalType::HumanChild02);
  auto* monkey = Friend(AnimalType::Monkey);
  for (auto* rider : {boy, monkey}) {
    ASSERT_TRUE(seats->TriggerAction(rider, false));
    stage.Run(1);
  }
  // The riders must sit more than one unit apart, and with both seats taken a third friend is
  // refused.
  EXPECT_GT(std::abs(boy->Position().x - monkey->Position().x), 1);
  EXPECT_FALSE(seats->TriggerAction(Friend(AnimalType::ChildPig), false));
}

TEST_F(BeachTest, AFriendCarriesAShellBetweenEditions) {
  // The running edition has to quit before the next one starts, as in real play, so that the
  // friend and her shell can be handed over.
  const auto quit = [&](const char* next, int place) {
    LinkerGameGlobalManager::Instance().OnQuit();
    Restart(next);
    Go(place);
  };
  // Looks the visitor up anew, as each restart makes new objects. A missing visitor or an empty
  // hand gives false.
  const auto holds = [&](const char* what) {
    auto* visitor = Friend(AnimalType::Human08);
    const auto held = visitor ? visitor->RightHandArea()->PossessedObjects() : std::vector<SaveableObject*>();
    return !held.empty() && held.front()->Name().find(what) != std::string::npos;
  };
  // The friend is first met in the other edition and then appears here as a visitor. She gets the
  // shell only after leaving the dock, and the last two checks follow it there and back.
  quit("Ostrel", 10700);
  ASSERT_TRUE(Friend(AnimalType::Human08));
  quit("Belvane", Beach);
  auto* visitor = Friend(AnimalType::Human08);
  ASSERT_TRUE(visitor);  // the visitor is in the dock now
  Drop(visitor, {20, 1});
  EXPECT_EQ(visitor->HoldingArea(), At<ActionAreaAttach>("Ground"));
  ASSERT_TRUE(visitor->RightHandArea()->TriggerAction(All<BeachConchItem>().front(), false));
  stage.Run(0.5f);
  quit("Ostrel", 10700);
  EXPECT_TRUE(holds("Conch"));
  quit("Belvane", Beach);
  EXPECT_TRUE(holds("Conch"));
}

}  // namespace
}  // namespace QX::Vesk::Belvane
