#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterCinema() {}

}  // namespace QX::Vesk::Quorra
