#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterPetStore() {}

}  // namespace QX::Vesk::Quorra
