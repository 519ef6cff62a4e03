/*
 * Registers the shell song, the submarine and its rudder through one function, RegisterDeepSea().
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/DeepSea/DeepSeaShellSong.h"
#include "game/content/Belvane/DeepSea/Submarine.h"

namespace QX::Vesk::Belvane {

void RegisterDeepSea() { Registry::Add<DeepSeaShellSong, Submarine, DeepSeaRudder>(); }

}  // namespace QX::Vesk::Belvane
