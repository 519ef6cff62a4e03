#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Flags that can be combined. `None` has a bit of its own.
NAMED_ENUM(CameraControllerDirection, None = 1, Left = 2, Right = 4, Up = 8, Down = 16, Horizontal = 6, Vertical = 24)

}  // namespace QX::Vesk::Core
