#include "game/core/scenes/RemoteSettingsHelper.h"

#include "game/core/scenes/VeskPlayerPrefsHelper.h"

namespace QX::Vesk::Core {

bool RemoteSettingsHelper::TryGetAppStoreLink(Games game, PlatformType, std::string& link) {
  link = VeskPlayerPrefsHelper::Instance().GetCachedStoreLink(game);
  return !link.empty() && link != "closed";
}

bool RemoteSettingsHelper::TryGetAppStoreVersion(std::string& version, PlatformType) {
  version.clear();
  return false;
}

}  // namespace QX::Vesk::Core
