/*
 * Makes the record for a new dynamic object, with a freshly generated id that tells it from
 * others.
 */
#include "game/core/scenes/SaveableObjectDynamic.h"

#include "game/core/scenes/ids/UniqueIDGenerator.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

std::shared_ptr<SaveData> SaveableObjectDynamic::NewSaveData() {
  auto data = std::make_shared<SaveData>();
  data->UniqueId = UniqueIDGenerator::GenerateUniqueID();
  return data;
}

}  // namespace QX::Vesk::Core
