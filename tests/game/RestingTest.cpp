// Tests where dropped things come to rest.
#include <algorithm>
#include <cmath>

#include "HomeTest.h"
#include "devtools/PlaceInspector.h"
#include "devtools/Sight.h"
#include "devtools/TestFinger.h"
#include "engine/data/Asset.h"
#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

// Puts things down in real places and checks where they end up and how much of them can still be
// seen. A typical test restarts an edition, goes to a place, points the camera at a spot and
// carries a thing there with a TestFinger. It then steps the stage until the finger is done, and
// runs it a little longer so that the thing can settle. Only after that are the holder, the
// position or the visible share compared. The camera has to be moved before the visible share is
// measured, because SeenPartOf looks through the main camera.
struct RestingTest : HomeTest {
  // Returns the first active item that is a T, passes IsToBeHad and is accepted by `fits`, or null
  // if there is none. `fits` receives a T, so it can ask for things that a plain ItemDraggable
  // doesn't have.
  template <class T> static ItemDraggable* Any(auto&& fits) {
    for (auto& item : LocalSceneManager::Instance()->ActiveItems())
      if (auto* thing = dynamic_cast<T*>(item.Get()); thing && PlaceInspector::IsToBeHad(*thing) && fits(*thing)) return thing;
    return nullptr;
  }
  void LookAt(Vec2 spot) {
    auto& camera = *LocalSceneManager::Instance()->CameraController();
    camera.SetCameraPosition(spot + Vec2{4, 0});  // the dock's button in the middle must not cover `spot`
    camera.AlignCameraImmediately();
    stage.Run(0.1f);
  }
  /// Drops the thing so that its middle is over the middle of the other one.
  void LetGoOver(ItemDraggable& thing, const ItemDraggable& other) {
    // The goal is fixed before anything moves, so it doesn't follow the other thing if that is
    // pushed aside later.
    const Vec2 goal = Seen::MiddleOf(other);
    LookAt(goal);
    TestFinger finger(thing);
    // Stops one unit above the goal first, so that the last stretch of the carry leads straight
    // down onto the other thing.
    finger.CarryMiddleTo(goal + Vec2{0, 1});
    finger.CarryMiddleTo(goal);
    while (finger.Rests()) stage.Step();
    stage.Run(1.5f);
  }
  /// Returns the visible share of the thing, from 0 to 1.
  static float SeenPartOf(const ItemDraggable& thing) {
    const auto spots = Sight().Of(thing, *LocalSceneManager::Instance()->CameraController()->MainCamera, Sight::Hides::Everything);
    // With 10 spots of which 4 are hidden, the result is 0.6. A thing without spots counts as 0,
    // so it fails every minimum instead of dividing by zero.
    return spots.empty() ? 0 : float(std::ranges::count(spots, false, &Sight::Spot::isHidden)) / float(spots.size());
  }
};

/// Things are dropped on a table, on the ground, and on a narrow shelf. On the shelf, the later thing lies in front.
TEST_F(RestingTest, ThingsDroppedOnOthersStayVisible) {
  // `thing` is dropped over `over` in `place`. `other` only serves to leave that place and come
  // back.
  struct { const char* edition; int place, other; const char *thing, *over; } cases[] = {
      {"Belvane", 30100, 30800, "/Ship/Cabins/ToyCarBlue", "/Ship/Cabins/ChartTable/Top/ShipPaper02"},
      {"Belvane", 30800, 30100, "/Desert/Ground/NewsPaper", "/Desert/Ground/BeanBag"},
      {"Quorra", 20600, 20700, "/Cinema/Floor/Ball2", "/Cinema/Balcony/ReelShelf/Upper/FilmReelBlue"},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    auto *thing = Thing(c.thing), *over = Thing(c.over);
    ASSERT_TRUE(thing && over) << c.thing;
    const std::string id = thing->UniqueDataID();
    LetGoOver(*thing, *over);
    EXPECT_GE(SeenPartOf(*thing), 0.4f) << c.thing;
    // Taken after the thing has settled. The check after the return thus compares with the place
    // of rest, not with the point where the finger let go.
    const Vec2 at = thing->Position().XY();
    Go(c.other);
    Go(c.place);
    // The pointer from before the two Go calls isn't used again. The thing is searched by its id,
    // since its path can change with its holder.
    thing = Any<ItemDraggable>([&](auto& t) { return t.UniqueDataID() == id; });
    ASSERT_TRUE(thing);
    LookAt(at);
    EXPECT_LT(Distance(thing->Position().XY(), at), 0.01f) << c.thing;
    EXPECT_GE(SeenPartOf(*thing), 0.4f) << c.thing << " is hidden after a return";
  }
}

