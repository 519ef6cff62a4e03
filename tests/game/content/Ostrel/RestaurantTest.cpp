// Tests of the noodle on which friends slide into a bowl, and of a saucepan.
#include "../../HomeTest.h"

namespace QX::Vesk::Core {
namespace {

// Opens the restaurant before each test. `At` finds an area by its path below the ground floor,
// and `In` finds the first thing that such an area holds.
struct RestaurantTest : HomeTest {
  static constexpr int Street = 10700, Restaurant = 10300;
  // A friend dropped at this point gets onto the slide.
  static constexpr Vec2 Top{27.2f, 6.4f};

  void SetUp() override { Go(Restaurant); }
  static ActionAreaAttach* At(const std::string& path) { return Scenes::FindObject("/Restaurant/Downstairs/" + path, Inactive::Include)->Get<ActionAreaAttach>(); }
  // Returns null for an empty area. The cast isn't checked, so use this only for areas that hold
  // an `ItemDraggable`.
  static ItemDraggable* In(const std::string& path) {
    const auto held = At(path)->PossessedObjects();
    return held.empty() ? nullptr : static_cast<ItemDraggable*>(held.front());
  }
};

TEST_F(RestaurantTest, FriendsSlideIntoTheBowlWhileThereIsRoom) {
  auto* bather = In("NoodleBowl/Left");
  auto* guest = In("Chair2/Seat");
  ASSERT_TRUE(bather && guest);
  Drop(guest, Top);
  stage.Run(1);
  EXPECT_EQ(guest->HoldingArea(), At("NoodleBowl/Right"));
  // Both seats in the bowl are taken now, so the next friend must leave the slide for another area.
  auto* secret = In("Tureen/Hideout");
  // The hidden friend is switched on before the drop, so that it can take part like the others.
  secret->ToggleObject(ObjectState::Active, true);
  Drop(secret, Top);
  stage.Run(1);
  ASSERT_TRUE(secret->HoldingArea());
  EXPECT_NE(secret->HoldingArea(), At("NoodleBowl/Slide"));
  EXPECT_EQ(At("NoodleBowl/Slide")->PossessedObjects().size(), 0u);
  EXPECT_EQ(In("NoodleBowl/Left"), bather);
}

TEST_F(RestaurantTest, AMovingFingerCatchesASlidingFriend) {
  auto* guest = In("Chair2/Seat");
  auto* slide = At("NoodleBowl/Slide");
  At("Chair2/Seat")->InterruptAction(guest);
  LocalSceneManager::Show(Top);
  stage.Run(2);
  ASSERT_TRUE(slide->TriggerAction(guest, false));
  stage.Run(0.5f);
  ASSERT_EQ(guest->HoldingArea(), slide);
  // The finger touches 0.8 above the friend's origin, and the point is worked out from where the
  // friend is at this moment of the slide.
  stage.Press(stage.ScreenPoint(guest->Owner().Position() + Vec3{0, 0.8f}));
  stage.Step(3);
  EXPECT_EQ(guest->HoldingArea(), slide) << "a touch alone doesn't stop the slide";
  stage.MoveTo(stage.ScreenPoint(guest->Owner().Position() + Vec3{-2, 1}));
  stage.Run(1);
  const Vec3 held = guest->Owner().Position();
  stage.Run(2);
  // While the finger rests, the friend must neither slide on nor belong to an area. Two seconds
  // without any change of position show this.
  EXPECT_EQ(guest->Owner().Position(), held);
  EXPECT_FALSE(guest->HoldingArea());
  stage.Release();
  stage.Run(4);  // the guest may slide once more
  EXPECT_TRUE(guest->HoldingArea() && guest->HoldingArea() != slide);
}

TEST_F(RestaurantTest, ASlidingFriendIsInTheBowlAtTheNextVisit) {
  auto* guest = In("Chair2/Seat");
  const std::string id = guest->UniqueDataID();
  At("Chair2/Seat")->InterruptAction(guest);
  ASSERT_TRUE(At("NoodleBowl/Slide")->TriggerAction(guest, false));
  // The friend is still sliding now: in the test above, it is on the slide even after 0.5 seconds.
  stage.Run(0.3f);
  Go(Street);
  Restart();
  Go(Restaurant);
  stage.Run(2);
  // The left seat is taken from the start, so the saved friend must turn up in the right one.
  ASSERT_TRUE(In("NoodleBowl/Right"));
  EXPECT_EQ(In("NoodleBowl/Right")->UniqueDataID(), id);
}

TEST_F(RestaurantTest, NothingGetsThroughTheSaucepansLid) {
  const std::string pan = "Stove/BurnerRight/CookingPan1/";
  auto* lid = In(pan + "Lid");
  auto* broccoli = At("Shelf1/Top")->PossessedObjects()[1];
  const auto cook = [&] { Drop(static_cast<ItemDraggable*>(broccoli), At(pan + "Inside")->Position().XY()); };
  ASSERT_TRUE(lid);
  cook();
  EXPECT_FALSE(At(pan + "Inside")->Holds(broccoli));
  EXPECT_TRUE(stage.RunScript("look Stove\ntap CookingPan1\nwait 2"));
  EXPECT_FALSE(In(pan + "Lid")) << "a tap lets the lid hop off";
  cook();
  EXPECT_TRUE(At(pan + "Inside")->Holds(broccoli));
  // In older saves, the lid lies among the food.
  ASSERT_TRUE(At(pan + "Inside")->ForceTriggerAction(lid, {}));
  // The lid is forced in among the food, but must end up in its own place, and the food below it
  // must be hidden again.
  EXPECT_EQ(In(pan + "Lid"), lid);
  EXPECT_EQ(broccoli->CurrentState(), ObjectState::InActiveAndHiding);
}

}  // namespace
}  // namespace QX::Vesk::Core
