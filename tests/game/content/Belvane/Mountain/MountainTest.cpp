/*
 * Tests the mountain: rides down the slope, a block of ice, pucks and a stick, a snowmobile, a
 * snowman and a hungry penguin. The fixture enters the mountain before each test and finds friends
 * and things by the area that holds them, since most have no fixed path. An item moves from area
 * to area: its holder is told to let go, the new area takes it, and a short run lets it settle.
 * The goal tests share a counter that is fed by the goal's event. After a trip to the beach and
 * back, the pointers from before are no longer used.
 */
#include "../../../HomeTest.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Belvane/Mountain/IceRink.h"
#include "game/content/Belvane/Mountain/SkiStart.h"
#include "game/content/Belvane/Mountain/Skis.h"
#include "game/content/Belvane/Mountain/Snow.h"
#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

using namespace Belvane;

const std::string Ground = "/Mountain/Ground/";

struct MountainTest : HomeTest {
  MountainTest() {
    VeskGameName::SelectEdition("Belvane");
    Go(Mountain);
  }

  // The path must name an object that is there and has a T, because the result is dereferenced at
  // once.
  template <class T>
  static T& At(std::string_view path) { return *Scenes::FindObject(path)->Get<T>(); }
  /// Returns the first friend or thing in the area, or null.
  static ItemDraggable* On(const std::string& path) {
    const auto held = At<ActionAreaAttach>(path).PossessedObjects();
    return held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  }
  // Goes through all that the area holds and gives the first friend, or null. `On` would return a
  // thing if one came first.
  static ItemDraggable* Friend(const std::string& area) {
    for (auto* object : At<ActionAreaAttach>(area).PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object); item && item->AsAnimal()) return item;
    return nullptr;
  }
  // Finds the first held object that really has the type T, or null. It suits crowded areas such
  // as the ground, where the order of things isn't known.
  template <class T>
  static T* Find(const std::string& area) {
    for (auto* object : At<ActionAreaAttach>(area).PossessedObjects())
      if (auto* item = dynamic_cast<T*>(object)) return item;
    return nullptr;
  }
  // An item must leave its old area before a new one can take it. If the area refuses the item,
  // the assertion ends this helper, but the calling test goes on.
  void Put(ItemDraggable* item, const std::string& area) {
    if (auto* holder = item->HoldingArea()) holder->InterruptAction(item);
    ASSERT_TRUE(At<ActionAreaAttach>(area).TriggerAction(item, false)) << area;
    stage.Run(0.2f);
  }
  // Goals are added up over a whole test, so later expectations include the earlier goals.
  void CountGoal() { ++goals; }
  int goals = 0;
  // Any state but Active counts as riding. The ice test uses this as well, as a frozen friend
  // can't be taken either.
  static bool Rides(ItemDraggable* item) { return item->CurrentState() != ObjectState::Active; }
};

}  // namespace

TEST_F(MountainTest, AnEmptySledgeWaitsForARider) {
  auto* disc = On("/Mountain/Start");
  ASSERT_TRUE(disc);
  EXPECT_FALSE(Rides(disc));
  auto* rider = Friend("/Mountain/Ground");
  // The seat's path is built from where the disc stands now, since things get a new path when they
  // change their area.
  Put(rider, disc->Component::Owner().Path() + "/Seat");
  EXPECT_TRUE(Rides(disc));
  const float top = disc->Position().y;
  stage.Run(2);
  // The ride is checked twice: after 2 seconds the disc is on its way down, and after 5 it lies on
  // the ground beyond x 23.
  EXPECT_LT(disc->Position().y, top - 0.5f);
  stage.Run(3);
  EXPECT_FALSE(Rides(disc));
  EXPECT_EQ(disc->HoldingArea(), &At<ActionAreaAttach>("/Mountain/Ground"));
  EXPECT_GT(disc->Position().x, 23);
  // The player of the ride's animation must be gone at the end, as it could otherwise go on moving
  // the disc.
  EXPECT_FALSE(disc->Component::Owner().Get<ClipPlayer>());
}

