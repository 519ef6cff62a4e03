#pragma once
#include "common/Prelude.h"

// Lets the packs use the names of the game's core without a prefix.
namespace QX::Vesk::Core {}
namespace QX::Vesk::Ostrel { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Quorra { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Belvane { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Lurra { using namespace QX::Vesk::Core; }
