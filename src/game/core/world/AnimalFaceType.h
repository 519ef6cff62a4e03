#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// `Sleeping` is also shown for a moment when a friend blinks.
NAMED_ENUM(AnimalFaceType, Normal, Sleeping, Happy)

}  // namespace QX::Vesk::Core