TEST_F(MountainTest, FriendsAndThingsDroppedOnTheSlopeSlideDown) {
  // One is a friend and the other a thing from the stand. Both are dropped halfway down the slope
  // rather than put at the start.
  for (auto* item : {Friend("/Mountain/Ground"), On("/Mountain/Ground/Stand/Place")}) {
    Drop(item, {15.1f, 4.7f});
    stage.Run(1);
    EXPECT_EQ(item->HoldingArea(), &At<ActionAreaAttach>("/Mountain/Ground"));
    EXPECT_GT(item->Position().x, 23);
    EXPECT_FALSE(Rides(item));
  }
}

TEST_F(MountainTest, SlidingThingsAreSavedAtTheFootOfTheSlope) {
  for (const float before : {0.0f, 0.2f, 2.5f}) {  // before the ride, at its beginning, and halfway down
    auto* trophy = Thing("Trophy");
    trophy->HoldingArea()->InterruptAction(trophy);
    // The trophy gets its place at the top before the start takes it, and the start is then
    // triggered directly.
    trophy->Component::Owner().SetPosition(Vec3{5.6f, 8, 0});
    ASSERT_TRUE(At<ActionAreaAttach>("/Mountain/Start").TriggerAction(trophy, true));
    // The ride begins about a second after the trophy is put down, so 0.2 means 1.2 seconds of
    // running, and 2.5 means 3.5. With 0, no time passes at all before the place is saved.
    if (before > 0) stage.Run(1 + before);
    Go(Beach);
    Go(Mountain);
    EXPECT_EQ(Holder("Trophy"), "/Mountain/Ground") << before;
    // However far the ride had got, the trophy must lie at the foot of the slope, near x 25.6, and
    // must be free to be taken.
    EXPECT_NEAR(Thing("Trophy")->Position().x, 25.6f, 1.5f) << before;
    EXPECT_FALSE(Rides(Thing("Trophy")));
  }
}

TEST_F(MountainTest, ATouchStopsTheViewButNotTheRide) {
  // The block is switched on while the view follows a ride, and it takes the first touch.
  auto* block = Scenes::FindObject("/Mountain/View")->Find("Block");
  Put(Friend("/Mountain/Ground"), "/Mountain/Start");
  EXPECT_TRUE(block->IsActive());
  // The view follows the ride until a touch. This touch must not pick up the penguin.
  auto* penguin = Thing("Penguin");
  penguin->HoldingArea()->InterruptAction(penguin);
  // Puts the penguin 2 units to the left of the view's middle and 5 below it, so that the touch
  // can hit it.
  ASSERT_TRUE(At<ActionAreaAttach>("/Mountain/Ground").ForceTriggerAction(penguin, LocalSceneManager::Find()->CameraController()->Position().XY() - Vec2{2, 5}));
  stage.Run(0.2f);
  const Vec2 spot = stage.ScreenPoint(Vec3(Seen::MiddleOf(*penguin)));
  stage.Press(spot);
  EXPECT_FALSE(block->IsActive());
  stage.MoveTo(spot + Vec2{0, 100});
  // The finger has moved by 100 pixels with the penguin under it. The ground still holds the
  // penguin, so the touch did nothing but stop the view.
  EXPECT_EQ(penguin->HoldingArea(), &At<ActionAreaAttach>("/Mountain/Ground"));
  stage.Release();
  // The friend is still held by the start, which means that the ride goes on without the view.
  EXPECT_TRUE(Friend("/Mountain/Start"));
  stage.Run(1);
  // The position is taken one second after the touch, when the view has come to rest. The rider
  // lands during the next 5 seconds.
  const float here = Camera::Main()->Position().x;
  stage.Run(5);
  EXPECT_FALSE(Friend("/Mountain/Start"));
  EXPECT_NEAR(Camera::Main()->Position().x, here, 0.01f) << "the view stays where it is when the rider lands";
}

