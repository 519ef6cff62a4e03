/*
 * Checks the park's snack machine, kite, dog, pizza box, ducks and ice cream. The fixture's
 * constructor enters the park, so each test starts there. Tests move things in three ways: `Drop`
 * puts an item at a point, finger scripts act on the stage, and direct calls to areas skip the
 * finger altogether. What an area holds, read through `Held` and `First`, shows where a thing
 * ended up.
 */
#include "game/content/Ostrel/Park/ParkThings.h"

#include "../../../HomeTest.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/kinds/ItemMoney.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

const std::string Frog = "/Park/Ground/Frog/", Pond = "/Park/Ground/Pond/";

struct ParkTest : HomeTest {
  ParkTest() { Go(Park); }

  // Returns a reference without checking the search, so the path must name an active object that
  // has this component.
  template <class T>
  static T& At(std::string_view path) { return *Scenes::FindObject(path)->Get<T>(); }
  static size_t Held(const std::string& path) { return At<ActionAreaAttach>(path).PossessedObjects().size(); }
  // The area must hold something, since `front` is called without a check. The result is null when
  // the first thing held is no ItemDraggable.
  static ItemDraggable* First(const std::string& path) {
    return dynamic_cast<ItemDraggable*>(At<ActionAreaAttach>(path).PossessedObjects().front());
  }
};

}  // namespace

TEST_F(ParkTest, ATapOrACoinBringsASnack) {
  const size_t full = Held(Frog + "Stock");
  // The sixth thing in stock, not the first, so the test can tell a chosen snack from the next one
  // in line.
  auto* wanted = dynamic_cast<ItemDraggable*>(At<ActionAreaAttach>(Frog + "Stock").PossessedObjects().at(5));
  // Copied before the snack falls. The coin is dropped at this same point later.
  const Vec3 at = wanted->Position();
  std::string failure;
  ASSERT_TRUE(stage.RunScript("look Frog\nwait 0.5\ntap world:" + std::to_string(at.x) + "," + std::to_string(at.y + 0.3f) + "\nwait 2", &failure)) << failure;
  EXPECT_EQ(First(Frog + "Tray"), wanted);
  auto* coin = Scenes::FindAll<ItemMoney>().front();
  // A coin dropped where the snack stood ends in the tray and brings out a second snack. Dropped
  // on the button further down, it brings a third, so the stock goes from `full` to `full - 3`.
  Drop(coin, at.XY());
  EXPECT_EQ(coin->HoldingArea()->Name(), "Tray");
  EXPECT_EQ(Held(Frog + "Stock"), full - 2);
  Drop(coin, Scenes::FindObject(Frog + "Button")->Position().XY());
  EXPECT_EQ(coin->HoldingArea()->Name(), "Tray");
  EXPECT_EQ(Held(Frog + "Stock"), full - 3);
}

TEST_F(ParkTest, AKiteFliesInTheSkyAndAboveItsHolder) {
  constexpr Vec2 Sky{36, 7};
  // The thing named `NotUsed` is the kite of this test. After the trip it is found below the sky
  // and no longer by that name.
  Drop(Thing("NotUsed"), Sky);
  Go(Street);
  Go(Park);
  auto* kite = Scenes::FindObject("/Park/Ground/Sky")->GetBelow<ItemDraggable>();
  ASSERT_TRUE(kite);
  EXPECT_LT(Distance(kite->Position().XY(), Sky), 1);

  auto* holder = Scenes::FindObject("/Park/Ground/Animal")->Get<Animal>();
  // Dropped 0.8 below the face, the kite goes into the friend's hand and yet ends up higher than
  // the face.
  Drop(kite, holder->FacePosition() - Vec2{0, 0.8f});
  ASSERT_TRUE(kite->HoldingArea() && kite->HoldingArea()->IsAnimalHand());
  EXPECT_GT(kite->Position().y, holder->FacePosition().y);
}

