/*
 * Defines the registration function of this pack; its body is empty.
 */
#include "game/content/Belvane/Module.h"

namespace QX::Vesk::Belvane {

void RegisterBelvane() {}

}  // namespace QX::Vesk::Belvane