TEST_F(MountainTest, SledgesWithRidersDontFitIntoIceOrStands) {
  auto* sledge = On(Ground + "Stand/Place");
  auto* seat = sledge->Component::Owner().GetBelow<BelvaneMountainSkiingSlot>();
  auto* rider = Friend("/Mountain/Ground");
  EXPECT_FALSE(seat->CanItemTriggerArea(rider, false));  // nobody can sit on a sledge in its stand
  // The sledge has to leave the stand before the seat takes a rider.
  Put(sledge, "/Mountain/Ground");
  // The same ice takes the sledge while it is empty and refuses it once somebody sits on it. This
  // shows that the rider is the reason and not the sledge's kind.
  EXPECT_TRUE(At<ActionAreaAttach>(Ground + "IceCube/Inside").CanItemTriggerArea(sledge, false));
  ASSERT_TRUE(seat->TriggerAction(rider, false));
  EXPECT_FALSE(At<ActionAreaAttach>(Ground + "IceCube/Inside").CanItemTriggerArea(sledge, false));
  EXPECT_FALSE(At<ActionAreaAttach>(Ground + "Stand/Place").CanItemTriggerArea(sledge, false));
}

TEST_F(MountainTest, IceStaysBrokenUntilTheNextFriendIsPutIn) {
  const std::string inside = Ground + "IceCube/Inside";
  // Both signs must agree: the ice is switched on, and what is inside can't be taken. The search
  // passes over switched-off objects, so ice that is broken gives null.
  const auto isFrozen = [&] { return Scenes::FindObject(Ground + "IceCube/Ice") && Rides(On(inside)); };
  // Saves the place and loads it again. The friend has to be looked up anew after each call.
  const auto comeBack = [&] {
    Go(Beach);
    Go(Mountain);
  };
  Put(Friend("/Mountain/Ground"), inside);
  comeBack();
  ASSERT_TRUE(Friend(inside));
  EXPECT_TRUE(isFrozen());
  At<BelvaneMountainFrozenCube>(inside).OnTouch();
  // Breaking takes a moment, so the state is read 2 seconds after the touch.
  stage.Run(2);
  EXPECT_FALSE(isFrozen());
  comeBack();
  ASSERT_TRUE(Friend(inside));
  EXPECT_FALSE(isFrozen());
  // Taking the friend out and putting the penguin in makes new ice, even though the save said that
  // it was broken.
  Put(Friend(inside), "/Mountain/Ground");
  Put(Thing("Penguin"), inside);
  EXPECT_TRUE(isFrozen());
}

TEST_F(MountainTest, FastSwingsScoreAndSlowSticksOnlyNudgePucks) {
  Scenes::FindAny<IceHockeyGoal>()->OnGoal.Add(static_cast<MountainTest*>(this), &MountainTest::CountGoal);
  auto* puck = Find<ItemBelvaneMountainIceHockey>("/Mountain/Rink");
  const float home = puck->Position().x;
  // First moves the stick slowly to x 34.7, next to the puck, and then to the given point. Just
  // the last move differs between the pushes, so its speed decides what happens to the puck.
  const auto push = [&](const std::string& to) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript("look world:37,4\nwait 0.5\npress IceHockeyStick\nwait 0.2\nmove world:34.7,1.3 in 3\nwait 0.3\n"
                                "move world:" + to + "\nwait 0.3\nrelease\nwait 1", &failure)) << failure;
  };
  // From x 34.7 this is 0.8 units in 1.5 seconds, or about 0.5 a second. The puck must move by 0.3
  // to 1.3 units and stay out of the goal.
  push("35.5,1.2 in 1.5");
  EXPECT_EQ(goals, 0);
  EXPECT_GT(puck->Position().x, home + 0.3f);
  EXPECT_LT(puck->Position().x, home + 1.3f);
  auto* mouth = Scenes::FindAny<IceHockeyGoal>()->Get<Collider2D>();
  auto* first = Scenes::FindAll<ItemBelvaneMountainIceHockey>().back();
  ASSERT_NE(first, puck);
  // A second puck is laid into the goal by hand, which already counts as one goal. The shot below
  // makes it two.
  first->Component::Owner().SetPosition(mouth->WorldBounds().Center());
  stage.Run(0.1f);
  // This is 1.9 units in a quarter of a second, or 7.6 a second, about 14 times as fast as the
  // slow push.
  push("36.6,1.2 in 0.25");
  EXPECT_EQ(goals, 2) << "each puck in the goal is cheered";
  EXPECT_TRUE(mouth->Contains(puck->Position().XY()));
  EXPECT_GT(Distance(puck->Position(), first->Position()), 0.3f) << "both pucks can be seen";

  Go(Beach);
  // Loads the place directly and watches the cheer for 6 seconds. Both pucks were saved inside the
  // goal, and finding them there must not count as a new goal.
  VeskLoader::LoadSceneWithId(Mountain);
  const auto isCheered = [] {
    auto* cheer = Scenes::FindObject("/Mountain/Hockey/Goal/Cheer");
    return cheer && cheer->Get<OstrelSVGAnimator>()->IsPlaying();
  };
  EXPECT_FALSE(stage.RunUntil(isCheered, 6)) << "pucks that lay in the goal at the last visit aren't cheered again";
}

