/*
 * Lists the saved view's fields by name, after those that `SaveData` describes.
 */
#include "game/core/world/CameraSaveData.h"

namespace QX::Vesk::Core {

void CameraSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("Position", Position)("FloorIndex", FloorIndex)("AsItOpened", AsItOpened)("Unvisited", Unvisited);
}

}  // namespace QX::Vesk::Core
