/*
 * Registers the colourful things, their save record and the care tools with the Registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Spa/CareTools.h"
#include "game/content/Belvane/Spa/ColorfulThings.h"

namespace QX::Vesk::Belvane {

void RegisterSpa() { Registry::Add<SpaColorItem, SpaColorSaveData, FacialMaskStick, ShowerPlace, MudBathSeat>(); }

}  // namespace QX::Vesk::Belvane