TEST_F(MountainTest, FarShotsScoreUnlessTheyAreAimedAtAFriend) {
  Scenes::FindAny<IceHockeyGoal>()->OnGoal.Add(static_cast<MountainTest*>(this), &MountainTest::CountGoal);
  auto* somebody = Friend("/Mountain/Rink");
  // The friend is moved first and then put into the rink again, so that the rink takes notice of
  // the new spot.
  somebody->Component::Owner().SetPosition({34.5f, 1.2f, 0});
  Put(somebody, "/Mountain/Rink");
  // The number is the sum of goals so far. The first shot goes towards the friend and is stopped,
  // the second passes and scores.
  for (const auto& [to, scored] : {std::pair("32.8,2.2", 0), {"33,1.5", 1}}) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript("look world:36,4\nwait 0.5\npress IceHockeyStick\nwait 0.2\nmove world:30.2,1.2 in 1\nwait 0.3\nmove world:" +
                                std::string(to) + " in 0.25\nwait 0.3\nrelease\nwait 1", &failure)) << failure;
    EXPECT_EQ(goals, scored) << to;
  }
}

TEST_F(MountainTest, ShotAndCarriedPucksAreCheeredOnceEach) {
  Scenes::FindAny<IceHockeyGoal>()->OnGoal.Add(static_cast<MountainTest*>(this), &MountainTest::CountGoal);
  // The goal's bounds are read once, as the goal doesn't move. They serve to count the pucks in it
  // apart from the event.
  const Bounds mouth = Scenes::FindAny<IceHockeyGoal>()->Get<Collider2D>()->WorldBounds();
  const auto pucks = Scenes::FindAll<ItemBelvaneMountainIceHockey>();
  const auto inGoal = [&] { return std::ranges::count_if(pucks, [&](auto* puck) { return mouth.Contains(puck->Position().XY()); }); };
  std::string failure;
  EXPECT_TRUE(stage.RunScript("look world:35,4\nwait 0.3\npress world:31.2,1\nwait 0.2\nmove world:39.9,1.7 in 0.6\nwait 0.3\nrelease\nwait 1.5", &failure)) << failure;
  EXPECT_EQ(goals, 1);
  // At least one puck must lie in the lowest half unit of the goal's bounds.
  EXPECT_TRUE(std::ranges::any_of(pucks, [&](auto* puck) { return mouth.Contains(puck->Position().XY()) && puck->Position().y < mouth.min.y + 0.5f; }))
      << "the puck lies low in the goal, not in the net";
  // The finger aims close to the next puck, and the stick follows that puck up to the goal.
  EXPECT_TRUE(stage.RunScript("press world:37.8,3.7\nwait 0.2\nmove world:32,4 in 0.6\nmove world:33.2,2.15 in 0.6\nwait 0.4\n"
                              "move world:39.4,1.9 in 0.6\nwait 0.3\nrelease\nwait 1.3", &failure)) << failure;
  EXPECT_GE(inGoal(), 2);
  // The stick may take more than one puck along, so the exact number is left open. What matters is
  // that there was one cheer for each puck in the goal.
  EXPECT_EQ(goals, inGoal());
}

