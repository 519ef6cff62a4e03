/*
 * Checks the things that pets use or are treated with in the pet store: beds, brushes, dryers, the
 * wool ball, the hamster wheel, the carrier, the rope and more. The tests put a pet or tool into
 * an area or drop it near one, let time run, and then look at object states, sounds and
 * animations. An object's state tells whether it can be used at that moment, so many checks ask
 * for Active or InActive after something is opened, shut or ridden. Several tests go to the toy
 * store and back, which saves and reloads the place, and then look their objects up again.
 */
#include "PetGoodsTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/PetAccessoryAreas.h"
#include "game/content/Quorra/PetStore/HamsterWheel.h"
#include "game/content/Quorra/PetStore/ItemPetStoreTools.h"
#include "game/content/Quorra/PetStore/ItemPetWoolBall.h"
#include "game/content/Quorra/PetStore/PetCarrier.h"
#include "game/content/Quorra/PetStore/PetShopFurniture.h"
#include "game/content/Quorra/PetStore/PetShopSmallDoorAnimation.h"
#include "game/core/pets/ItemPetFood.h"
#include "game/core/pets/ItemPetFoodBowl.h"
#include "game/core/pets/PetVisual.h"
#include "game/content/Quorra/PetStore/QuorraPetStoreBubbleBlower.h"
#include "game/content/Quorra/PetStore/QuorraPetStoreHairDryer.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemHat.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

struct PetCareTest : PetGoodsTest {
  static ItemPet* PetIn(ActionAreaAttach* area) { return FirstHeld<ItemPet>(area); }
  // Both directions use the same take-away box, so a test can hide a thing and bring it back with
  // one flag.
  static void Wrap(ItemDraggable* thing, bool on) {
    if (on) thing->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    else thing->EffectManager()->UnWrapItem(false);
  }
};

