#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterFloor1() {}

}  // namespace QX::Vesk::Quorra
