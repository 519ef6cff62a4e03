#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterPlayGroundDinosaurs() {}

}  // namespace QX::Vesk::Quorra
