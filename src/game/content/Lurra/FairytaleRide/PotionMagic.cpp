/*
 * Turns the colour of a brew into a magic change for whoever drinks it. Both public functions pick
 * the nearest row of one table by hue, so the effect shown and the new hair or fur colour belong
 * together.
 */
#include "game/content/Lurra/FairytaleRide/PotionMagic.h"

#include <algorithm>

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Lurra {
namespace {

// Only the hair colour is compared with the brew. Fur and effect simply come along with the chosen
// row.
struct Magic {
  AnimalHairColorType hair;
  PetColor fur;
  DrinkSpecialEffectType effect;
};

/// Only bright colours, as brown hair wouldn't look like magic.
constexpr Magic Kinds[] = {
  {AnimalHairColorType::Red, PetColor::Red, DrinkSpecialEffectType::Heart},
  {AnimalHairColorType::Orange, PetColor::Orange, DrinkSpecialEffectType::Fireworks},
  {AnimalHairColorType::Yellow, PetColor::Orange, DrinkSpecialEffectType::Fireworks},
  {AnimalHairColorType::Green, PetColor::Green, DrinkSpecialEffectType::Snow},
  {AnimalHairColorType::Blue, PetColor::Blue, DrinkSpecialEffectType::Bubble},
  {AnimalHairColorType::Purple, PetColor::Purple, DrinkSpecialEffectType::Snow},
};

/// Returns the colour's hue at full strength, so that pale pink counts as red.
Vec3 Hue(Color c) {
  // Pale pink (1, 0.7, 0.7) has least 0.7 and range 0.3, which gives (1, 0, 0), the same as full
  // red. The added 0.001 keeps the range above zero for greys, which become (0, 0, 0) instead of
  // dividing by zero.
  const float least = std::min({c.r, c.g, c.b}), range = std::max({c.r, c.g, c.b, least + 0.001f}) - least;
  return Vec3{c.r - least, c.g - least, c.b - least} * (1 / range);
}

// On a tie, the earlier row wins.
const Magic& MagicOf(Color brew) {
  return *std::ranges::min_element(Kinds, {}, [&](const Magic& kind) {
    return (Hue(AnimalPartsManager::GetHairColor(kind.hair)) - Hue(brew)).Length();
  });
}

void ChangeHair(AnimalVisual& head, AnimalHairColorType color) {
  const auto& catalogue = AnimalPartsManager::Instance();
  const auto hairOf = [&](AnimalHairType type) { return catalogue.ResolveHair(head.GetAnimalType(), type); };
  // A new colour wouldn't show on a bald head, so it gets hair first. If the default style is also
  // bald for this kind of animal, HairStyle18 is used.
  if (hairOf(head.GetHairType()) == AnimalHairType::Bald)
    head.SetHairType(hairOf(AnimalHairType::Default) == AnimalHairType::Bald ? AnimalHairType::HairStyle18 : AnimalHairType::Default);
  head.SetHairColor(color, true);
}

}  // namespace

DrinkSpecialEffectType EffectOfBrew(Color brew) { return MagicOf(brew).effect; }

// A thing that is neither a pet nor an animal with a visual keeps its look and can only sparkle.
void ChangeByBrew(ItemDraggable& who, Color brew) {
  const Magic& magic = MagicOf(brew);
  if (auto* pet = ThingAs<ItemPet>(&who)) pet->Dye(magic.fur);
  else if (who.AsAnimal() && who.AsAnimal()->AnimalVisual()) ChangeHair(*who.AsAnimal()->AnimalVisual(), magic.hair);
  if (who.EffectManager()) who.EffectManager()->ShowSparkleEffect();
}

}  // namespace QX::Vesk::Lurra
