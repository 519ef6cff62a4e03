#pragma once
#include <string>

#include "game/core/scenes/PlatformType.h"

namespace QX::Vesk::Core {

enum class Games;
enum class VeskSeason;

/// What the makers can change from afar: the games' pages in the shops, live versions, the season.
class RemoteSettingsHelper {
 public:
  static constexpr const char* closedPortalString = "closed";  ///< stands for a game without a page

  /// The last answer heard counts while there is none. False when the game has no page.
  static bool TryGetAppStoreLink(Games game, PlatformType targetPlatform, std::string& link);
  static bool TryGetAppStoreVersion(std::string& version, PlatformType targetPlatform);  ///< of the running edition
  static bool TryGetVeskSeason(VeskSeason& season);
  static bool TryConvertStringToVeskSeason(const std::string& text, VeskSeason& season);
  static int TryGetVeskSeasonVersion();
  static bool TryGetBelvaneShowAtlantisAndDesert();
  static int TryGetBelvaneShowAtlantisAndDesertVersion();
};

}  // namespace QX::Vesk::Core
