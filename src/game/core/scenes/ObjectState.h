#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Whether an object or area is visible, and whether it takes things that are dropped on it.
NAMED_ENUM(ObjectState,
           Active = 0,             ///< visible, and takes things
           InActive = 1,           ///< visible, but takes nothing
           InActiveAndHiding = 2)  ///< invisible, and takes nothing

}  // namespace QX::Vesk::Core
