#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// What an object of a place, or one of its areas, is up to.
NAMED_ENUM(ObjectState,
           Active = 0,             ///< takes what is dropped on it
           InActive = 1,           ///< stays in sight, but takes nothing
           InActiveAndHiding = 2)  ///< isn't drawn either

}  // namespace QX::Vesk::Core
