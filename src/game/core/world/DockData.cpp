/*
 * Adds the row's position to the fields that SaveData describes.
 */
#include "game/core/world/DockData.h"

namespace QX::Vesk::Core {

void DockData::Describe(Description& d) {
  SaveData::Describe(d);
  d("Position", Position);
}

}  // namespace QX::Vesk::Core