TEST_F(ParkTest, TheDogCatchesABallAndWags) {
  auto* mouth = Scenes::FindAll<ActionAreaPetMouth>().front();
  Drop(Thing("Football"), mouth->Position().XY());
  EXPECT_EQ(Thing("Football")->HoldingArea(), mouth);
  // The ball is taken out and given again, so that the tail is watched right after a catch.
  // RunUntil waits up to one second for it to turn past 5 degrees.
  mouth->InterruptAction(Thing("Football"));
  ASSERT_TRUE(mouth->ForceTriggerAction(Thing("Football")));
  auto* tail = Scenes::FindObject("/Park/Ground/Pet/ExtraBody");
  EXPECT_TRUE(stage.RunUntil([&] { return tail->LocalRotation().ToEuler().z > 5; }, 1));
}

TEST_F(ParkTest, TheFrogMachineGivesOneThingAtATime) {
  auto& stock = At<Ostrel::OstrelParkVendingMachineArea>(Frog + "Stock");
  const size_t full = Held(Frog + "Stock");
  auto* spare = Thing("Ball2");
  // A plain TriggerAction is refused. At the end of the test the same ball gets into the stock by
  // being dropped 2.6 units above its position.
  EXPECT_FALSE(stock.TriggerAction(spare, false));

  auto* next = First(Frog + "Stock");
  EXPECT_NE(next->CurrentState(), ObjectState::Active);  // things behind the glass can't be taken
  // The second call comes while the first snack is still on its way and must have no effect: the
  // stock shrinks by one, not two.
  stock.DropItem();
  stock.DropItem();
  stage.Run(2);
  EXPECT_EQ(Held(Frog + "Stock"), full - 1);
  EXPECT_EQ(First(Frog + "Tray"), next);
  EXPECT_EQ(next->CurrentState(), ObjectState::Active);

  Drop(spare, stock.Position().XY() + Vec2{0, 2.6f});
  EXPECT_EQ(spare->HoldingArea(), &stock);
  // The ball now stands behind the glass too, so it can't be picked up directly.
  EXPECT_NE(spare->CurrentState(), ObjectState::Active);
}

TEST_F(ParkTest, AFallingSnackIsSavedInTheTray) {
  const size_t full = Held(Frog + "Stock");
  At<Ostrel::OstrelParkVendingMachineArea>(Frog + "Stock").DropItem();
  // Too short for the fall to end, so the place is left while the snack is between stock and tray.
  // The save must put it in the tray and not lose it or return it to the stock.
  stage.Run(0.2f);
  Go(Street);
  Go(Park);
  EXPECT_EQ(Held(Frog + "Stock"), full - 1);
  // Must hold before `First` is called, because that needs a filled tray.
  ASSERT_EQ(Held(Frog + "Tray"), 1u);
  EXPECT_EQ(First(Frog + "Tray")->CurrentState(), ObjectState::Active);
}

TEST_F(ParkTest, ThePizzaBoxIsOpenOnlyInAHand) {
  auto* box = Thing("PizzaBox");
  auto& lid = *box->Get<DoorMechanism>();
  // The pizza is taken from the box's own area. In the closed box it is hidden and can't be
  // wrapped.
  auto* pizza = dynamic_cast<ItemDraggable*>(box->Component::Owner().GetBelow<ActionAreaAttach>()->PossessedObjects().front());
  EXPECT_FALSE(lid.IsOpen());
  EXPECT_EQ(pizza->CurrentState(), ObjectState::InActiveAndHiding);
  EXPECT_FALSE(pizza->EffectManager()->CanWrap());

  auto* hand = Scenes::FindObject("/Park/Ground/Hut/Seller")->GetBelow<ActionAreaAnimalHandSlot>();
  // The box is first taken from where it lies. The hand then opens the lid, and taking the box
  // away shuts it, each within a second.
  box->HoldingArea()->InterruptAction(box);
  ASSERT_TRUE(hand->TriggerAction(box, false));
  stage.Run(1);
  EXPECT_TRUE(lid.IsOpen());
  EXPECT_EQ(pizza->CurrentState(), ObjectState::Active);
  hand->InterruptAction(box);
  stage.Run(1);
  EXPECT_FALSE(lid.IsOpen());
}

