#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterTitle() {}

}  // namespace QX::Vesk::Quorra