TEST_F(MountainTest, ATapSendsASledgeWithItsRiderThereAndBack) {
  auto* sledge = Find<ItemBelvaneMountainSnowmobile>("/Mountain/Ground");
  auto* rider = Friend("/Mountain/Ground");
  Put(rider, sledge->Component::Owner().Path() + "/Seat");
  const float home = sledge->Position().x;
  std::string failure;
  // The tea is in the hand of a friend who sits on the sledge, so a tap on it is close to a tap on
  // the sledge.
  Put(Thing("TeaGlass"), rider->AsAnimal()->RightHandArea()->Path());
  EXPECT_TRUE(stage.RunScript("look world:14,4\nwait 0.5\ntap TeaGlass\nwait 0.5", &failure)) << failure;
  EXPECT_EQ(sledge->Position().x, home) << "a tap on the rider's tea doesn't move the sledge";
  EXPECT_TRUE(stage.RunScript("look world:14,4\nwait 0.5\ntap world:14.6,2\nwait 1.3", &failure)) << failure;
  // After 1.3 seconds the sledge is more than 3 units away, and after 2 more it is back where it
  // started.
  EXPECT_GT(sledge->Position().x, home + 3);
  stage.Run(2);
  EXPECT_NEAR(sledge->Position().x, home, 0.01f);

  sledge->OnItemTap();
  stage.Run(1);
  // Saving in the middle of the trip puts the sledge back at once. The save then holds a place
  // where it can stand, and not a point on the way.
  LocalSceneManager::Find()->SaveSceneData();  // also happens when the game is closed
  EXPECT_NEAR(sledge->Position().x, home, 0.01f);
  sledge->OnItemTap();
  Go(Beach);
  Go(Mountain);
  // The old pointer can't be used after the reload, and there may be several sledges of this kind.
  // One of them has to be at the old place.
  EXPECT_TRUE(std::ranges::any_of(Scenes::FindAll<ItemBelvaneMountainSnowmobile>(), [&](auto* one) { return std::abs(one->Position().x - home) < 0.01f; }))
      << "when the child leaves during the trip, the sledge is saved where it stood before";
}

TEST_F(MountainTest, ASledgeThatWasWrappedInAHandTakesARider) {
  auto* sledge = Thing("RectangleSki");
  auto* somebody = Friend("/Mountain/Ground");
  sledge->HoldingArea()->InterruptAction(sledge);
  ASSERT_TRUE(somebody->AsAnimal()->RightHandArea()->TriggerAction(sledge, false));
  // The sledge is wrapped while a hand holds it. Neither the hand nor the wrapping may leave
  // anything behind that closes the seat later.
  sledge->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Run(1);
  Drop(sledge, {30, 1});
  // The tap unwraps the sledge on the ground, and a second later the seat must take the friend.
  sledge->OnItemTap();
  stage.Run(1);
  EXPECT_TRUE(sledge->Component::Owner().GetBelow<BelvaneMountainSkiingSlot>()->TriggerAction(somebody, false));
}

TEST_F(MountainTest, TwoPucksHitTogetherDontHideEachOther) {
  const auto pucks = Scenes::FindAll<ItemBelvaneMountainIceHockey>();
  for (const char* to : {"36.6,1.2 in 0.25", "34.2,0.4 in 0.4"}) {  // into the goal, and beside it
    // The pucks lie side by side at x 35.3 and 35.5, both in the stick's way. Each goes to the
    // ground first, gets its place there, and is then taken by the rink from that spot.
    for (int i : {0, 1}) Put(pucks[i], "/Mountain/Ground"), pucks[i]->Component::Owner().SetPosition(Vec2{35.3f + 0.2f * float(i), 1.1f}), Put(pucks[i], "/Mountain/Rink");
    std::string failure;
    EXPECT_TRUE(stage.RunScript(std::string("look world:37,4\nwait 0.5\npress IceHockeyStick\nwait 0.2\nmove world:34.7,1.3 in 3\nwait 0.3\nmove world:") + to +
                                "\nwait 0.3\nrelease\nwait 1", &failure)) << failure;
    // The pucks started 0.2 apart and were hit together. They must end more than 0.3 apart, or one
    // would cover the other.
    EXPECT_GT(Distance(pucks[0]->Position(), pucks[1]->Position()), 0.3f) << to;
  }
}

