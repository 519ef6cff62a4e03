/*
 * Describes the fields that special items add to the common item record. The same `Describe`
 * serves for reading and writing, so a field needs just one entry. Each one calls its base class
 * first, as otherwise the inherited fields would be left out.
 */
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {

void AnimalGlassesSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("glassType", glassType);
}

void AnimalHatSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("hatType", hatType);
}

void BookSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("bookType", bookType);
}

void CameraPictureSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  if (!d.Begin("picture")) return;
  // In the file, the picture is a list of numbers, one for each byte.
  if (d.HasValue(!picture.empty()))
    d.List({&picture, [](void* list) { return static_cast<int>(static_cast<std::vector<unsigned char>*>(list)->size()); },
            [](void* list, int count) { static_cast<std::vector<unsigned char>*>(list)->resize(count); },
            [](void* list, int i, Description& byte) {
              // The byte passes through an int in both directions. When writing, the same value is
              // put back. When reading, the cast keeps only the lowest 8 bits, so 255 stays 255,
              // but 256 would become 0.
              auto& at = (*static_cast<std::vector<unsigned char>*>(list))[i];
              int value = at;
              byte.Visit(value);
              at = static_cast<unsigned char>(value);
            }});
  else picture.clear();
  // Closes the field for both branches. The early return above skips this, as no field was opened
  // then.
  d.End();
}

void ConsumeableSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("foodType", foodType)("foodSVGIndex", foodSVGIndex);
}

void DrinkableSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isEmpty", isEmpty)("liquidColor", liquidColor)("DrinkEffectType", DrinkEffectType);
}

void ItemPlantSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("Growth", Growth);
}

void FlowerSaveData::Describe(Description& d) {
  // Calls the plant's version, not ItemSaveData's, so that `Growth` is included. That version then
  // adds the common item fields.
  ItemPlantSaveData::Describe(d);
  d("flowerType", flowerType);
}

void LidSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isOpen", isOpen);
}

void HairSpraySaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("sprayColor", sprayColor);
}

void WearableSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("costumeType", costumeType)("isTakenOff", isTakenOff);
}

}  // namespace QX::Vesk::Core