/// Two friends are put side by side many times. Their drawing order must stay the same.
TEST_F(RestingTest, LowerFriendsStayInFrontAfterManyMoves) {
  Go(10100);
  std::vector<ItemDraggable*> friends;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* animal = dynamic_cast<Animal*>(item.Get()); animal && PlaceInspector::IsToBeHad(*animal) && friends.size() < 2) friends.push_back(animal);
  ASSERT_EQ(friends.size(), 2u);
  auto* floor = Scenes::FindObject("/House1/Downstairs")->Get<ActionAreaAttach>();
  int first = 0;
  for (int i = 0; i < 30; ++i) {
    // Even rounds move friend 0 to (14, 0.1), odd rounds move friend 1 to (15, 2). In 30 rounds,
    // each is put down 15 times.
    auto* taken = friends[size_t(i % 2)];
    taken->HoldingArea()->InterruptAction(taken);
    ASSERT_TRUE(floor->TriggerAction(taken, true, i % 2 ? Vec2{15, 2} : Vec2{14, 0.1f}));
    stage.Run(1);
    // Round 1 is the first move of friend 1, and round 29, the last, is also one of his. Both
    // orders are therefore read right after his own move and can be compared.
    if (i == 1) first = friends[1]->GetOrderInLayer();
  }
  EXPECT_EQ(friends[1]->GetOrderInLayer(), first);
  // Uses the heights at which they really stand. At the requested heights, 2 for friend 1 and 0.1
  // for friend 0, this is false, so friend 1 must not be drawn in front.
  const bool isLower = friends[1]->Position().y < friends[0]->Position().y;
  EXPECT_EQ(friends[1]->GetOrderInLayer() > friends[0]->GetOrderInLayer(), isLower) << "the friend who stands lower should be in front";
}

// Asks each free slot in three places where a thing would rest, then really puts the thing there
// and compares. This keeps RestingPointOf in step with what TriggerAction does.
TEST_F(RestingTest, SlotsPredictWhereThingsComeToRest) {
  struct { const char* edition; int place; } places[] = {{"Ostrel", 10100}, {"Ostrel", 10700}, {"Belvane", 30500}};
  for (auto& [edition, place] : places) {
    Restart(edition);
    Go(place);
    const auto any = [](auto&) { return true; };
    // One hat, one pair of glasses, a child, an adult, and a small thing that is neither hat nor
    // glasses. A kind that the place lacks gives a null entry, which the loop below skips.
    std::vector<Ref<ItemDraggable>> things{Any<ItemHat>(any), Any<ItemGlasses>(any), Any<Animal>([](auto& a) { return a.IsChildAnimal(); }),
        Any<Animal>([](auto& a) { return !a.IsChildAnimal(); }),
        Any<ItemDraggable>([](auto& t) { return t.Size() == ItemDraggableSize::ItemSmall && !dynamic_cast<ItemHat*>(&t) && !dynamic_cast<ItemGlasses*>(&t); })};
    for (ActionAreaAttachSlot* slot : Scenes::FindAll<ActionAreaAttachSlot>())
      for (auto& thing : things) {
        // Leaves out slots that belong to the thing itself, such as one on the friend who is to be
        // placed, as well as slots that are taken or refuse the thing.
        if (!thing || slot->Transform().IsBelow(&thing->Component::Owner()) || !slot->PossessedObjects().empty() ||
            !slot->CanItemTriggerArea(thing, false)) continue;
        // Must be asked before TriggerAction, or it would no longer be a prediction.
        const Vec2 meant = slot->RestingPointOf(*thing, slot->Position().XY());
        if (!slot->TriggerAction(thing, false) || !thing) continue;  // `false`: without animation, so the slot's owner can't move meanwhile
        // A slot can accept a thing without keeping it. Only for a thing that it still holds is
        // there a place of rest to compare.
        if (slot->Holds(thing)) EXPECT_LT(Distance(thing->Position().XY(), meant), 0.02f) << slot->Path() << " " << thing->Name();
      }
  }
}