TEST_F(MountainTest, TheBearSneezesAtATapOnItsNoseAndLaughsAtOneOnItsCheek) {
  const auto faces = Scenes::FindObject("/Mountain/Bear/Face")->GetAll<OstrelSVGAnimator>();
  // The order counts: the first animator is the laugh, the second the sneeze.
  ASSERT_EQ(faces.size(), 2u);
  // The nose comes up twice, so that each face has to give way to the other in both directions.
  for (const auto& [spot, isSneeze] : {std::pair{"5.6,3.65", true}, {"3.8,3.2", false}, {"5.6,3.65", true}}) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(std::string("look world:9,4\ntap world:") + spot + "\nwait 0.3", &failure)) << failure;
    EXPECT_EQ(faces[0]->IsPlaying(), !isSneeze) << spot;
    EXPECT_EQ(faces[1]->IsPlaying(), isSneeze) << spot;
  }
}

TEST_F(MountainTest, SticksHitAPuckAtMostTwiceASecond) {
  auto& rink = At<BelvaneMountainSkateArea>("/Mountain/Rink");
  auto* puck = Find<ItemBelvaneMountainIceHockey>("/Mountain/Rink");
  const Vec2 from = puck->Position().XY();
  // The two hits come at the same moment. The first moves the puck by 2 to the right, and the
  // second is ignored, so y must stay the same.
  puck->OnStickInCheckArea({2, 0});
  puck->OnStickInCheckArea({0, 1});
  stage.Run(1.2f);
  EXPECT_NEAR(puck->Position().x, from.x + 2, 0.05f);
  EXPECT_NEAR(puck->Position().y, from.y, 0.05f);
  // The shadow is a child of the rink and not of the puck, so it has to be moved along separately.
  // Its position must match the puck's after the slide.
  const auto isItsShadow = [&](auto* child) { return child->Name() == "Shadow" && child->Position() == puck->Position(); };
  EXPECT_TRUE(std::ranges::any_of(rink.Transform().Children(), isItsShadow));
  // A hit of 30 units would carry the puck out of the rink. It has to stop inside, but still go
  // more than 3 units to the left of its first place.
  puck->OnStickInCheckArea({-30, 0});
  stage.Run(1.2f);
  EXPECT_TRUE(rink.AreaCollider()->Contains(puck->Position().XY()));
  EXPECT_LT(puck->Position().x, from.x - 3);

  // A puck in the goal is cheered only once, however long it lies there.
  auto* goal = Scenes::FindAny<IceHockeyGoal>();
  goal->OnGoal.Add(static_cast<MountainTest*>(this), &MountainTest::CountGoal);
  // The puck is taken out between the two rounds, and the short run there lets the goal notice
  // that it has left. When it comes back, it counts again, so the total goes from 1 to 2.
  for (int shot : {1, 2}) {
    const Vec3 outside = puck->Position();
    puck->Component::Owner().SetPosition(goal->Get<Collider2D>()->WorldBounds().Center());
    stage.Run(0.2f);
    EXPECT_EQ(goals, shot);
    puck->Component::Owner().SetPosition(outside);
    stage.Run(0.1f);
  }

  // Outside the rink, a hit has no effect on the puck.
  Put(puck, "/Mountain/Ground");
  const Vec2 aside = puck->Position().XY();
  puck->OnStickInCheckArea({-2, 0});
  stage.Run(1.2f);
  EXPECT_NEAR(Distance(puck->Position().XY(), aside), 0, 0.01f);
}

