#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterHairSalon() {}

}  // namespace QX::Vesk::Quorra
