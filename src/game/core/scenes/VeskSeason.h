#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// A theme for some weeks of the year. Saves contain these names.
NAMED_ENUM(VeskSeason, Normal, Halloween, ChineseNew)

}  // namespace QX::Vesk::Core
