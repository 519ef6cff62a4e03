// A target reacts while a finger holds a thing over it: a hand reaches for the thing, for example. These tests check that the same
// target gets the dropped thing. The scripts "meant-…" test more cases.
#include "HomeTest.h"
#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/areas/VeskTrashbin.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

struct DropPromiseTest : HomeTest {
  template <class T> static T* At(const std::string& path) { return Scenes::FindObject(path)->Get<T>(); }
  void LookAt(Vec2 spot) {
    TestFinger::LookAt(spot + Vec2{4, 0});  // the dock's button covers the middle of the view
    stage.Run(0.1f);
  }
  void RestAndLift(TestFinger& finger) {
    while (finger.Rests()) stage.Step();
    stage.Run(1.2f);
  }
};

/// A toy is held to Dad. The bin behind him must stay closed.
TEST_F(DropPromiseTest, OnlyTheTargetReactsToAHeldThing) {
  Go(House1);
  auto* dad = At<Animal>("/House1/Downstairs/Animal");
  auto* bin = At<VeskTrashbin>("/House1/Downstairs/Bin/Opening");
  auto* star = Thing("Star");
  ActionAreaAnimalHandSlot *left = dad->LeftHandArea(), *right = dad->RightHandArea();
  const Vec2 feet = dad->Position().XY();
  struct { const char* where; Vec2 at; ActionArea* taker; } cases[] = {
      {"left hand", left->Position().XY() + Vec2{0.08f, 0}, left},
      {"chest", feet + Vec2{0.2f, 1.3f}, right},
      {"face", feet + Vec2{-0.2f, 2.2f}, left},
      {"shoes", feet + Vec2{0, 0.2f}, dad->HoldingArea()},
  };
  LookAt(feet);
  for (auto& c : cases) {
    TestFinger finger(*star);
    finger.CarryMiddleTo(c.at + Vec2{3, 3});
    stage.Run(1);
    finger.CarryMiddleTo(c.at);
    stage.Run(1);
    for (auto* hand : {left, right}) EXPECT_EQ(hand->Swing().Length() > 0.15f, hand == c.taker) << c.where << ": only the hand that gets the thing should reach for it, see " << hand->Path();
    EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::Closed) << c.where;
    RestAndLift(finger);
    EXPECT_EQ(star->HoldingArea(), c.taker) << c.where;
  }
}

TEST_F(DropPromiseTest, NoHandReachesForAToolThatReturnsHome) {
  Go(Park);
  auto* guest = Thing("/Park/Ground/Animal")->AsAnimal();
  LookAt(guest->Position().XY());
  TestFinger finger(*Thing("DuckFood"));
  for (auto* hand : {guest->LeftHandArea(), guest->RightHandArea()}) {
    finger.CarryMiddleTo(hand->Position().XY());
    stage.Run(1);
    EXPECT_LT(hand->Swing().Length(), 0.15f) << hand->Path();
  }
}

TEST_F(DropPromiseTest, FriendsSitDownAgainOnASeatBehindACar) {
  Go(Street);
  auto* guest = Thing("/Ostrel1/Ground/Bench1/SeatLeft/Animal");
  auto* car = Thing("Car");
  auto *bench = At<ActionAreaAttach>("/Ostrel1/Ground/Bench1/SeatLeft"), *carSeat = At<ActionAreaAttach>("/Ostrel1/Ground/Car/Body/Seat");
  const Vec2 sat = guest->Position().XY();
  ASSERT_TRUE(car->HoldingArea()->ForceTriggerAction(car, Vec2{sat.x, sat.y - 1}));
  LookAt(sat);
  const std::pair<Vec2, ActionArea*> cases[] = {{sat + Vec2{0.2f, 0}, bench}, {carSeat->RestingPointOf(*guest, sat), carSeat}};
  for (const auto& [feet, seat] : cases) {
    TestFinger finger(*guest);
    finger.CarryTo(sat + Vec2{0, 3});
    finger.CarryTo(feet);
    RestAndLift(finger);
    EXPECT_EQ(guest->HoldingArea(), seat) << guest->Path();
  }
  // The car's wheels are drawn in front of the driver, so a finger on a wheel touches the car.
  EXPECT_EQ(PlaceInspector::ThingAt(car->Position().XY() + Vec2{-0.6f, 0.35f}), car);
}

