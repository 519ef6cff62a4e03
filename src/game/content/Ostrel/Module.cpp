#include "game/content/Ostrel/Module.h"

namespace QX::Vesk::Ostrel {

void RegisterOstrel() {}

}  // namespace QX::Vesk::Ostrel