TEST_F(PetCareTest, ThePlayScriptRunsWithoutFaults) {
  Play("petcare");
  Go(ToyStore);
  Go(PetStore);
  // The script leaves one pet on the rope and one on the wool ball. Both must still be there after
  // the place has been left and opened again.
  EXPECT_TRUE(PetIn(Area("/Rope/Rope/Hold")));
  EXPECT_TRUE(PetIn(Find<ActionAreaAttach>("/PetStore/Floor/WoolBall/Rolls/Rider")));
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(PetCareTest, PetsFallAsleepOnCushionsWithoutEating) {
  // Empties this hole first, since the pet is to sleep in it as the last of the three cushions.
  Drop(FirstHeld(Area("/Burrows/Hole4")), {7, 0.5f});
  auto* pet = NewPet({27, 0.6f});
  for (const char* cushion : {"/CatHouse/High", "/Tree/Hollow", "/Burrows/Hole4"}) {
    pet->HoldingArea()->InterruptAction(pet);
    ASSERT_TRUE(Area(cushion)->TriggerAction(pet, false)) << cushion;
    stage.Run(2);
    EXPECT_TRUE(pet->PetVisual()->IsSleeping()) << cushion;
  }
  auto* bowl = New<ItemPetFoodBowl>("PetFoodBowlRed", {32, 0.5f});
  Drop(New<ItemPetFood>("PetFood", {30, 0.5f}), {32, 0.9f});
  ASSERT_TRUE(bowl->HasFood());
  bowl->HoldingArea()->InterruptAction(bowl);
  // The full bowl joins the pet in the hole where it still sleeps. With the food this close, only
  // its sleep keeps it from eating.
  ASSERT_TRUE(Area("/Burrows/Hole4")->TriggerAction(bowl, false));
  stage.Run(2);
  EXPECT_TRUE(bowl->HasFood() && pet->PetVisual()->IsSleeping());
}

TEST_F(PetCareTest, PlastersStickToAPetsBodyNotItsFace) {
  auto* pet = NewPet({27, 0.6f});
  auto* plaster = Make("GameItems/Lurra/FirstAidCenter/BandagePatch");
  // The head is looked up at each check, because it moves when the pet lies down or wakes.
  const auto face = [&] { return pet->Component::Owner().Find("Head")->Position(); };
  for (const bool sleeps : {false, true}) {
    pet->ToggleSleep(sleeps, false);
    // The second round takes the plaster off the pet and drops it on the sleeping body, where the
    // head is in another place.
    Drop(plaster, pet->Position().XY() + Vec2{0, 0.5f});
    ASSERT_EQ(plaster->Parent(), pet) << sleeps;
    EXPECT_GT(Distance(plaster->Position().XY(), face().XY()), 0.45f) << sleeps;
  }
  pet->ToggleSleep(false, false);
  EXPECT_LT(plaster->Position().x, pet->Position().x + 0.2f) << "the plaster follows the pet's body when it wakes";
}

TEST_F(PetCareTest, EachStrokeOfABrushMakesAPetHappyOnce) {
  auto* pet = NewPet({27, 0.6f});
  auto* brush = New<ItemPetStoreTools>("PetBrush", {22.2f, 0.6f});
  const Vec2 there = pet->Position().XY();
  stage.RunScript("look world:25,5\nwait 0.5");
  stage.Press(stage.ScreenPoint(brush->Position() + Vec3{0, 0.4f, 0}));
  // Moves the finger and reports whether the pet looks happy afterwards. The press above is never
  // released, so all the calls belong to one long drag.
  const auto hold = [&](Vec2 at, float seconds) {
    stage.MoveTo(stage.ScreenPoint(Vec3(at + Vec2{0, 0.5f})));
    stage.Run(seconds);
    return pet->PetVisual()->GetPetFaceType() == ItemPetFaceType::Happy;
  };
  EXPECT_TRUE(hold(there, 0.3f));
  EXPECT_TRUE(Heard("Item_PetBrush"));
  // The brush has now been over the pet for 1.5 seconds. The happy face has passed and doesn't
  // come back until the brush leaves and returns.
  EXPECT_FALSE(hold(there, 1.2f));
  EXPECT_TRUE(brush->IsDraggingOverPet);
  hold({24, 4.5f}, 0.8f);
  EXPECT_FALSE(brush->IsDraggingOverPet || Heard("Item_PetBrush"));
  EXPECT_TRUE(hold(there, 0.3f));
  // Waits away from the pet until the last happy face is over. Otherwise it would still show when
  // the wrapped pet is checked.
  hold({24, 4.5f}, 1.5f);
  Wrap(pet, true);
  EXPECT_FALSE(hold(there, 0.3f) || brush->IsDraggingOverPet);
}

TEST_F(PetCareTest, HairDryersStopWhileTheirHolderSleeps) {
  auto* dryer = New<QuorraPetStoreHairDryer>("PetHairDryer", {27, 0.6f});
  // The drag handlers are called directly with no pointer event, so this part needs no finger on
  // the stage.
  dryer->OnDragStart(nullptr);
  EXPECT_TRUE(dryer->IsOn() && Heard("Item_HairDryer"));
  stage.Run(0.5f);
  dryer->OnDragEnd(nullptr);
  EXPECT_FALSE(dryer->IsOn());

  auto* who = Make<Animal>("characters/Human02");
  Drop(who, {22.2f, 0.6f});
  auto* hand = who->RightHandArea();
  dryer->OnDragStart(nullptr);
  ASSERT_TRUE(hand->TriggerAction(dryer, true));
  dryer->StopPlaying();  // has no effect on a dryer in a friend's hand
  EXPECT_TRUE(dryer->IsOn());
  who->OnAnimalSleep();
  EXPECT_FALSE(dryer->IsOn());
  who->OnAnimalWeekUp();
  EXPECT_TRUE(dryer->IsOn());
  // Unwrapping starts the dryer again because the hand still holds it.
  Wrap(dryer, true);
  EXPECT_FALSE(dryer->IsOn());
  Wrap(dryer, false);
  EXPECT_TRUE(dryer->IsOn());
  who->OnAttachToDock();
  EXPECT_FALSE(dryer->IsOn()) << "the dryer stops when its holder goes into the dock";
  // The friend leaves the dock with the dryer still in hand. The steps after this show that losing
  // the dryer stops it, and that waking up with an empty hand doesn't start it.
  who->OnDettachFromDock();
  hand->InterruptAction(dryer);
  EXPECT_FALSE(dryer->IsOn());
  who->OnAnimalWeekUp();
  EXPECT_FALSE(dryer->IsOn());

  ASSERT_TRUE(hand->TriggerAction(dryer, true));
  std::string failure;
  ASSERT_TRUE(stage.RunScript("wait 1\nlook world:26,5\npress " + dryer->Path() + "\nmove world:24,3 in 0.3", &failure)) << failure;
  EXPECT_TRUE(dryer->IsOn() && !hand->Holds(dryer)) << "a finger takes the dryer out of the hand";
}

TEST_F(PetCareTest, DragsAndTapsStartTheBubbleBlower) {
  auto* blower = New<QuorraPetStoreBubbleBlower>("BubbleBlower", {27, 0.6f});
  // Reports whether the blower worked during the drag, before the finger lifts. A drag of one
  // second blows while it lasts and stops at its end. One of 0.1 seconds counts as a tap: nothing
  // blows during it, and the blower starts afterwards.
  const auto drag = [&](float seconds) {
    blower->OnDragStart(nullptr);
    stage.Run(seconds);
    blower->OnDragging(nullptr);
    const bool blew = blower->IsPlayingEffect();
    blower->OnDragEnd(nullptr);
    return blew;
  };
  EXPECT_TRUE(drag(1));
  EXPECT_FALSE(blower->IsPlayingEffect());
  EXPECT_FALSE(drag(0.1f));
  EXPECT_TRUE(blower->IsPlayingEffect() && Heard("Item_BubbleBlower"));
  // Another tap on the running blower, followed by a second's wait, must leave it still and
  // silent.
  drag(0.1f);
  stage.Run(1);
  EXPECT_FALSE(blower->IsPlayingEffect() || Heard("Item_BubbleBlower"));
  drag(0.1f);
  Wrap(blower, true);
  EXPECT_FALSE(blower->IsPlayingEffect());
}

TEST_F(PetCareTest, ThermometersRiseOnlyInAPetsMouth) {
  auto* pet = NewPet({27, 0.6f});
  auto* tool = Thing("PetToyThermometer");
  auto* frames = tool->Get<OstrelSVGAnimator>();
  EXPECT_FALSE(frames->IsPlaying());
  // A failed ASSERT in a lambda leaves the lambda, not the test, so the checks after a call still
  // run.
  const auto putIntoMouth = [&] {
    tool->HoldingArea()->InterruptAction(tool);
    ASSERT_TRUE(pet->Component::Owner().GetBelow<ActionAreaPetMouth>()->TriggerAction(tool, true));
  };
  // Listens for up to 10 x 0.5 = 5 seconds, and looks before each step so that a chime already
  // playing is noticed too.
  const auto chimes = [&] {
    for (int i = 0; i < 10; ++i, stage.Run(0.5f))
      if (PlaceSounds::Player()->IsSoundPlaying("StarChime")) return true;
    return false;
  };
  putIntoMouth();
  stage.Run(1);
  EXPECT_TRUE(frames->IsPlaying());
  Drop(tool, {22.2f, 0.6f});
  EXPECT_FALSE(frames->IsPlaying());

  putIntoMouth();
  EXPECT_TRUE(chimes());
  // The thermometer is still in the mouth when the place opens again, so a pet that smiled anew
  // would chime within these five seconds.
  Go(ToyStore);
  Go(PetStore);
  EXPECT_FALSE(chimes()) << "the pet has smiled at the last visit";
}

TEST_F(PetCareTest, PetsRideWoolBallsOnlyOnTheFloor) {
  auto* ball = New<ItemPetWoolBall>("WoolBall", {27, 0.6f});
  auto* rider = Inside(ball);
  auto* pet = NewPet({22.2f, 0.6f});
  // This spot is above some furniture. The ball is held there by an area other than the floor, and
  // its place for a rider must be shut.
  Drop(ball, {8, 3.5f});
  ASSERT_NE(ball->HoldingArea(), Area(""));
  EXPECT_NE(rider->CurrentState(), ObjectState::Active);
  Drop(ball, {27, 0.6f});
  Drop(pet, {27, 2});
  ASSERT_TRUE(rider->Holds(pet));
  EXPECT_FALSE(pet->EffectManager()->CanWrap());
  auto* rolls = ball->Owner().Find("Rolls");
  float far = 0;
  // Follows the rolling for 100 x 0.05 = 5 seconds. The ball may go 1 to either side, with a
  // little room for rounding, and must get farther than 0.2 so that a ball standing still fails.
  for (int i = 0; i < 100; ++i) {
    stage.Run(0.05f);
    const float x = rolls->LocalPosition().x;
    far = std::max(far, std::abs(x));
    EXPECT_LE(std::abs(x), 1.001f);
  }
  EXPECT_GT(far, 0.2f);
  // While a pet rides, the pet can be picked up but the ball can't.
  EXPECT_EQ(ball->CurrentState(), ObjectState::InActive);
  EXPECT_EQ(pet->CurrentState(), ObjectState::Active);
  Drop(pet, {22.2f, 0.6f});
  // The ball rolls back to its middle at once when the rider leaves, so its picture and its
  // position agree again.
  EXPECT_EQ(rolls->LocalPosition().x, 0);
  EXPECT_EQ(ball->CurrentState(), ObjectState::Active);
  EXPECT_TRUE(pet->EffectManager()->CanWrap());

  // Saves may contain a pet on a ball that isn't on the floor. The pet must be able to leave.
  Drop(pet, {27, 2});
  ASSERT_TRUE(rider->Holds(pet));
  Drop(ball, {8, 3.5f});
  EXPECT_EQ(pet->CurrentState(), ObjectState::Active);
  Drop(pet, {22.2f, 0.6f});
  EXPECT_EQ(ball->CurrentState(), ObjectState::Active);
  EXPECT_NE(rider->CurrentState(), ObjectState::Active);
}

TEST_F(PetCareTest, TheWheelSlowsDownWhenTheHamsterLeaves) {
  auto* wheel = Find<HamsterWheel>("/PetStore/Floor/HamsterWheel/Run");
  auto* animator = Find<engine::Animator>("/PetStore/Floor/HamsterWheel");
  auto* hamster = PetIn(wheel);
  ASSERT_TRUE(hamster);
  stage.Run(0.5f);
  // A speed of 0.2 is the full speed, which the wheel must also reach again later.
  EXPECT_NEAR(wheel->Speed(), 0.2f, 0.001f);
  wheel->InterruptAction(hamster);
  stage.Run(0.6f);
  EXPECT_LT(wheel->Speed(), 0.19f);
  // The hamster returns before the wheel has stopped, so the wheel must speed up from what is left
  // instead of running down.
  ASSERT_TRUE(wheel->TriggerAction(hamster, false));
  stage.Run(2.5f);
  EXPECT_NEAR(wheel->Speed(), 0.2f, 0.001f);
  EXPECT_EQ(animator->State(), "Runs");
  wheel->InterruptAction(hamster);
  hamster->TryToAttach({}, Vec2{22.2f, 0.6f});
  // The speed is zero within 1.9 seconds, but the animation still runs its state then. It changes
  // to rest by 2.2 seconds, so a test must not take one for the other.
  stage.Run(1.9f);
  EXPECT_EQ(wheel->Speed(), 0);
  EXPECT_EQ(animator->State(), "Runs");
  stage.Run(0.3f);
  EXPECT_EQ(animator->State(), "Rests");
}

TEST_F(PetCareTest, ACarrierLetsAPetInAndKeepsIt) {
  auto* carrier = Find<ItemPetCarrier>("PetCarrier");
  auto* door = carrier->Component::Owner().GetBelow<PetShopSmallDoorAnimation>();
  auto* inside = Inside(carrier);
  auto* pet = NewPet({22.2f, 0.6f});
  // Frees the pet from its parent and from the floor, as a drag would, before the carrier takes
  // it.
  pet->LeaveParent();
  Area("")->InterruptAction(pet);
  ASSERT_TRUE(inside->TriggerAction(pet, true));
  EXPECT_TRUE(door->IsOpen() && Heard("PetCarrier_Door_Open"));
  carrier->OnItemTap();
  EXPECT_TRUE(door->IsOpen()) << "a tap has no effect while the door moves";
  stage.Run(0.5f);
  EXPECT_TRUE(!door->IsOpen() && Heard("PetCarrier_Door_Close"));
  stage.Run(2);
  // Behind the closed door, the pet must not be taken out by a finger.
  EXPECT_EQ(pet->CurrentState(), ObjectState::InActive);

  Go(ToyStore);
  Go(PetStore);
  // The place has been reloaded, so the carrier, its area and the pet are all looked up again.
  carrier = Find<ItemPetCarrier>("PetCarrier");
  inside = Inside(carrier);
  pet = PetIn(inside);
  ASSERT_TRUE(pet);
  EXPECT_EQ(pet->CurrentState(), ObjectState::InActive);
  carrier->OnItemTap();
  stage.Run(0.5f);
  EXPECT_EQ(pet->CurrentState(), ObjectState::Active);
  Drop(pet, {22.2f, 0.6f});
  // With the door open and the pet gone, the carrier must be ready for the next one.
  EXPECT_EQ(inside->CurrentState(), ObjectState::Active);
}

TEST_F(PetCareTest, APetsHatIsHiddenInTheCarrier) {
  auto* pet = NewPet({22.2f, 0.6f});
  ASSERT_TRUE(pet->HatArea()->TriggerAction(Make<ItemHat>("hats/PartyHat"), false));
  Drop(pet, Find<ItemPetCarrier>("PetCarrier")->Position().XY() + Vec2{0, 0.9f});
  // Finds the carrier, the pet and the hat afresh, so it works before and after the reload. It
  // also updates the outer pet, which the later steps use.
  const auto look = [&] {
    auto* carrier = Find<ItemPetCarrier>("PetCarrier");
    pet = PetIn(Inside(carrier));
    ASSERT_TRUE(pet);
    auto* hat = FirstHeld<ItemHat>(pet->HatArea());
    ASSERT_TRUE(hat);
    EXPECT_FALSE(hat->ItemDraggable::Component::Owner().IsActive());
  };
  look();
  Go(ToyStore);
  Go(PetStore);
  look();
  Find<ItemPetCarrier>("PetCarrier")->OnItemTap();
  stage.Run(0.5f);
  // In the carrier, the pet's hat is hidden. The pet must not take a second one.
  auto* crown = Make<ItemHat>("hats/Crown");
  Drop(crown, pet->Position().XY() + Vec2{0, 0.6f});
  EXPECT_NE(crown->HoldingArea(), pet->HatArea());
  EXPECT_TRUE(crown->ItemDraggable::Component::Owner().IsActive());
  // Out of the carrier, the pet must show its first hat again.
  Drop(pet, {22.2f, 0.6f});
  ASSERT_TRUE(FirstHeld<ItemHat>(pet->HatArea()));
  EXPECT_TRUE(FirstHeld<ItemHat>(pet->HatArea())->ItemDraggable::Component::Owner().IsActive());
}

TEST_F(PetCareTest, ACarrierHasRoomForABowl) {
  auto* carrier = Find<ItemPetCarrier>("PetCarrier");
  // The pet goes in first, so the bowl has to find a second place beside it.
  Drop(NewPet({22.2f, 0.6f}), carrier->Position().XY() + Vec2{0, 0.9f});
  auto* bowl = New<ItemPetFoodBowl>("PetFoodBowlRed", {32, 0.5f});
  Drop(New<ItemPetFood>("PetFood", {30, 0.5f}), {32, 0.9f});
  ASSERT_TRUE(bowl->HasFood());
  Drop(bowl, carrier->Position().XY() + Vec2{0, 0.7f});
  stage.Run(1);
  EXPECT_EQ(bowl->HoldingArea()->Owner(), carrier);
  EXPECT_FALSE(bowl->HasFood()) << "the pet in the carrier has eaten the meal";
  EXPECT_EQ(bowl->CurrentState(), ObjectState::InActive) << "the bowl can't be taken through the closed door";
  // The bowl must be usable right after the tap, as no time runs between the tap and the check.
  carrier->OnItemTap();
  EXPECT_EQ(bowl->CurrentState(), ObjectState::Active);
}

TEST_F(PetCareTest, TheGoldfishStaysWhereItIsPut) {
  auto* fish = Thing("Goldfish");
  EXPECT_EQ(Holder("Goldfish"), "/PetStore/Floor/FishBowl/Top");
  EXPECT_FALSE(fish->CanCook() || fish->CanDestroy());
  // Moves the fish from its bowl to the pond. The reload must bring it back there and not to the
  // bowl where it began.
  Drop(fish, {34, 2});
  Go(ToyStore);
  Go(PetStore);
  EXPECT_EQ(Holder("Goldfish"), "/PetStore/Floor/Pond/Water");
}

TEST_F(PetCareTest, WrappingABedHidesThePetsDreams) {
  auto* bed = New<PetBed>("PetBeds", {27, 0.6f});
  auto* pet = NewPet({22.2f, 0.6f});
  Drop(pet, {27, 1.4f});
  ASSERT_TRUE(Inside(bed)->Holds(pet));
  auto* dreams = pet->PetVisual()->sleepParticle.Get();
  // Wrapping may hide the dreams without stopping them, so both conditions have to hold.
  const auto isDreaming = [&] { return dreams->IsPlaying() && !dreams->Owner().IsHidden(); };
  EXPECT_TRUE(pet->PetVisual()->IsSleeping() && isDreaming());
  Wrap(bed, true);
  EXPECT_FALSE(isDreaming());
  Wrap(bed, false);
  EXPECT_TRUE(isDreaming());
}

TEST_F(PetCareTest, ARopeSwingsOnceAtATimeAndOnlyInView) {
  auto* rope = Find<PetShopActionAreaSwingRope>("/PetStore/Floor/Rope/Rope/Hold");
  auto* rider = Make<Animal>("characters/Human02");
  ASSERT_TRUE(Area("/Rope/Rope/Ring")->TriggerAction(rider, false));
  EXPECT_TRUE(rope->Ready);
  rider->OnItemTap();
  // The tap on the rider starts the swing, and the rope isn't ready for another until it ends
  // about a second later.
  EXPECT_FALSE(rope->Ready);
  stage.Run(1.1f);
  EXPECT_TRUE(rope->Ready);
  // Moves the rope far out of view. It stays ready after the trigger, which shows that no swing
  // has begun.
  Scenes::FindObject("/PetStore/Floor/Rope")->SetPosition({200, 6, 0});
  rope->Trigger();
  EXPECT_TRUE(rope->Ready);
}

}  // namespace
}  // namespace QX::Vesk::Quorra
