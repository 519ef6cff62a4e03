#pragma once
#include "common/Prelude.h"

// The packs speak the words of the game's core without a prefix.
namespace QX::Vesk::Core {}
namespace QX::Vesk::Ostrel { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Quorra { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Belvane { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Lurra { using namespace QX::Vesk::Core; }
