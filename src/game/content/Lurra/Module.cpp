#include "game/content/Lurra/Module.h"

namespace QX::Vesk::Lurra {

void RegisterLurra() {}

}  // namespace QX::Vesk::Lurra