TEST_F(DropPromiseTest, SellersOnlyEatFoodHeldToTheirMouth) {
  Go(Park);
  auto* counter = At<ActionAreaAttach>("/Park/Ground/Hut/Counter");
  const Vec2 mouth = Scenes::FindObject("/Park/Ground/Hut/Seller")->GetBelow<ActionAreaAnimalMouth>()->Position().XY();
  Ref<ItemDraggable> donut = Thing("/Park/Ground/Stump/Top/ItemFood");
  LookAt(mouth);
  TestFinger sets(*donut);
  sets.CarryTo(counter->RestingPointOf(*donut, mouth));
  RestAndLift(sets);
  ASSERT_TRUE(donut->HoldingArea());
  EXPECT_TRUE(donut->Owner().IsBelow(&counter->Transform())) << donut->Path();
  TestFinger feeds(*donut);
  feeds.CarryTo(mouth + Vec2{0, 0.4f});
  RestAndLift(feeds);
  EXPECT_FALSE(donut && PlaceInspector::IsToBeHad(*donut));
}

/// The friend's face is over the bed or bath, and his feet are over the floor in front of it. The face decides.
TEST_F(DropPromiseTest, FriendsHeldOverABedOrBathGoIn) {
  struct { const char* edition; int place; const char *who, *area; Vec2 face; } cases[] = {
      {"Lurra", FirstAidCenter, "/FirstAidCenter/Ground/Couch/Seat/Animal", "/FirstAidCenter/Ground/Couch/Seat", {0.6f, 0}},
      {"Lurra", Cafe, "/EnchantedCafe/Ground/Animal", "/EnchantedCafe/Ground/Bath/Left", {0, -0.6f}},
      {"Belvane", Forest, "/Forest/Ground/Animal", "/Forest/Ground/Bed/Sleep", {0, 0.5f}},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    auto* guest = Thing(c.who)->AsAnimal();
    auto* bed = At<ActionAreaAttach>(c.area);
    const Vec2 face = guest->FaceIn(*bed) + c.face;
    Drop(guest, face + Vec2{4, -2});
    LookAt(face);
    TestFinger finger(*guest);
    finger.CarryTo(face + guest->Position().XY() - guest->FacePosition());
    RestAndLift(finger);
    EXPECT_EQ(guest->HoldingArea(), bed) << c.area;
  }
}

/// The finger holds the hippo's face over a boat, a slide or the sand. He must land there.
TEST_F(DropPromiseTest, FriendsHeldOverBoatsAndSlidesGoOntoThem) {
  Restart("Belvane");
  Go(Beach);
  auto* hippo = Thing("/Beach/Lagoon/SeaWaterArea/Beach_SwimRing/Seat/Animal")->AsAnimal();
  auto *seats = At<ActionArea>("/Beach/Lagoon/SeaWaterArea/Beach_AirShip/Seats"), *tower = At<ActionArea>("/Beach/Ground/Watchtower/Top");
  auto* sand = At<ActionArea>("/Beach/Ground");
  const std::pair<Vec2, ActionArea*> faces[] = {{{61.3f, 5.3f}, seats}, {{62.2f, 5.3f}, seats}, {{63, 5.3f}, seats}, {{62.6f, 4.8f}, seats},
                                                {{40.3f, 6.2f}, tower}, {{40, 5.5f}, tower}, {{40, 3.1f}, sand}};
  for (auto& [face, taker] : faces) {
    LookAt(face);
    TestFinger finger(*hippo);
    finger.CarryTo(face + hippo->Position().XY() - hippo->FacePosition());
    while (finger.Rests()) stage.Step();
    EXPECT_EQ(hippo->HoldingArea(), taker) << face.x << ", " << face.y;
    stage.Run(4);  // until the hippo has slid down
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
