/*
 * Checks how pet food is opened, served and eaten, and what becomes of it afterwards. Food is
 * dropped over a bowl, the bowl keeps the meal until a pet that is awake and near enough eats it,
 * and a poop follows some time later. The vet's bag and the litter box with its shovel are tested
 * in the same way, by dropping, tapping and carrying things and then letting time run. The pet
 * store is also left and reopened to see what the save keeps.
 */
#include "PetGoodsTest.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPetFood.h"
#include "game/core/pets/ItemPetFoodBowl.h"
#include "game/content/Quorra/PetStore/ItemPetMedicineBag.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/content/Quorra/PetStore/ItemPetShopShovel.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Quorra {
namespace {

struct PetFoodTest : PetGoodsTest {
  // Counts the poops that lie in some area. One that isn't in any area, such as a poop not in use,
  // is left out.
  static int Poops() {
    int count = 0;
    for (auto* root : Scenes::Active()->Roots())
      for (auto* poop : root->GetAllBelow<ItemPetPoop>()) count += poop->CurrentArea() != nullptr;
    return count;
  }
  /// Taps a thing as a finger does: the thing is lifted and put down again.
  void Tap(ItemDraggable* thing) {
    auto* area = thing->HoldingArea();
    const Vec2 at = thing->Position().XY();
    thing->OnDragStart(nullptr);
    thing->OnDragEnd(nullptr);
    stage.Run(1);
    // A tap must not move the thing away: it returns to its area or lies within 1 of its old
    // place.
    EXPECT_TRUE(thing->HoldingArea() == area || Distance(thing->Position().XY(), at) < 1) << thing->Name();
  }
};

TEST_F(PetFoodTest, ATapOpensFoodOnce) {
  // Indexed by the look of the food: 0 and 1 are tins, 2 and 3 are bags.
  const char* sounds[]{"PetFood_Tin", "PetFood_Tin", "PetFood_Bag", "PetFood_Bag"};
  for (int look = 0; look < 4; ++look) {
    auto* food = New<ItemPetFood>("PetFood", {7, 0.5f});
    food->SetFoodSVGIndex(look);
    food->TogglePetFoodWrap(true);
    const auto shut = food->Get<PictureRenderer>()->picture;
    food->OnItemTap();
    EXPECT_TRUE(Heard(sounds[look])) << look;
    const auto open = food->Get<PictureRenderer>()->picture;
    EXPECT_NE(open, shut);
    // Lets the first opening sound end. Otherwise the check after the second tap would still hear
    // it.
    stage.Run(2);
    food->OnItemTap();
    EXPECT_FALSE(Heard(sounds[look]) || food->IsPetFoodWrapped());
    EXPECT_EQ(food->Get<PictureRenderer>()->picture, open);
  }
}

TEST_F(PetFoodTest, ABowlShowsItsMealUntilAPetEatsIt) {
  auto* bowl = New<ItemPetFoodBowl>("PetFoodBowlRed", {32, 0.5f});
  auto* food = New<ItemPetFood>("PetFood", {30, 0.5f});
  auto* meal = bowl->Owner().Find("Meal");
  // The meal can vanish by being switched off when it is eaten, or by being hidden with a wrapped
  // bowl, so both are checked.
  const auto showsMeal = [&] { return meal->IsActive() && !meal->IsHidden(); };
  bowl->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Run(1);
  Drop(food, {32, 0.9f});
  EXPECT_FALSE(bowl->HasFood()) << "a wrapped bowl takes no food";
  bowl->EffectManager()->UnWrapItem(false);
  Drop(food, {32, 0.9f});
  EXPECT_TRUE(bowl->HasFood() && showsMeal());
  EXPECT_EQ(food->CurrentState(), ObjectState::InActiveAndHiding);
  bowl->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(showsMeal());
  bowl->EffectManager()->UnWrapItem(false);
  EXPECT_TRUE(showsMeal());
  // Unwrapping shows the meal in the bowl again, but must not bring back the food that was poured
  // out.
  EXPECT_EQ(food->CurrentState(), ObjectState::InActiveAndHiding);

  auto* pet = NewPet({28.5f, 0.7f});  // too far away from the bowl to eat without help
  auto* mouth = pet->Owner().GetBelow<ActionAreaPetMouth>();
  // The pet stands 3.5 from the bowl, so the bowl is put to its mouth by hand.
  ASSERT_TRUE(mouth->TriggerAction(bowl, true)) << bowl->HasFood() << " " << pet->Position().x << " " << bowl->Position().x;
  stage.Run(2);
  EXPECT_FALSE(bowl->HasFood() || showsMeal());
  // After the meal, the bowl goes back to the floor and can be filled again.
  EXPECT_EQ(bowl->HoldingArea(), Area(""));
  EXPECT_EQ(Inside(bowl)->CurrentState(), ObjectState::Active);
  EXPECT_EQ(Poops(), 0);
  // The poop comes between 2 and 3.5 seconds after the bowl was put to the mouth.
  stage.Run(1.5f);
  EXPECT_EQ(Poops(), 1);
}

// The order doesn't matter: the pet or the meal may come last. Pets that sleep or are farther away don't eat.
TEST_F(PetFoodTest, APetEatsFromTheFullBowlBesideIt) {
  auto* bowl = New<ItemPetFoodBowl>("PetFoodBowlRed", {32, 0.5f});
  auto* pet = NewPet({29, 0.7f});
  Drop(New<ItemPetFood>("PetFood", {35, 0.5f}), {32, 0.9f});
  stage.Run(1);
  EXPECT_TRUE(bowl->HasFood()) << "the bowl is out of the pet's reach";
  // At 29 the pet was 3 from the bowl and didn't eat. At 30.8 it is 1.2 away, which is near
  // enough.
  Drop(pet, {30.8f, 0.7f});
  stage.Run(1);
  EXPECT_FALSE(bowl->HasFood());
  Drop(New<ItemPetFood>("PetFood", {35, 0.5f}), {32, 0.9f});
  stage.Run(1);
  EXPECT_FALSE(bowl->HasFood()) << "a pet also eats when the bowl beside it is filled";
  pet->ToggleSleep(true, false);
  Drop(New<ItemPetFood>("PetFood", {35, 0.5f}), {32, 0.9f});
  stage.Run(1);
  EXPECT_TRUE(bowl->HasFood());
}

TEST_F(PetFoodTest, TheVetsBagOpensAtATapAndShutsInAHand) {
  auto* bag = Find<ItemPetMedicineBag>("PetMedicineBag");
  auto* bottle = dynamic_cast<ItemDraggable*>(Inside(bag)->PossessedObjects().front());
  // The bag counts as open when both its content and its inner area can be used. If one of them
  // lags behind, this is false.
  const auto open = [&] { return bottle->CurrentState() == ObjectState::Active && Inside(bag)->CurrentState() == ObjectState::Active; };
  EXPECT_FALSE(open() || Heard("PetMedicineBag_Close"));
  for (int i = 0; i < 2; ++i) {
    Tap(bag);
    EXPECT_TRUE(open()) << i;
    Tap(bag);
    EXPECT_FALSE(open()) << i;
  }
  // Opens the bag once more, so that the hand has something to shut.
  Tap(bag);
  auto* vet = Make<Animal>("characters/Human02");
  ASSERT_TRUE(Area("")->ForceTriggerAction(vet, Vec2{27, 0.6f}));
  auto* hand = vet->Component::Owner().GetAllBelow<ActionAreaAnimalHandSlot>().front();
  ASSERT_TRUE(hand->TriggerAction(bag, true));
  stage.Run(1);
  EXPECT_FALSE(open());
  // Back on the floor the bag opens without a tap. After unwrapping, further down, it stays shut.
  Drop(bag, {27, 0.6f});
  EXPECT_TRUE(open());
  bag->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(open());
  bag->EffectManager()->UnWrapItem(false);
  stage.Run(1);
  EXPECT_FALSE(open());
  Go(ToyStore);
  Go(PetStore);
  bag = Find<ItemPetMedicineBag>("PetMedicineBag");
  // Both things in the bag must survive the reload, and they are hidden since the bag was shut.
  ASSERT_EQ(Inside(bag)->PossessedObjects().size(), 2u);
  EXPECT_EQ(dynamic_cast<ItemDraggable*>(Inside(bag)->PossessedObjects().front())->CurrentState(), ObjectState::InActiveAndHiding);
}

TEST_F(PetFoodTest, PetsPoopInTheLitterBoxAndTheShovelCleansUp) {
  auto* litter = Area("/LitterBox/PoopLinker");
  auto* pet = NewPet({30, 0.6f});
  Drop(pet, {15.9f, 1.5f});
  EXPECT_EQ(pet->HoldingArea(), Area("/LitterBox/Pet"));
  // The pet poops as soon as it is put in the box, without a meal.
  ASSERT_EQ(litter->PossessedObjects().size(), 1u);
  stage.Run(1.5f);
  EXPECT_EQ(Poops(), 1);
  // The poop is still there after 1.5 seconds and has vanished by 4, because the litter box clears
  // itself.
  stage.Run(2.5f);
  EXPECT_EQ(Poops(), 0);
  EXPECT_TRUE(litter->PossessedObjects().empty());

  // Two poops lie on the floor. The shovel takes one at a time, and drops it over the litter box.
  auto* shovel = dynamic_cast<ItemPetShopShovel*>(Area("/LitterBox/Shovel")->PossessedObjects().front());
  auto* blade = Inside(shovel);
  for (float x : {26.6f, 26.8f}) {
    // Places the pet so that its hole, not its middle, is at x. If the hole were 0.5 to the left,
    // the pet would stand at 27.1 for a poop at 26.6.
    Drop(pet, {x - pet->Component::Owner().Find("PoopHole")->LocalPosition().x, 0.6f});
    pet->Poop();
    stage.Run(1);
  }
  Drop(pet, {30, 0.6f});
  ASSERT_EQ(Poops(), 2);
  // Stands in for a finger: it frees the shovel, sets its place and calls the handler that runs
  // during a drag. The wait gives the blade time to take or drop something.
  const auto carry = [&](Vec2 to) {
    shovel->LeaveParent();
    shovel->Owner().SetPosition(to);
    shovel->HandleOnDraggingSpecificActions();
    stage.Run(0.6f);
  };
  Area("/LitterBox/Shovel")->InterruptAction(shovel);
  // The spots are noted before the shovel moves, since a poop on the blade would travel with it
  // and change its position.
  std::vector<Vec2> spots;
  for (auto* root : Scenes::Active()->Roots())
    for (auto* poop : root->GetAllBelow<ItemPetPoop>())
      if (poop->CurrentArea()) spots.push_back(poop->Position().XY() + Vec2{0, 0.1f});
  for (const Vec2 spot : spots) carry(spot);
  // The shovel has been over both poops but carries one, so the second must still lie on the
  // floor.
  EXPECT_EQ(blade->PossessedObjects().size(), 1u);
  carry({15.9f, 1});
  EXPECT_TRUE(blade->PossessedObjects().empty());
  EXPECT_EQ(litter->PossessedObjects().size(), 1u);
  carry({15.9f, 1});
  EXPECT_TRUE(blade->PossessedObjects().empty()) << "the shovel takes nothing out of the litter box";
  Drop(shovel, {16.2f, 1.2f});
  EXPECT_EQ(shovel->HoldingArea(), Area("/LitterBox/Shovel"));
  stage.Run(4.5f);
  // The poop in the litter box has gone by now. The one left is on the floor, where nothing clears
  // it.
  EXPECT_EQ(Poops(), 1);
  Drop(pet, {15.9f, 1.5f});  // in the litter box, the pet must not poop again when the place opens
  Go(ToyStore);
  Go(PetStore);
  EXPECT_EQ(Poops(), 0) << "poops are never saved";
}

}  // namespace
}  // namespace QX::Vesk::Quorra
