/*
 * Converts a record by writing it as JSON and reading that into a new record taken from the item.
 * A map of record classes spares taking one when the given record already fits.
 */
#include "game/core/items/FittingRecord.h"

#include <map>

#include "engine/data/Json.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {
std::map<const ClassInfo*, const ClassInfo*> recordClasses;  // maps an item's class to the class of its records
}  // namespace

std::shared_ptr<SaveData> FittingRecord(ItemDraggable& item, const std::shared_ptr<SaveData>& record) {
  if (item.AsAnimal() || !std::dynamic_pointer_cast<ItemSaveData>(record)) return record;
  auto& kind = recordClasses[&item.GetClass()];
  std::shared_ptr<SaveData> own;
  // Runs only for the first item of a class. `own` keeps the record made here, so a conversion
  // below doesn't take a second one.
  if (!kind) kind = &(own = item.GetSaveData())->GetClass();
  if (record->GetClass().IsKindOf(*kind)) return record;
  if (!own) own = item.GetSaveData();
  SaveReader(*Json::Parse(SaveWriter().Write(*record))).ReadInto(*own);
  return own;
}

void ForgetRecordClasses() { recordClasses.clear(); }

}  // namespace QX::Vesk::Core
