#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterArcade() {}

}  // namespace QX::Vesk::Quorra
