#pragma once
#include "game/core/world/Singleton.h"

namespace QX::Vesk::Core {

/// Switches that the makers can turn from afar.
class VeskRemoteConfig : public Singleton<VeskRemoteConfig> {};

}  // namespace QX::Vesk::Core
