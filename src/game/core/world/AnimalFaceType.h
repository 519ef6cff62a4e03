#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// `Sleeping` is also the blink.
NAMED_ENUM(AnimalFaceType, Normal, Sleeping, Happy)

}  // namespace QX::Vesk::Core
