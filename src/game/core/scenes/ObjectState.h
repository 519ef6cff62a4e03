#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Whether an object or area is visible, and whether it is usable: an area takes things, and a thing can be picked up.
NAMED_ENUM(ObjectState,
           Active = 0,             ///< visible and usable
           InActive = 1,           ///< visible, but not usable
           InActiveAndHiding = 2)  ///< invisible and not usable

}  // namespace QX::Vesk::Core
