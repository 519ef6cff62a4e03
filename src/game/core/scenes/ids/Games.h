#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The packs. `Shared` is for things that all packs have. Saves contain the names, and ids begin with the numbers: never change
/// them.
NAMED_ENUM(Games, Shared, Ostrel = 10000, Quorra = 20000, Belvane = 30000, Lurra = 40000)

}  // namespace QX::Vesk::Core