TEST_F(ParkTest, DucksSwimToFallingFood) {
  // Gives the largest horizontal distance of any duck from x 31, the spot where the food is shaken
  // out. One duck that stays away is enough to keep the value high.
  const auto farthest = [] {
    float far = 0;
    for (const char* duck : {"Mother", "Drake", "Duckling1", "Duckling2", "Duckling3"})
      far = std::max(far, std::abs(Scenes::FindObject(Pond + duck)->Position().x - 31));
    return far;
  };
  EXPECT_GT(farthest(), 4);
  std::string failure;
  // The food is held over the pond for seven seconds and must be tilted by more than 45 degrees
  // while it pours.
  EXPECT_TRUE(stage.RunScript("press DuckFood\nmove world:31,3.4 in 0.4\nwait 7\nexpect DuckFood angle > 45\nrelease\nwait 0.5", &failure)) << failure;
  EXPECT_LT(farthest(), 2.8f);
  EXPECT_EQ(Holder("DuckFood"), "/Park/Ground/FeedingPost/Top");
  EXPECT_NEAR(Thing("DuckFood")->Component::Owner().LocalAngle(), 0, 0.1f);
  // A wrapped tin doesn't pour: held over the water, it must stay tilted by less than one degree.
  Thing("DuckFood")->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Run(1);
  EXPECT_TRUE(stage.RunScript("press DuckFood\nmove world:25,3.4 in 0.4\nwait 0.3\nexpect DuckFood angle < 1\nrelease", &failure)) << failure;
}

TEST_F(ParkTest, IceCreamCanBePulledOntoTheConeBesideIt) {
  std::string failure;
  // The ball is pulled 0.74 units to the left, from x 44.6 to 43.86, onto the neighbouring cone.
  ASSERT_TRUE(stage.RunScript("look Hut\nwait 0.5\npress world:44.6,3.5\nmove world:43.86,3.5 in 0.3\nwait 0.1\nrelease\nwait 1", &failure)) << failure;
  // Counts the balls in the first area of every cone. A ball lost on the way or eaten by the
  // seller would leave the sum short.
  const auto ballsOnCones = [] {
    size_t count = 0;
    for (const auto* cone : Scenes::FindAll<ItemConsumable>())
      if (cone->FoodType() == FoodItemTypes::IceCreamCone) count += cone->GetSaveableAreas().front()->PossessedObjects().size();
    return count;
  };
  EXPECT_EQ(ballsOnCones(), 1u);
  // The next ball comes from above, in front of the seller's face. She doesn't eat it.
  ASSERT_TRUE(stage.RunScript("press world:44.95,3.5\nmove world:43.3,3.9 in 0.4\nwait 0.3\nrelease\nwait 1", &failure)) << failure;
  EXPECT_EQ(ballsOnCones(), 2u);
}

/// On a phone's small screen, a finger may slip from the ball of ice cream to the cone during a quick tap.
TEST_F(ParkTest, ASlowPullMovesIceCreamAndASlippingTapDoesnt) {
  stage.Device().screen = {1170, 540};
  // Both rounds make the same 0.6 unit move and differ in pace. In 0.1 seconds it counts as a tap
  // and the ball is gone; in 0.4 seconds with a pause before the release it is a pull, and the
  // ball exists on the third cone.
  for (const std::string after : {"0.1\nrelease\nwait 1\nexpect BALL gone", "0.4\nwait 0.3\nrelease\nwait 1\nexpect BALL exists"}) {
    std::string script = "look Hut\nwait 0.5\npress world:44.6,3.5\nmove world:44,3.5 in " + after, failure;
    // Replaces the only BALL in the script with the ball's path on that cone.
    script.replace(script.find("BALL"), 4, "/Park/Ground/Hut/Counter/ItemFood:3/Dish/ItemFood");
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
}

TEST_F(ParkTest, AnIceCreamConeKeepsItsTouchBox) {
  auto* cone = dynamic_cast<ItemConsumable*>(Thing("ItemFoodIcecreamCone"));
  const auto box = cone->Get<BoxCollider2D>()->size;
  // Changing the food and redrawing it is the moment when the box could be fitted to another
  // picture. The cone must keep its own size.
  cone->SetFoodType(FoodItemTypes::Pizza);
  cone->UpdateVisual();
  EXPECT_EQ(cone->Get<BoxCollider2D>()->size, box);
}

}  // namespace QX::Vesk::Core
