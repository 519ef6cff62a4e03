#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterQuorra() {}

}  // namespace QX::Vesk::Quorra
