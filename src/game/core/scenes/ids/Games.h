#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The packs of the family, one an edition. `Shared` stands for what belongs to none. Saves hold the names,
/// ids begin with the numbers.
NAMED_ENUM(Games, Shared, Ostrel = 10000, Quorra = 20000, Belvane = 30000, Lurra = 40000)

}  // namespace QX::Vesk::Core
