#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Saves contain these names, so they must not change.
NAMED_ENUM(TimeState, Day, Night)

}  // namespace QX::Vesk::Core