/// Mum holds a thing in each hand. Only a thing that is dropped exactly on a hand replaces the one there.
TEST_F(RestingTest, FullHandsOnlyTakeThingsDroppedOnThem) {
  Go(10100);
  // The first adult who stands on a floor area. The place must have one, as the result is used at
  // once.
  auto* mum = Any<Animal>([](auto& a) { return a.HoldingArea() && a.HoldingArea()->IsFloorArea() && !a.IsChildAnimal(); })->AsAnimal();
  std::vector<ItemDraggable*> things;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing && thing->Name().starts_with("Brick")) things.push_back(thing);
  // Bricks 0 and 1 fill the hands, and brick 2 is the one that is dropped, both times.
  ASSERT_GE(things.size(), 3u);
  auto *left = mum->LeftHandArea(), *right = mum->RightHandArea();
  ASSERT_TRUE(left->ForceTriggerAction(things[0]) && right->ForceTriggerAction(things[1]));
  const auto letGoAt = [&](Vec2 spot) {
    LookAt(spot);
    TestFinger finger(*things[2]);
    finger.CarryMiddleTo(spot);
    while (finger.Rests()) stage.Step();
    stage.Run(1.5f);
  };
  // This point is above mum's own position but not on a hand. The brick must pass both full hands
  // and end on the floor, where it can still be seen.
  letGoAt(mum->Position().XY() + Vec2{0, 1.4f});
  ASSERT_TRUE(things[2]->HoldingArea());
  EXPECT_TRUE(things[2]->HoldingArea()->IsFloorArea()) << things[2]->HoldingArea()->Path();
  EXPECT_GE(SeenPartOf(*things[2]), 0.4f);
  EXPECT_TRUE(left->Holds(things[0]) && right->Holds(things[1]));
  // Now the brick is dropped exactly on the left hand. It must push out brick 0, while the right
  // hand keeps brick 1.
  letGoAt(left->Position().XY());
  EXPECT_TRUE(left->Holds(things[2]) && right->Holds(things[1]));
  EXPECT_FALSE(left->Holds(things[0]));
}

/// Four things fall at the same spot, without a finger. None may hide another.
TEST_F(RestingTest, FallingThingsDontHideEachOther) {
  // `kind` is the beginning of the name, so different bricks or hats can be used together.
  struct { const char* edition; int place; const char* kind; Vec2 over; } cases[] = {
      {"Ostrel", 10100, "Brick", {33, 3}},
      {"Quorra", 20200, "ItemHat", {17, 3}},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    LookAt(c.over);
    std::vector<ItemDraggable*> fallen;
    for (auto& item : LocalSceneManager::Instance()->ActiveItems())
      if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing && thing->Name().starts_with(c.kind) && PlaceInspector::IsToBeHad(*thing) && fallen.size() < 4)
        fallen.push_back(thing);
    ASSERT_EQ(fallen.size(), 4u) << c.kind;
    for (auto* thing : fallen) {  // all fall at the same moment
      // Ends the hold of the former area and detaches the object from its parent. Otherwise the
      // old holder would still have a claim on the thing when TryToAttach looks for a new one.
      thing->HoldingArea()->InterruptAction(thing);
      thing->Owner().SetParent(nullptr);
      thing->Owner().SetPosition(c.over);
      thing->TryToAttach();
    }
    stage.Run(2);
    for (auto* thing : fallen) EXPECT_GE(SeenPartOf(*thing), 0.6f) << thing->Path() << " at " << thing->Position().x << "," << thing->Position().y;
  }
}

