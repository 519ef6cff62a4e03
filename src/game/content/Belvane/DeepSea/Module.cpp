#include "engine/objects/Registry.h"
#include "game/content/Belvane/DeepSea/DeepSeaShellSong.h"

namespace QX::Vesk::Belvane {

void RegisterDeepSea() { Registry::Add<DeepSeaShellSong>(); }

}  // namespace QX::Vesk::Belvane
