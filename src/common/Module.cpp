#include "common/Module.h"

#include "engine/objects/Registry.h"

namespace QXCommon {

void RegisterCommon() {
}

}  // namespace QXCommon
