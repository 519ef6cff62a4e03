#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterFloor3() {}

}  // namespace QX::Vesk::Quorra
