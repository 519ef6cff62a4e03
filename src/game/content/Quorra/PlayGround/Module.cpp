#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterPlayGround() {}

}  // namespace QX::Vesk::Quorra
