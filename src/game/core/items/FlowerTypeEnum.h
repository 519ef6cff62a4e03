#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Saves contain these names.
NAMED_ENUM(FlowerTypeEnum, Flower01, Flower02, Flower03, Flower04)

}  // namespace QX::Vesk::Core
