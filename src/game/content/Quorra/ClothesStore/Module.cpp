#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterClothesStore() {}

}  // namespace QX::Vesk::Quorra
