#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterFloor4() {}

}  // namespace QX::Vesk::Quorra