/// A child would think that a hidden thing is gone.
TEST_F(RestingTest, ThingsBehindOthersStayPartlyVisible) {
  Restart("Belvane");
  Go(SwimmingPool);
  std::string failure;
  ASSERT_TRUE(stage.RunScript("look Bar\ntap Orange\nwait 6", &failure)) << failure;
  auto *shake = Thing("ShakeCup_01"), *other = Thing("ShakeCup_02");  // `other` must stay visible when `shake` is dropped near it
  const Vec2 mixer = Scenes::FindObject("/SwimmingPool/Deck/Bar/Jar")->Position().XY();
  LookAt(mixer);
  TestFinger finger(*shake);
  finger.CarryTo(mixer + Vec2{0, 0.5f});
  while (finger.Rests()) stage.Step();
  stage.Run(1.5f);
  // The check below only means something if both cups share an area, where one can cover the
  // other.
  ASSERT_EQ(shake->HoldingArea(), other->HoldingArea());
  EXPECT_GE(SeenPartOf(*other), 0.26f);

  // The seller must not take the boat into a hand behind the counter, where it would be hidden.
  Go(SwimmingPool);
  auto* boat = Thing("Ship");
  LookAt({13, 5});
  TestFinger brings(*boat);
  brings.CarryMiddleTo({12.14f, 3.26f});
  while (brings.Rests()) stage.Step();
  stage.Run(1.5f);
  EXPECT_GE(SeenPartOf(*boat), 0.26f) << Holder("Ship");

  Restart();
  Go(Park);
  // The same area is used for all meals. It is emptied before each one, so foods from an earlier
  // meal can't cover the next.
  auto* basket = Thing("PicknickBasket")->GetSaveableAreas().front();
  const std::vector<const char*> meals[] = {{"VeggieSalad", "Tomato"}, {"Burrito", "Tomato"}, {"Watermelon", "Tomato"}, {"Watermelon", "Tomato", "Bread"}};
  for (auto& foods : meals) {
    while (!basket->PossessedObjects().empty()) DestroyNow(&basket->PossessedObjects().front()->Owner());
    std::vector<ItemDraggable*> packed;
    for (const char* food : foods) {
      packed.push_back(Copy(*Resources::Load<Template>(std::string("food/") + food))->Get<ItemDraggable>());
      // The copies are made here and not loaded with the place, so they are initialized by hand
      // before they are dropped.
      packed.back()->Initialize();
      // The food starts beside the basket, 2 to the right and 1 up, so that the finger has to
      // carry it in like a child would.
      Drop(packed.back(), basket->Position().XY() + Vec2{2, 1});
      LookAt(basket->Position().XY());
      TestFinger packs(*packed.back());
      packs.CarryTo(basket->Position().XY() + Vec2{0, 0.6f});
      while (packs.Rests()) stage.Step();
      stage.Run(1);
      ASSERT_EQ(packed.back()->HoldingArea(), basket) << food;
    }
    // Measured only when the whole meal is packed, because each food can cover those that were
    // packed before it.
    for (auto* food : packed) EXPECT_GE(SeenPartOf(*food), 0.12f) << food->Path() << " is hidden in the basket. Number of foods: " << foods.size();
  }
}

/// The second candle must stand beside the first, the book above the letters in the satchel, and the dog above the pug in the den.
TEST_F(RestingTest, ThingsInNarrowAreasAllStayVisible) {
  struct { const char* edition; int place; const char* area; std::vector<const char*> things; } cases[] = {
      {"Belvane", Spa, "/Spa/Floor/Shelf2/Top/FlowerVase/Inside", {"/Spa/Floor/SpaCandle", "/Spa/Floor/SpaCandle:2"}},
      {"Ostrel", PostOffice, "/Postoffice/Floor/Pigeon/Bird/Satchel/Inside", {"Book"}},
      {"Quorra", PetStore, "/PetStore/Floor/Burrows/Hole2", {"/PetStore/Floor/Pet"}},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    auto* area = Scenes::FindObject(c.area)->Get<ActionAreaAttach>();
    const Bounds box = area->AreaCollider()->WorldBounds();
    std::vector<ItemDraggable*> things;
    // All pointers are fetched before the first drop. The second candle's path, for example, is
    // looked up while the first still stands on the floor beside it.
    for (const char* name : c.things) things.push_back(Thing(name));
    for (auto* thing : things) {
      ASSERT_TRUE(thing) << c.area;
      Drop(thing, box.Center().XY() + Vec2{3, 0});
      LookAt(box.Center().XY());
      TestFinger finger(*thing);
      // Every thing of a case is let go at the same point, a little right of the middle. The
      // second candle is thus aimed straight at the first.
      finger.CarryTo(box.Center().XY() + Vec2{0.25f, 0});
      while (finger.Rests()) stage.Step();
      stage.Run(1);
      ASSERT_EQ(thing->HoldingArea(), area) << thing->Path();
    }
    // Goes through all that the area holds, not just what was dropped. Things that were in it from
    // the start must stay visible, too.
    for (auto* object : area->PossessedObjects())
      EXPECT_GE(SeenPartOf(*dynamic_cast<ItemDraggable*>(object)), 0.2f) << object->Owner().Path();
  }
}

