#include "engine/objects/Registry.h"
#include "game/content/Lurra/FirstAidCenter/FirstAidCenterBandagePatch.h"

namespace QX::Vesk::Lurra {

void RegisterFirstAidCenter() { Registry::Add<FirstAidCenterBandagePatch>(); }

}  // namespace QX::Vesk::Lurra
