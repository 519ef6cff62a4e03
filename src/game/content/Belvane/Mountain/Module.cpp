#include "engine/objects/Registry.h"
#include "game/content/Belvane/Mountain/SaveRecords.h"

namespace QX::Vesk::Belvane {

void RegisterMountain() { Registry::Add<SnowManScarfSaveData>(); }

}  // namespace QX::Vesk::Belvane