/// The teapot would be seen best above the other things, but must stand on the counter.
TEST_F(RestingTest, OnAFullCounterNothingHangsInTheAir) {
  Go(Park);
  auto* pot = Thing("TeaPot");
  const auto* counter = Scenes::FindObject("/Park/Ground/Hut/Counter")->Get<ActionAreaAttach>();
  // The pot is carried on from where the last round left it, so the three drops build on each
  // other.
  for (const float x : {43.8f, 44.4f, 45.4f}) {
    LookAt({x, 3.5f});
    TestFinger finger(*pot);
    finger.CarryTo({x, 3.5f});
    while (finger.Rests()) stage.Step();
    stage.Run(1);
    ASSERT_EQ(pot->HoldingArea(), counter);
    // The finger lets go at a height of 3.5, so the pot must have sunk by more than 0.2 and can't
    // simply stay where it was released.
    EXPECT_LT(pot->Position().y, 3.3f) << x;
  }
}

// Drags a toy over a present that opens for it. The toy must end inside the present, not in the
// air at the height where the finger let go.
TEST_F(RestingTest, AToyDoesntHangAboveThePresentThatOpensForIt) {
  Go(House1);
  std::string why;
  // The last drag ends at a height of 7.8, but the star is expected within 0.3 of (12.3, 7). A
  // star that stayed at 7.8 would fail. Its path must also lead into the present.
  EXPECT_TRUE(stage.RunScript("look world:10.5,7\nwait 0.2\ntap world:12.4,7\nwait 1\ndrag world:12.4,7.9 to world:9.5,6.2 in 0.5\nwait 1\n"  // empties it
                              "tap world:12.4,7\nwait 1.5\ndrag world:5.5,7.9 to world:12.5,7.8 in 0.5\nwait 3\n"
                              "expect /House1/Upstairs/Present/Inside/Star near 12.3,7 within 0.3", &why)) << why;
}

/// Only friends can use a chair. A toy lands on the floor in front of it.
TEST_F(RestingTest, ToysDroppedOnAChairLandInFrontOfIt) {
  Go(10100);
  auto* star = Thing("Star");
  for (const char* path : {"/House1/Downstairs/Stool", "/House1/Upstairs/Chair"}) {
    auto* chair = Scenes::FindObject(path);
    ASSERT_TRUE(chair) << path;
    // `at` is the chair's own position and `seat` that of its Seat part. The toy is aimed at the
    // seat, but judged by both.
    const Vec2 at = chair->Position().XY(), seat = chair->Find("Seat")->Position().XY();
    LookAt(at);
    TestFinger finger(*star);
    finger.CarryTo(seat + Vec2{0, 0.05f});
    while (finger.Rests()) stage.Step();
    stage.Run(1.5f);
    ASSERT_TRUE(star->HoldingArea());
    EXPECT_TRUE(star->HoldingArea()->IsFloorArea()) << star->Path();
    // Things that stand lower are drawn in front, so the star must rest below the chair's own
    // position. It may move at most 0.7 sideways from the seat.
    EXPECT_LT(star->Position().y, at.y) << path;
    EXPECT_NEAR(star->Position().x, seat.x, 0.7f) << path;
    EXPECT_GE(SeenPartOf(*star), 0.6f) << path;
  }
}

