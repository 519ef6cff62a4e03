/*
 * Plays with balloons on the fourth floor and checks where they end up, how big they are and
 * whether their string shows. Objects are looked up by path, then moved by calling an area
 * directly or by a simulated drop. Many effects need stage time, so the waits between calls are
 * part of what is tested. Tests that leave the place and return look their objects up again,
 * because the place is loaded anew from its save. Several tests end by expecting an empty list of
 * faults.
 */
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/drawing/Renderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Floor4/BalloonAreas.h"
#include "game/content/Quorra/Floor4/QuorraFloor4BalloonItem.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/TapAnswer.h"

namespace QX::Vesk::Quorra {
namespace {

struct BalloonTest : ShopTest {
  void SetUp() override { Go(ShoppingCentre); }
  template <class T> static T* At(const std::string& path) {
    // Paths are relative to the floor's root object, and they must exist, as the result of Find is
    // used without a check. The place must be loaded first, which SetUp does.
    return Scenes::FindObject("/ShoppingQuorra/Floor4")->Find(path)->Get<T>();
  }
  /// Returns the first balloon in the area.
  static QuorraFloor4BalloonItem* Balloon(const char* area) {
    // The area must hold something, and its first object must be a balloon: front() needs a filled
    // list, and the cast gives null for other things.
    return dynamic_cast<QuorraFloor4BalloonItem*>(At<ActionAreaAttach>(area)->PossessedObjects().front());
  }
  // The string is the visible sign of a balloon that can float. The tests expect none on a small
  // balloon, a wrapped one, one in the magic hat or one still on the pump.
  static bool HasString(const QuorraFloor4BalloonItem* balloon) { return balloon->Component::Owner().Find("Balloon/String")->IsActive(); }
  static void Wrap(ItemDraggable* item) { item->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true); }
  // Looks up the nozzle for each press, so it also works after a test has left the place and come
  // back. A quarter of a second passes after each press: 10 presses take 2.5 seconds.
  void Pump(int presses) {
    for (int i = 0; i < presses; ++i) {
      At<Floor4PumpBalloonArea>("Floor/Pump/Nozzle")->PumpBalloon();
      stage.Run(0.25f);
    }
  }
};

// Checks both sides of each limit: 10 presses leave a balloon small and the 11th makes it big;
// after 16 presses it is still on the nozzle and the 17th pops it.
TEST_F(BalloonTest, ThePumpInflatesBalloonsUntilTheyPop) {
  auto* nozzle = At<Floor4PumpBalloonArea>("Floor/Pump/Nozzle");
  auto* balloon = Balloon("Floor/BalloonCart/Shelf");
  auto& object = balloon->Component::Owner();
  // Must be read before the balloon is moved, since a popped balloon is expected to return to this
  // area.
  const std::string home = balloon->HoldingArea()->Path();
  // Puts the balloon on the nozzle and waits until it has shrunk to a fifth of its size. If the
  // early press counted, the 10 presses that follow would be 11 and the balloon would come off
  // big.
  const auto put = [&] {
    ASSERT_TRUE(nozzle->TriggerAction(balloon, false));
    nozzle->PumpBalloon();  // has no effect, as the balloon isn't ready for pumping yet
    stage.Run(0.3f);
    EXPECT_NEAR(object.LocalScale().x, 0.2f, 1e-4f);
    EXPECT_FALSE(balloon->EffectManager()->CanWrap());
  };
  put();
  Pump(10);
  // The level is read once the balloon is off the nozzle. The nozzle is then empty, so there is
  // nothing left to pump.
  nozzle->InterruptAction(balloon);
  EXPECT_EQ(balloon->CurrentBalloonLevel(), BalloonLevelEnum::Small);
  EXPECT_FALSE(HasString(balloon) || nozzle->CanPumpBalloon());
  // Putting the balloon back must start the count again. If the presses added up, 10 and 11 would
  // make 21, and the balloon would pop at the 17th.
  put();
  Pump(11);
  nozzle->InterruptAction(balloon);
  EXPECT_EQ(balloon->CurrentBalloonLevel(), BalloonLevelEnum::Big);
  EXPECT_TRUE(HasString(balloon) && balloon->EffectManager()->CanWrap());
  EXPECT_FALSE(nozzle->CanItemTriggerArea(balloon, false)) << "the pump takes no balloon that is already big";

  // Makes the balloon small again, so that its wrapping is the one reason left for the pump to
  // refuse it.
  balloon->ChangeBalloonLevel(BalloonLevelEnum::Small, true);
  Wrap(balloon);
  EXPECT_FALSE(nozzle->CanItemTriggerArea(balloon, false)) << "the pump takes no gift";
  // A tap unwraps the gift, and the pump takes the balloon again.
  balloon->OnItemTap();
  put();
  Pump(16);
  EXPECT_TRUE(nozzle->Holds(balloon));
  Pump(1);
  EXPECT_TRUE(PlaceSounds::Player()->IsSoundPlaying("Item_Balloons_Pop"));
  // The popped balloon is back in its first area as if new: small, upright and at full size. The
  // parent is compared as well as the area, because the two are separate links and must agree.
  EXPECT_EQ(balloon->HoldingArea()->Path(), home);
  EXPECT_EQ(object.Parent()->Path(), home);
  EXPECT_EQ(balloon->CurrentBalloonLevel(), BalloonLevelEnum::Small);
  EXPECT_EQ(object.LocalScale(), Vec3(1, 1, 1));
  EXPECT_EQ(object.LocalAngle(), 0);
  // Comparing with an empty list, rather than asking whether it is empty, makes a failing test
  // print the faults.
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(BalloonTest, BigBalloonsGoOnlyWhereTheyCanFloat) {
  auto* balloon = Balloon("Floor/BalloonTable/Ring1");
  auto* ring = At<ActionAreaAttach>("Floor/BalloonTable/Ring2");
  // Works out the position at each call, so the same lambda serves before and after the balloon
  // moves.
  const auto stringEnd = [&] { return balloon->GetAttachPoint(AnimalHandSide::Right)->attachPoint->Position(); };
  // The floor and the cart's tray refuse the balloon while it floats. The floor is asked again
  // below, once the balloon is wrapped.
  EXPECT_FALSE(At<ActionAreaAttach>("Floor")->CanItemTriggerArea(balloon, false));
  EXPECT_FALSE(At<ActionAreaAttach>("Floor/BalloonCart/Tray")->CanItemTriggerArea(balloon, false));

  // Wherever the balloon is dropped above the table, its string ends at the ring.
  Drop(balloon, ring->Position().XY() + Vec2{0.5f, 2});
  EXPECT_EQ(balloon->HoldingArea(), ring);
  EXPECT_NEAR(stringEnd().x, ring->Position().x, 0.01f);
  // The string may end between 0.51 below the ring and 0.11 above it.
  EXPECT_NEAR(stringEnd().y, ring->Position().y - 0.2f, 0.31f);
  // This spot is away from the rings, so the sky area takes the balloon.
  Drop(balloon, {40, 38});
  EXPECT_EQ(balloon->HoldingArea()->Path(), "/ShoppingQuorra/Floor4/Floor/Sky/Air");

  // A wrapped balloon doesn't float. It can lie on the floor like any other thing.
  Drop(balloon, ring->Position().XY());
  Wrap(balloon);
  stage.Run(2);
  EXPECT_FALSE(HasString(balloon) || ring->Holds(balloon));
  // The wrapped balloon has left the ring by itself. Which area took it is left open, but it must
  // be in one.
  ASSERT_TRUE(balloon->HoldingArea());
  EXPECT_FALSE(At<ActionAreaAttach>("Floor/MagicHat/Inside")->CanItemTriggerArea(balloon, false));
  EXPECT_TRUE(At<ActionAreaAttach>("Floor")->CanItemTriggerArea(balloon, false));
  balloon->OnItemTap();
  EXPECT_TRUE(HasString(balloon));
}

TEST_F(BalloonTest, HandsHoldBalloonsByTheEndOfTheString) {
  auto* balloon = Balloon("Floor/BalloonTable/Ring3");
  auto* child = Make<Animal>("characters/HumanChild01");
  // Puts the child at a fixed spot without asking whether the floor would take her, so the hand's
  // position can be used for the drops.
  At<ActionAreaAttach>("Floor")->ForceTriggerAction(child, Vec2{34, 37});
  auto* hand = child->Component::Owner().GetAllBelow<ActionAreaAnimalHandSlot>().front();
  // The two drops differ in height alone: 7 units above the hand is too far, 1.5 units is near
  // enough.
  Drop(balloon, hand->AreaCollider()->WorldBounds().Center().XY() + Vec2{0, 7});
  EXPECT_FALSE(balloon->HoldingArea()->IsAnimalHand()) << "a hand far below the balloon doesn't take it";
  Drop(balloon, hand->AreaCollider()->WorldBounds().Center().XY() + Vec2{0, 1.5f});
  ASSERT_EQ(balloon->HoldingArea(), hand);
  balloon->Component::Owner().SetLocalScale({1, 1, 1});  // every drag leaves the balloon at this size
  stage.Run(0.3f);
  // The string's end is 4 units below the balloon's middle in local units, so it moves when the
  // size changes: at half the size it would be 2 units below. The hand therefore has to place the
  // balloon by its present size.
  const auto stringEnd = [&] { return balloon->Component::Owner().Find("Balloon")->ToWorld({0, -4, 0}); };
  EXPECT_LT(Distance(stringEnd(), balloon->Component::Owner().Parent()->Position()), 0.15f) << "the string ends at the hand, where the balloon is smaller";
  // Moves the child without touching the balloon, to check that the string's end follows the hand.
  child->Component::Owner().SetPosition({30, 38, 0});
  stage.Run(0.3f);
  EXPECT_LT(Distance(stringEnd(), balloon->Component::Owner().Parent()->Position()), 0.15f);

  Wrap(balloon);
  stage.Run(1);
  balloon->OnItemTap();
  stage.Run(1);
  // Measures to the hand's own holder and not to the balloon's parent. Otherwise the check could
  // also pass with the balloon held somewhere else.
  EXPECT_LT(Distance(stringEnd(), hand->ItemHolder()->Position()), 0.3f) << "she holds the unwrapped balloon by its string again";
}

// The string goes as soon as the balloon is in the hat, but its new shape needs time. Taken out
// before any time has passed, it gets its string back and stays as it was.
TEST_F(BalloonTest, TheMagicHatMakesLastingBalloonAnimals) {
  auto* balloon = Balloon("Floor/BalloonTable/Ring3");
  auto* hat = At<ActionAreaAttach>("Floor/MagicHat/Inside");
  ASSERT_TRUE(hat->TriggerAction(balloon, false));
  EXPECT_FALSE(HasString(balloon));
  hat->InterruptAction(balloon);
  stage.Run(0.2f);
  EXPECT_TRUE(HasString(balloon)) << "a balloon that is taken out immediately doesn't change";
  ASSERT_TRUE(hat->TriggerAction(balloon, false));
  stage.Run(0.12f);
  EXPECT_EQ(balloon->CurrentBalloonLevel(), BalloonLevelEnum::Special);
  // After 0.12 seconds the balloon already has its new shape but is still below its resting
  // height, which it reaches within the next 0.2 seconds.
  EXPECT_LT(balloon->Component::Owner().LocalPosition().y, 0);
  stage.Run(0.2f);
  EXPECT_EQ(balloon->Component::Owner().LocalPosition().y, 0);

  // Leaving and returning saves and loads the place. The balloon must be looked up again, and must
  // still be in the hat with its colour and shape.
  Go(Cinema);
  Go(ShoppingCentre);
  balloon = Balloon("Floor/MagicHat/Inside");
  EXPECT_EQ(balloon->CurrentBalloonType(), BalloonTypeEnum::Red);
  EXPECT_EQ(balloon->CurrentBalloonLevel(), BalloonLevelEnum::Special);
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(BalloonTest, ANewBalloonReplacesTheOneOnThePump) {
  auto* nozzle = At<Floor4PumpBalloonArea>("Floor/Pump/Nozzle");
  auto* waiting = Balloon("Floor/Pump/Nozzle");
  auto* own = Balloon("Floor/BalloonCart/Shelf");
  stage.Run(0.3f);
  Drop(own, nozzle->Position().XY());
  stage.Run(1);
  // Compares the whole list, so the test also fails if both balloons share the nozzle.
  EXPECT_EQ(nozzle->PossessedObjects(), std::vector<SaveableObject*>{own});
  // The replaced balloon must land in some area and get back its full size, which the pump had
  // reduced.
  ASSERT_TRUE(waiting->HoldingArea());
  EXPECT_EQ(waiting->Component::Owner().LocalScale(), Vec3(1, 1, 1));
  // Two presses are enough to make the balloon count as being pumped. A drop at the same spot,
  // which replaced the waiting balloon before, must now fail.
  Pump(2);
  Drop(waiting, nozzle->Position().XY());
  EXPECT_TRUE(nozzle->Holds(own)) << "a balloon that is being pumped isn't replaced";
  EXPECT_FALSE(nozzle->Holds(waiting));
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(BalloonTest, EachTapOnTheMagicHatBringsTheNextThing) {
  auto* hat = At<ActionAreaAttach>("Floor/MagicHat/Inside");
  // Returns a copy of the hat's contents half a second after the tap. It captures the hat's
  // pointer by reference, so it uses the new hat once the pointer is set again after the trip.
  const auto tap = [&] {
    At<TapAnswer>("Floor/MagicHat")->Answer();
    stage.Run(0.5f);
    return hat->PossessedObjects();
  };
  // Counted before the first tap, which moves the sponge out of the hat and a thing from the stock
  // into it.
  const size_t stock = At<ActionAreaAttach>("Floor/MagicHat/Stock")->PossessedObjects().size();
  auto* sponge = Make<ItemDraggable>("GameItems/Ostrel/House1/WashingSponge");
  Drop(sponge, hat->Position().XY());
  ASSERT_TRUE(hat->Holds(sponge));
  const auto first = tap();
  ASSERT_EQ(first.size(), 1u);
  EXPECT_FALSE(hat->Holds(sponge) || sponge->Component::Owner().IsActive());

  Go(Cinema);  // the sponge in the hat must survive a save
  Go(ShoppingCentre);
  hat = At<ActionAreaAttach>("Floor/MagicHat/Inside");
  // The sponge waits behind the rest of the stock. With a stock of A, B and C, the first tap
  // brought A; three more bring B, C and then the sponge.
  for (size_t i = 0; i < stock; ++i) ASSERT_EQ(tap().size(), 1u);
  auto* back = dynamic_cast<ItemDraggable*>(hat->PossessedObjects().front());
  EXPECT_EQ(back->Component::Owner().Name(), "WashingSponge");
  EXPECT_TRUE(back->Component::Owner().IsActive());

  auto* child = Make<Animal>("characters/HumanChild01");
  Drop(child, hat->Position().XY());
  ASSERT_TRUE(hat->Holds(child)) << "the thing in the hat makes way for the child";
  EXPECT_EQ(tap(), std::vector<SaveableObject*>{child}) << "a tap doesn't replace a friend in the hat";
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(BalloonTest, BalloonsStayInTheAirWithoutASkyArea) {
  auto* balloon = Balloon("Floor/BalloonTable/Ring3");
  balloon->HoldingArea()->InterruptAction(balloon);
  // With the sky area off, a drop at this spot, which the sky takes in the test of big balloons,
  // has to be caught by the air area at the place's root.
  At<ActionArea>("Floor/Sky/Air")->ToggleArea(ObjectState::InActive, false);
  Drop(balloon, {40, 38});
  // The id survives the trip, while the pointer belongs to the place before it was left.
  const std::string id = balloon->UniqueDataID();
  // The first round checks the balloon right after the drop, the second after a save and a load.
  for (int visit = 0; visit < 2; ++visit) {
    auto* air = Scenes::FindObject("/ShoppingQuorra/Air")->Get<ActionAreaAttach>();
    auto* same = air->GetPossessedObjectWithID(id);
    ASSERT_TRUE(same) << visit;
    EXPECT_NEAR(same->Position().x, 40, 0.5f);
    EXPECT_NEAR(same->Position().y, 38, 1);
    Go(Cinema);
    Go(ShoppingCentre);
  }
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(BalloonTest, DroppedBalloonsHangInView) {
  // The last number is how far the balloon may move aside. At the button it may give way by 2.5
  // units; in the other two cases it must stay within 0.1 of where it was let go.
  struct { const char* edition; int place; Vec2 letGo; float aside; } cases[] = {
      {"Quorra", Cinema, {-1, 9.6f}, 2.5f},  // at the button that leaves the place
      {"Belvane", SwimmingPool, {38, 6.7f}, 0.1f},  // the balloon's string hangs into the pool
      {"Belvane", Beach, {43.4f, 7.5f}, 0.1f},  // the string hangs in front of the watchtower's ladder
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    TestFinger::LookAt(c.letGo);
    auto* balloon = Make<QuorraFloor4BalloonItem>("GameItems/Quorra/ShoppingQuorra/Balloon");
    // Made big because a small balloon has no string and wouldn't float.
    balloon->ChangeBalloonLevel(BalloonLevelEnum::Big, true);
    Drop(balloon, c.letGo);
    const Bounds ball = balloon->Component::Owner().Find("Balloon")->Get<PictureRenderer>()->WorldBounds();
    // The top of the ball may stick out of the view by no more than 0.2 units.
    EXPECT_LT(ball.max.y, PlaceEdges::View().max.y + 0.2f) << c.edition;
    EXPECT_NEAR(balloon->Position().x, c.letGo.x, c.aside) << c.edition;
    EXPECT_NEAR(balloon->Position().y, c.letGo.y, 1.5f) << c.edition;
  }
}

/// The friend leans, but the balloon in his hand stands upright. A finger must find the balloon where it is drawn.
TEST_F(BalloonTest, AFingerCanTakeABalloonFromALeaningFriend) {
  Restart("Ostrel");
  Go(House1);
  auto* child = Thing("/House1/Downstairs/Sofa/SeatLeft/Animal")->AsAnimal();
  TestFinger::LookAt(child->Position().XY());
  auto* balloon = Make<QuorraFloor4BalloonItem>("GameItems/Quorra/ShoppingQuorra/Balloon");
  balloon->ChangeBalloonLevel(BalloonLevelEnum::Big, true);
  ASSERT_TRUE(child->RightHandArea()->ForceTriggerAction(balloon));
  child->Component::Owner().SetAngle(40);  // leans as on a swing
  stage.Run(1);
  // Takes the spot from the drawn picture and not from the friend's pose, so the test fails if
  // touches are tested against a leaning ball.
  const Bounds ball = balloon->Component::Owner().Find("Balloon")->Get<PictureRenderer>()->WorldBounds();
  EXPECT_EQ(PlaceInspector::ThingAt(ball.Center().XY()), balloon);
}

TEST_F(BalloonTest, ABalloonPumpedBigStaysBigInASave) {
  // These numbers lie on both sides of the limit at which a balloon becomes big. The first round
  // uses the balloon that is on the nozzle from the start.
  for (const int presses : {10, 11}) {
    Pump(presses);
    Go(Cinema);
    Go(ShoppingCentre);
    auto* nozzle = At<Floor4PumpBalloonArea>("Floor/Pump/Nozzle");
    auto* balloon = Balloon("Floor/Pump/Nozzle");
    EXPECT_FALSE(HasString(balloon));
    // On the pump the size alone tells a big balloon, as its string appears when it is taken off.
    EXPECT_EQ(balloon->Component::Owner().LocalScale().x > 1, presses > 10);
    // The loaded balloon can still be pumped: this is its 12th press, well below the 17 that pop
    // it.
    if (presses > 10) Pump(1);
    nozzle->InterruptAction(balloon);
    EXPECT_EQ(balloon->CurrentBalloonLevel(), presses > 10 ? BalloonLevelEnum::Big : BalloonLevelEnum::Small);
    // Puts the small balloon back on the nozzle for the second round.
    Drop(balloon, nozzle->Position().XY());
  }
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
