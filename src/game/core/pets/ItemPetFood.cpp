/*
 * Switches pet food between wrapped and unwrapped, which is stored in `foodType` itself, and plays
 * the sound of a tin or bag when a tap opens it.
 */
#include "game/core/pets/ItemPetFood.h"

#include "common/sound/SoundInfo.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"

namespace QX::Vesk::Core {
namespace {

// Number of looks with the same opening sound: `foodSVGIndex` is 0 or 1 for tins, and 2 or 3 for bags.
constexpr int LooksPerSound = 2;

}  // namespace

bool ItemPetFood::IsPetFoodWrapped() const { return foodType == FoodItemTypes::PetFoodWrapped; }

void ItemPetFood::TogglePetFoodWrap(bool wrapped) {
  foodType = wrapped ? FoodItemTypes::PetFoodWrapped : FoodItemTypes::PetFoodUnWrapped;
  UpdateVisual();
}

void ItemPetFood::AnswerTap() {
  // Food that is already open ignores taps, so the effect and sound come once per opening.
  if (!IsPetFoodWrapped()) return;
  if (effectManager) effectManager->PlayWrapEffect();
  TogglePetFoodWrap(false);
  PlayOpeningSound();
}

void ItemPetFood::PlayOpeningSound() {
  const int sound = foodSVGIndex / LooksPerSound;
  auto* sounds = ItemSoundManager::Instance();
  // The negative index needs its own test: -1 / 2 is 0 in C++, which would pick the sound of tins.
  // Index 3 gives 3 / 2 = 1, the sound of bags.
  if (!sounds || foodSVGIndex < 0 || sound > 1 || sound >= static_cast<int>(customSounds.size())) return;
  sounds->PlayCustomItemSound(customSounds[sound]->Name(), &Owner(), true);
}

}  // namespace QX::Vesk::Core
