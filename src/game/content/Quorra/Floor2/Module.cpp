#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterFloor2() {}

}  // namespace QX::Vesk::Quorra
