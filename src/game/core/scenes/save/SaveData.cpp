/*
 * Sets and describes the fields that all records share.
 */
#include "game/core/scenes/save/SaveData.h"

#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Core {

// A new record has the open place as both places. `LocationId` must be declared first, as the
// default place copies it.
SaveData::SaveData()
    : LocationId(LocationTypeHelper::GetCurrentLocationId()), DefaultLocationId(LocationId) {}

std::string SaveData::NativeGame() const { return ItemTypeHelper::GetGameName(DefaultLocationId); }

void SaveData::Describe(Description& d) {
  d("UniqueId", UniqueId)("LocationId", LocationId)("DefaultLocationId", DefaultLocationId);
}

}  // namespace QX::Vesk::Core
