/*
 * Applies a hair spray or a cutter to the one it is held to. Treat looks for a friend's hair and
 * hands the tool to it, and StyleHair makes the actual change on a head. The spray turns to a
 * pet's fur if there is no such hair, whereas the cutter then does nothing. The spray's colour
 * goes into its save record and is read back from there.
 */
#include "game/core/items/kinds/HairTools.h"

#include "common/drag/QXDrag2D.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

/// Returns the fur colour that a hair spray gives to a pet. `None` is the pet's own colour.
PetColor FurColor(AnimalHairColorType hair) {
  switch (hair) {
    case AnimalHairColorType::Red: return PetColor::Red;
    case AnimalHairColorType::Blue: return PetColor::Blue;
    case AnimalHairColorType::Green: return PetColor::Green;
    // Yellow has no case of its own and shares the next one, so a yellow and an orange spray both
    // dye a pet orange.
    case AnimalHairColorType::Yellow:
    case AnimalHairColorType::Orange: return PetColor::Orange;
    case AnimalHairColorType::Purple: return PetColor::Purple;
    default: return PetColor::None;
  }
}

}  // namespace

void ItemHairColorChanger::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("color", color);
}

void ItemHairColorChanger::StyleHair(AnimalVisual& head) {
  head.SetHairColor(color, false);
  if (Drag() && Drag()->IsLettingGo()) head.GoOnColoringHair();  // a quick child lets go before the hair has changed its colour
}

void ItemHairCutter::StyleHair(AnimalVisual& head) { head.SetHairType(AnimalHairType::Bald); }

void ItemHairColorChanger::Treat(ItemDraggable& who) {
  // A pet is tried only if HairOf finds nothing, so one call never treats both.
  if (auto* hair = HairOf(who)) hair->OnItemHovering(this);
  else if (auto* pet = ThingAs<ItemPet>(&who)) pet->Dye(FurColor(color));
}

void ItemHairCutter::Treat(ItemDraggable& who) {
  if (auto* hair = HairOf(who)) hair->OnItemHovering(this);
}

void ItemHairColorChanger::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<HairSpraySaveData>("a hair spray", *this, data);
  ItemDraggable::ApplySaveData(data);
  color = record->sprayColor;
}

std::shared_ptr<SaveData> ItemHairColorChanger::GetSaveData() {
  // Adds the colour to the record of the base class, so one record holds both parts.
  auto record = Extend<HairSpraySaveData>(ItemDraggable::GetSaveData());
  record->sprayColor = color;
  return record;
}

}  // namespace QX::Vesk::Core
