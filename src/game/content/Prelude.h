#pragma once
#include "common/Prelude.h"

// Lets the code of each game use the names of the common core without a prefix.
namespace QX::Vesk::Core {}
namespace QX::Vesk::Ostrel { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Quorra { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Belvane { using namespace QX::Vesk::Core; }
namespace QX::Vesk::Lurra { using namespace QX::Vesk::Core; }
