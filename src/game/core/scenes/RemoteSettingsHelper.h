#pragma once
#include <string>

#include "game/core/scenes/PlatformType.h"

namespace QX::Vesk::Core {

enum class Games;

/// What the makers can change from afar. False where nothing is known.
class RemoteSettingsHelper {
 public:
  static bool TryGetAppStoreLink(Games game, PlatformType targetPlatform, std::string& link);
  static bool TryGetAppStoreVersion(std::string& version, PlatformType targetPlatform);
};

}  // namespace QX::Vesk::Core