TEST_F(MountainTest, AStickHitsPucksWhenItsHolderIsMoved) {
  auto* player = Friend("/Mountain/Rink");
  auto* puck = Find<ItemBelvaneMountainIceHockey>("/Mountain/Rink");
  Put(Thing("IceHockeyStick"), player->Component::Owner().GetBelow<ActionAreaAnimalHandSlot>()->Path());
  // The way from the friend to the stick in its hand. Taken off the target below, it tells where
  // the friend must stand for the stick to be at the puck.
  const Vec2 blade = Thing("IceHockeyStick")->Component::Position().XY() - player->Position().XY();
  const float from = puck->Position().x;
  for (int i = 0; i < 5; ++i) {
    // The stick passes over the puck in five steps of 0.15, from 0.4 on its left to 0.2 on its
    // right. The friend is what is dragged, so its handler is called after each step.
    player->Component::Owner().SetPosition(puck->Position().XY() - blade + Vec2{i * 0.15f - 0.4f, 0.1f});
    player->OnItemDragging(player);
  }
  stage.Run(1.2f);
  EXPECT_GT(puck->Position().x, from + 0.3f);

  // When the friend has let go of the stick, it no longer hits the puck.
  auto* stick = Thing("IceHockeyStick");
  Put(stick, "/Mountain/Ground");
  const Vec3 rest = puck->Position();
  for (int i = 0; i < 5; ++i) {
    // The same five steps, but now the stick is moved by itself while the friend is reported as
    // dragged. The puck must stay exactly where it is.
    stick->Component::Owner().SetPosition(rest.XY() + Vec2{i * 0.15f - 0.4f, 0.1f});
    player->OnItemDragging(player);
  }
  stage.Run(1.2f);
  EXPECT_EQ(puck->Position(), rest);
}

TEST_F(MountainTest, IceShrinksLargeThingsAndBreaksAtATap) {
  const std::string inside = Ground + "IceCube/Inside";
  auto& ice = At<BelvaneMountainFrozenCube>(inside);
  ice.OnTouch();  // has no effect, as the ice is empty
  EXPECT_FALSE(At<OstrelSVGAnimator>(Ground + "IceCube/Cracks").IsPlaying());

  auto* penguin = Find<ItemBelvaneMountainPenguin>("/Mountain/Ground");
  Put(penguin, inside);
  EXPECT_TRUE(penguin->IsFrozen());
  // The world scale is compared, because the penguin now hangs below the ice and its local scale
  // alone wouldn't tell its size. The penguin fits at full size, while the snowmobile at the end
  // must be made smaller.
  EXPECT_NEAR(penguin->Component::Owner().WorldScale().x, 1, 0.01f);
  ice.OnTouch();
  // A tap on the ice frees the penguin within 1.5 seconds: it can be taken again, and the ice is
  // switched off.
  stage.Run(1.5f);
  EXPECT_FALSE(penguin->IsFrozen());
  EXPECT_EQ(penguin->CurrentState(), ObjectState::Active);
  EXPECT_FALSE(Scenes::FindObject(Ground + "IceCube")->Find("Ice")->IsActive());

  Put(penguin, "/Mountain/Ground");
  auto* snowmobile = Thing("Snowmobile");
  Put(snowmobile, inside);
  EXPECT_LT(snowmobile->Component::Owner().WorldScale().x, 0.95f);
}

TEST_F(MountainTest, ASnowmanKeepsItsScarfAndItsParts) {
  // The path is asked for anew in each call, so that it also holds after the place has been loaded
  // again.
  const auto body = [] { return Thing("SnowManBody")->Component::Owner().Path(); };
  const auto looks = [] { return Thing("SnowManScarf")->Get<PictureRenderer>()->picture; };
  const auto loose = looks();
  Put(Thing("SnowManScarf"), body() + "/Scarf");
  Put(Thing("SnowManHead"), body() + "/Head");
  // The nose refuses a snowball but takes food. The head is already on the body by now, so the
  // nose's path runs through both.
  EXPECT_FALSE(At<ActionAreaAttach>(body() + "/Head/SnowManHead/Nose").CanItemTriggerArea(Thing("SnowBall"), false));
  Put(Thing("ItemFood"), body() + "/Head/SnowManHead/Nose");
  const auto worn = looks();
  // A worn scarf has another picture than a loose one, and the save must bring back the worn one.
  EXPECT_NE(worn, loose);
  Go(Beach);
  Go(Mountain);
  EXPECT_EQ(Holder("SnowManScarf"), body() + "/Scarf");
  EXPECT_EQ(Holder("ItemFood"), body() + "/Head/SnowManHead/Nose");
  EXPECT_EQ(looks(), worn);
}

