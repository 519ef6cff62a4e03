/*
 * Exercises a pet as a thing in the game: what its mouth and clothing areas accept, what wakes it,
 * what it keeps on a journey, and how its poops come and go. The tests call the areas directly and
 * let the stage run, then read the pet, its areas and the pool of items. Most of them share the
 * dog and the floor that SetUp finds. The last test needs neither and compares the names of
 * sounds.
 */
#include "../ShopTest.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetNecklace.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/core/pets/PetAccessoryAreas.h"
#include "game/core/pets/PetSaveData.h"
#include "game/core/pets/PetSounds.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/food/ItemConsumable.h"

namespace QX::Vesk::Quorra {
namespace {

// Each test starts in a restarted game with the store open. SetUp needs a pet of type Dog01 there,
// since it reads its area without a null check. The pointers belong to the open place, so look the
// pet up again after Go, as the travelling test does.
struct PetTest : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(PetStore);
    pet = Pet(ItemPetType::Dog01);
    floor = pet->HoldingArea();
  }
  // Removed poops can stay in the pool as inactive objects and be used again later, so just the
  // active ones count as lying there.
  static std::vector<ItemPetPoop*> Poops() {
    std::vector<ItemPetPoop*> lying;
    for (ItemDraggable* item : ItemDraggablePoolManager::Instance().ItemsInScene())
      if (auto* poop = dynamic_cast<ItemPetPoop*>(item); poop && poop->Component::Owner().IsActive()) lying.push_back(poop);
    return lying;
  }
  /// Returns the pet of this type in the open place, or null.
  static ItemPet* Pet(ItemPetType type) {
    for (ItemDraggable* item : ItemDraggablePoolManager::Instance().ItemsInScene())
      if (auto* found = dynamic_cast<ItemPet*>(item); found && found->PetVisual()->GetPetType() == type) return found;
    return nullptr;
  }
  // The tests rely on the order of a pet's areas: 0 is the mouth and 2 takes the glasses.
  static ActionAreaPetMouth* Mouth(ItemPet* of) { return dynamic_cast<ActionAreaPetMouth*>(of->ownedAreas.at(0).Get()); }
  static ItemPetFaceType Face(ItemPet* of) { return of->PetVisual()->GetPetFaceType(); }

  ItemPet* pet = nullptr;
  ActionAreaAttach* floor = nullptr;
};

TEST_F(PetTest, APetEatsAllFoodOnAPlateAsOneMeal) {
  auto* plate = Make("GameItems/Ostrel/House1/FoodPlate");
  auto* apple = Make<ItemConsumable>("food/Apple");
  auto* banana = Make<ItemConsumable>("food/Banana");
  for (auto* food : {apple, banana}) ASSERT_TRUE(plate->ownedAreas.at(0)->TriggerAction(food, false));
  // The mouth gets the plate, not the food. After 1.3 seconds both foods are hidden and the plate
  // is back on a floor; one second later there is a single poop, not one for each food.
  ASSERT_TRUE(Mouth(pet)->TriggerAction(plate, false));
  stage.Run(1.3f);
  for (auto* food : {apple, banana}) EXPECT_EQ(food->CurrentState(), ObjectState::InActiveAndHiding);
  EXPECT_TRUE(Mouth(pet)->PossessedObjects().empty());
  ASSERT_TRUE(plate->HoldingArea());
  EXPECT_TRUE(plate->HoldingArea()->IsFloorArea());
  EXPECT_TRUE(Poops().empty());
  stage.Run(1);
  ASSERT_EQ(Poops().size(), 1u);
  EXPECT_EQ(Poops()[0]->CurrentArea(), floor);
}

TEST_F(PetTest, SleepingPetsWakeWhenLiftedOrWrapped) {
  auto* apple = Make<ItemConsumable>("food/Apple");
  auto* toy = Make("GameItems/Quorra/PetStore/PetNecklace");
  // Tried while the pet is awake, so the refusal comes from the thing itself. The apple below is
  // refused because of the sleep.
  EXPECT_FALSE(Mouth(pet)->TriggerAction(toy, false)) << "a necklace is neither food nor a toy";
  pet->ToggleSleep(true, false);
  EXPECT_EQ(Face(pet), ItemPetFaceType::Sleeping);
  EXPECT_FALSE(Mouth(pet)->TriggerAction(apple, false));
  const Vec3 head = pet->Position() + Vec3{0, 0.4f};
  stage.Press(stage.ScreenPoint(head));
  // The finger lifts the pet by two units and keeps holding it while the face and the bark are
  // checked.
  stage.MoveTo(stage.ScreenPoint(head + Vec3{0, 2}));
  stage.Run(0.2f);
  EXPECT_EQ(Face(pet), ItemPetFaceType::Happy);
  EXPECT_TRUE(ItemSoundManager::Instance()->IsSoundPlaying("Pet_Dog_Bark"));
  stage.Release();
  stage.Run(1);

  pet->ToggleSleep(true, false);
  // No time passes before the next check, so wrapping must wake the pet within the call.
  pet->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(pet->PetVisual()->IsSleeping());
  pet->LetItemMud();
  EXPECT_FALSE(pet->PetVisual()->HaveMud()) << "wrapped pets don't get muddy";
}

