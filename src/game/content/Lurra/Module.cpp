/*
 * Adds FirstAidCenterBandagePatch to the engine's registry when the pack is registered.
 */
#include "game/content/Lurra/Module.h"

#include "engine/objects/Registry.h"
#include "game/content/Lurra/FirstAidCenter/FirstAidCenterBandagePatch.h"

namespace QX::Vesk::Lurra {

void RegisterLurra() { Registry::Add<FirstAidCenterBandagePatch>(); }

}  // namespace QX::Vesk::Lurra
