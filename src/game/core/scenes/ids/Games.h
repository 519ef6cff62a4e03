#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The packs, each with the places, things and friends of one game. `Shared` is for what all packs have. Saves contain names and
/// numbers, so never change them.
NAMED_ENUM(Games, Shared, Ostrel = 10000, Quorra = 20000, Belvane = 30000, Lurra = 40000)

}  // namespace QX::Vesk::Core