TEST_F(PetTest, TravellingPetsKeepTheirClothesAndMud) {
  auto* hat = Make("hats/Crown");
  auto* glasses = Make("glasses/SunGlasses");
  EXPECT_FALSE(pet->HatArea()->CanItemTriggerArea(glasses, false));
  ASSERT_TRUE(pet->HatArea()->TriggerAction(hat, false));
  ASSERT_TRUE(pet->ownedAreas.at(2)->TriggerAction(glasses, false));
  pet->LetItemMud();
  EXPECT_FALSE(glasses->EffectManager()->CanWrap());
  // Leaves a poop in the store, so that the checks in the other place can tell that it didn't
  // travel along.
  ASSERT_TRUE(Mouth(pet)->TriggerAction(Make<ItemConsumable>("food/Apple"), false));
  stage.Run(2.5f);
  EXPECT_EQ(Poops().size(), 1u);

  auto* friendOfPets = dynamic_cast<Animal*>(Thing("/PetStore/Floor/Animal"));
  // The pet travels in the hand of an animal that is sent through the door.
  ASSERT_TRUE(friendOfPets->LeftHandArea()->TriggerAction(pet, false));
  ASSERT_TRUE(Find<ActionArea>("/PetStore/Floor/FrontDoor/Doorway")->ForceTriggerAction(friendOfPets));
  // On the first visit the pet arrives in the hand and is then dropped three units to the right.
  // On the second it must still be there, but outside a hand. Mud, hat and glasses must survive
  // both times, and each return to the store must find no second Dog01.
  for (int visit = 0; visit < 2; ++visit) {
    Go(ShoppingCentre);
    EXPECT_TRUE(Poops().empty());
    pet = Pet(ItemPetType::Dog01);
    ASSERT_TRUE(pet);
    EXPECT_TRUE(pet->PetVisual()->HaveMud());
    EXPECT_EQ(pet->HatArea()->PossessedObjects().size(), 1u);
    EXPECT_EQ(dynamic_cast<ActionAreaAttach*>(pet->ownedAreas.at(2).Get())->PossessedObjects().size(), 1u);
    EXPECT_EQ(pet->HoldingArea()->IsAnimalHand(), visit == 0);
    if (visit == 0) Drop(pet, pet->Position().XY() + Vec2{3, 0});
    Go(PetStore);
    EXPECT_FALSE(Pet(ItemPetType::Dog01));
  }
}

TEST_F(PetTest, PoopsVanishWhenTappedWipedOrSaved) {
  pet->Poop();
  auto* poop = Poops().at(0);
  poop->OnItemTap();
  // A tapped poop is still there after 0.5 seconds and gone after 1.2.
  stage.Run(0.5f);
  EXPECT_EQ(Poops().size(), 1u);
  stage.Run(0.7f);
  EXPECT_TRUE(Poops().empty());

  pet->Poop();
  poop = Poops().at(0);
  poop->Cleaning(0.5f);
  poop->Cleaning(0.6f);
  // The save has to come while the wiped poop's timer is still running; the second half of the
  // test depends on that.
  stage.Run(1);
  LocalSceneManager::Find()->OnScenePreparingSave();
  EXPECT_TRUE(Poops().empty());
  // A new poop reuses the object of the wiped one, whose timer hasn't ended yet.
  while (Poops().empty() || Poops().back() != poop) pet->Poop();
  // Long enough for the old timer to run out. If it still acted on the object, the new poop would
  // be gone now.
  stage.Run(3);
  EXPECT_TRUE(poop->Component::Owner().IsActive()) << "the old timer doesn't remove the reused poop";
}

TEST_F(PetTest, NoPaleRestOfASweptPoopStays) {
  pet->Poop();
  auto* poop = Poops().at(0);
  // Imitates 0.8 seconds of sweeping by adding up frame times without running the stage.
  // Time::Delta() must be above zero here, or the loop never ends.
  for (float wiped = 0; wiped < 0.8f; wiped += Time::Delta()) poop->OnItemHoveringInOwnedArea(nullptr, pet);
  stage.Run(4);
  EXPECT_TRUE(Poops().empty());
}

TEST_F(PetTest, APetThatBecameABirdPoopsLikeABird) {
  // The pet was loaded as a dog, so the picture must follow its present species and not the first
  // one.
  pet->BecomeA(ItemPetType::Bird02);
  pet->Poop();
  EXPECT_EQ(Poops().at(0)->Component::Owner().Find("Look")->Get<PictureRenderer>()->picture->Name(), "pets/PoopBlob");
}

TEST_F(PetTest, EachKindOfPetHasItsOwnSounds) {
  struct Case { ItemPetType type; const char *call, *brushed; };
  // Among these cases just the cat sounds different when it is brushed.
  for (auto [type, call, brushed] : {Case{ItemPetType::Bird03, "Pet_Bird_Chirp", "Pet_Bird_Chirp"}, {ItemPetType::Cat07, "Pet_Cat_Meow", "Pet_Cat_Pur"},
                                     {ItemPetType::Manatee, "Pet_Sealife_1", "Pet_Sealife_1"}, {ItemPetType::Unicorn, "Voice_Unicorn", "Voice_Unicorn"},
                                     {ItemPetType::Dragon, "Pet_Lizard_Slurp", "Pet_Lizard_Slurp"}}) {
    EXPECT_STREQ(PetCall(type), call);
    EXPECT_STREQ(PetBrushSound(type), brushed);
  }
}

}  // namespace
}  // namespace QX::Vesk::Quorra