TEST_F(MountainTest, ColoursAreSavedAndUnknownOnesChangeNothing) {
  auto* sledge = On(Ground + "Stand/Place");
  const auto look = [&] { return sledge->Get<PictureRenderer>()->picture; };
  // Changes the colour by way of the save data: takes the current record, sets the index and loads
  // it again.
  const auto paint = [&](int colour) {
    auto record = std::static_pointer_cast<SkiSaveData>(sledge->GetSaveData());
    record->SVGIndex = colour;
    sledge->ApplySaveData(record);
  };
  const auto usual = look();
  paint(2);
  const auto other = look();
  EXPECT_NE(other, usual);
  EXPECT_EQ(std::static_pointer_cast<SkiSaveData>(sledge->GetSaveData())->SVGIndex, 2);
  // Empties the log, so that the count below covers just the unknown colour. The index 9 must keep
  // the current picture and leave one message.
  stage.TakeLog();
  paint(9);
  EXPECT_EQ(look(), other);
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

TEST_F(MountainTest, ThePenguinThinksOfAFishNowAndThen) {
  // Looks the bubble up in each call, so that the check also works with the new penguin after the
  // trip.
  const auto bubble = [] { return Find<ItemBelvaneMountainPenguin>("/Mountain/Ground")->Component::Owner().Find("Bubble"); };
  // A bubble that is very small or near the end of its animation counts as gone. Both are needed,
  // as the scale alone may still be large when the animation is nearly over.
  const auto isSeen = [&] { return bubble()->LocalScale().x > 0.1f && bubble()->Get<OstrelSVGAnimator>()->NormalizedProgress() < 0.9f; };
  EXPECT_FALSE(isSeen());
  Find<ItemBelvaneMountainPenguin>("/Mountain/Ground")->OnItemTap();
  EXPECT_TRUE(stage.RunUntil(isSeen, 12));
  // The bubble goes away by itself within 4 seconds, and a later tap can bring up another one.
  EXPECT_TRUE(stage.RunUntil([&] { return !isSeen(); }, 4));
  Find<ItemBelvaneMountainPenguin>("/Mountain/Ground")->OnItemTap();
  EXPECT_TRUE(stage.RunUntil(isSeen, 20));
  Go(Beach);
  Go(Mountain);
  EXPECT_FALSE(isSeen());
}

TEST_F(MountainTest, AFedPenguinWishesForNoMoreFish) {
  auto* penguin = Find<ItemBelvaneMountainPenguin>("/Mountain/Ground");
  const auto isSeen = [&] { return penguin->Component::Owner().Find("Bubble")->LocalScale().x > 0.1f; };
  penguin->OnItemTap();
  ASSERT_TRUE(stage.RunUntil(isSeen, 12));
  auto* food = Find<ItemConsumable>("/Mountain/Ground");
  Drop(food, penguin->Position().XY() + Vec2{0, 0.5f});
  EXPECT_TRUE(food->Component::Owner().IsActive()) << "food that the penguin doesn't want lies beside it";
  // The kind and the picture index together make the fish. The same piece of food was refused
  // before, so this change is what makes the penguin eat it.
  food->SetFoodType(FoodItemTypes::Dumpling);
  food->SetFoodSVGIndex(5);  // a fish
  food->UpdateVisual();
  Drop(food, penguin->Position().XY() + Vec2{0, 0.5f});
  EXPECT_FALSE(food->Component::Owner().IsActive());
  // The wish must vanish as soon as the fish is eaten, with no time running in between.
  EXPECT_FALSE(isSeen());
  // Three taps with 5 seconds each give 15 seconds without a wish, which is longer than the 12
  // allowed for the first one.
  for (int i = 0; i < 3; ++i) {
    penguin->OnItemTap();
    EXPECT_FALSE(stage.RunUntil(isSeen, 5));
  }
  Go(Beach);
  Go(Mountain);
  // The lambda holds a reference to this variable, so the new pointer makes it look at the penguin
  // of the new visit.
  penguin = Find<ItemBelvaneMountainPenguin>("/Mountain/Ground");
  penguin->OnItemTap();
  EXPECT_TRUE(stage.RunUntil(isSeen, 12)) << "the penguin is hungry again at the next visit";
}

}  // namespace QX::Vesk::Core
