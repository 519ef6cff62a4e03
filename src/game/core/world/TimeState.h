#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Saves hold the names.
NAMED_ENUM(TimeState, Day, Night)

}  // namespace QX::Vesk::Core