/// The toys must not be hidden by the stone cat's face, miss the bed, or cover the rocket's button.
TEST_F(RestingTest, ToysDroppedOnLargeFurnitureStayVisible) {
  // `button` is the x position of a button that must stay free, or 0 if the case has none.
  struct { const char* edition; int place; const char* thing; Vec2 at; const char* holder; float button; } cases[] = {
      {"Belvane", 30800, "/Desert/Ground/DesertFan", {35.4f, 8}, "/Desert/Ground", 0},
      {"Belvane", 30900, "/Atlantis/Ground/Book", {63.6f, 3.4f}, "/Atlantis/Ground/Bed/Blankets", 0},
      {"Quorra", 20300, "/ToyStore/Upstairs/BlockA", {20, 8.8f}, "/ToyStore/Upstairs", 20},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    // Only the desert has this object. In the other places nothing is found and the step is
    // skipped.
    if (auto* temple = Scenes::FindObject("/Desert/Ground/Temple")) temple->Get<DoorMechanism>()->ToggleDoor(true, false);
    auto* thing = Thing(c.thing);
    ASSERT_TRUE(thing) << c.thing;
    LookAt(c.at);
    TestFinger finger(*thing);
    finger.CarryMiddleTo(c.at + Vec2{0, 1});
    finger.CarryMiddleTo(c.at);
    while (finger.Rests()) stage.Step();
    stage.Run(1.5f);
    ASSERT_TRUE(thing->HoldingArea()) << c.thing;
    // Compares the whole path of the holder, so landing in a neighbouring area fails even if the
    // thing is well visible there.
    EXPECT_EQ(thing->HoldingArea()->Path(), c.holder) << c.thing;
    EXPECT_GE(SeenPartOf(*thing), 0.6f) << c.thing;
    // The block is dropped at x = 20, exactly over the button, and has to move aside by more than
    // 1.2. Resting at 21.3 would pass, at 21 it would fail.
    if (c.button > 0) EXPECT_GT(std::abs(thing->Position().x - c.button), 1.2f) << c.thing;
  }
}

/// The things must not land on the chairs behind the table.
TEST_F(RestingTest, ThingsDroppedOverATableLandOnIt) {
  Go(10100);
  for (const char* path : {"/House1/Downstairs/KitchenTable/Top/Vase", "/House1/Downstairs/KitchenTable/Top/TeaGlass"}) {
    auto* thing = Thing(path);
    // The area that holds the thing at the start is the one it must return to when it is let go
    // half a unit above its old spot.
    const auto* table = thing->HoldingArea();
    const Vec2 at = thing->Position().XY();
    LookAt(at);
    TestFinger finger(*thing);
    finger.CarryTo(at + Vec2{0, 0.5f});
    while (finger.Rests()) stage.Step();
    EXPECT_EQ(thing->HoldingArea(), table) << path;
  }
}

// Gives a friend behind a desk three garments, one after the other. The garments are checked at
// the end, when all three changes are done and might have left something out of sight.
TEST_F(RestingTest, OldClothesOfFriendsBehindADeskStayVisible) {
  struct { const char* edition; int place; const char* seat; } desks[] = {
      {"Ostrel", School, "/School/Floor/Desk1/Seat"}, {"Belvane", SwimmingPool, "/SwimmingPool/Deck/Bar/Seller"}};
  for (auto& [edition, place, seat] : desks) {
    Restart(edition);
    Go(place);
    auto* who = Scenes::FindObject(seat)->GetBelow<Animal>();
    std::vector<ItemDraggable*> garments;
    for (const auto costume : {AnimalCostumeType::Costume5, AnimalCostumeType::Costume6, AnimalCostumeType::Costume7}) {
      garments.push_back(Copy(*Resources::Load<Template>("clothes/" + std::string(NameOf(costume))))->Get<ItemDraggable>());
      garments.back()->Initialize();
      Drop(garments.back(), who->Position().XY() + Vec2{3, 0});
      LetGoOver(*garments.back(), *who);
      // Shows that the garment was really put on. If the drop had missed the friend, the check of
      // the garments below would prove nothing.
      EXPECT_EQ(who->AnimalVisual()->GetAnimalCostumeType(), costume) << seat;
    }
    for (auto* old : garments) EXPECT_GT(SeenPartOf(*old), 0.3f) << seat << ": " << old->Path();
  }
}

