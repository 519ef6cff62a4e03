#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterToyStore() {}

}  // namespace QX::Vesk::Quorra