/// The blanket must cover the legs but not the mouth, whatever the friend's size.
TEST_F(RestingTest, BlanketsCoverSleepersUpToTheChin) {
  // `blanket` is the part of the bed that lies over the sleeper. In one bed it has another name.
  struct { const char* edition; int place; const char *bed, *blanket; } beds[] = {
      {"Ostrel", House1, "/House1/Upstairs/ParentsBed", "Blanket"}, {"Belvane", Forest, "/Forest/Ground/Bed", "Blanket"},
      {"Belvane", Mountain, "/Mountain/Ground/Bed", "Blanket"}, {"Belvane", Ship, "/Ship/Cabins/Bunk", "Blanket"},
      {"Belvane", Atlantis, "/Atlantis/Ground/Bed", "Front"},
  };
  for (auto& [edition, place, bed, blanket] : beds) {
    Restart(edition);
    Go(place);
    auto& cover = *Scenes::FindObject(std::string(bed) + "/" + blanket)->Get<PictureRenderer>();
    auto* area = Scenes::FindObject(std::string(bed) + "/Sleep")->Get<ActionAreaAttachSlot>();
    while (!area->PossessedObjects().empty()) area->InterruptAction(static_cast<ItemDraggable*>(area->PossessedObjects().front()));
    // Grown-ups and children of different kinds, because the slot must place each of them so that
    // the same blanket fits.
    for (const char* who : {"Human01", "Elephant", "ChildCow", "HumanChild05"}) {
      auto& sleeper = *Copy(*Resources::Load<Template>(std::string("characters/") + who))->Get<Animal>();
      sleeper.Initialize();
      ASSERT_TRUE(area->TriggerAction(&sleeper, false)) << bed;
      stage.Run(1.5f);
      const Vec2 mouth = sleeper.Component::Owner().FindBelow("MouthPoint")->Position().XY(), feet = sleeper.Position().XY();
      EXPECT_FALSE(PictureMask::Hides(cover, mouth)) << bed << ": the blanket hides the mouth of " << who;
      // The point lies 60 percent of the way from the mouth to the feet. With the mouth at (0, 2)
      // and the feet at (0, 0), it would be (0, 0.8).
      EXPECT_TRUE(PictureMask::Hides(cover, Lerp(mouth, feet, 0.6f))) << bed << ": the blanket doesn't cover the legs of " << who;
      // The bed has to be free again before the next sleeper is put into it.
      area->InterruptAction(&sleeper);
      DestroyNow(&sleeper.Component::Owner());
    }
  }
}

/// An open suitcase has a second touch box, on its front. It must not count while nobody can see the suitcase.
TEST_F(RestingTest, AnOpenCaseInAShutWardrobeIsInNobodysWay) {
  Go(House1);
  auto* wardrobe = Scenes::FindObject("/House1/Upstairs/Wardrobe")->Get<DoorMechanism>();
  auto *suitcase = Thing("/House1/Upstairs/Wardrobe/Bottom/BigBox"), *tree = Thing("XmasTree");
  wardrobe->ToggleDoor(true);
  stage.Run(1);
  // Opened while the wardrobe is open, and then shut in. This order leaves an open suitcase behind
  // a closed door.
  suitcase->OnItemTap();
  wardrobe->ToggleDoor(false);
  stage.Run(1);
  TestFinger::LookAt(suitcase->Position().XY() + Vec2{3, 0});
  const float view = Camera::Main()->Position().x;
  // A point on the suitcase, 0.2 above its position, where a touch box that still counted would
  // catch the finger.
  const Vec2 front = stage.ScreenPoint(suitcase->Position() + Vec3{0, 0.2f});
  // Dragging 200 to the left pulls the place along, so the camera must move to the right, by more
  // than 1.
  stage.Drag(front, front - Vec2{200, 0});
  stage.Run(1);
  EXPECT_GT(Camera::Main()->Position().x, view + 1) << "a swipe over the wardrobe's door should move the view";
  const Vec2 at = suitcase->Position().XY() - Vec2{0, 0.6f};
  Drop(tree, at);
  // The tree must keep its x position. If the hidden suitcase still counted, the tree could be
  // moved aside to keep it in view.
  EXPECT_NEAR(tree->Position().x, at.x, 0.01f);
}

}  // namespace
}  // namespace QX::Vesk::Core
