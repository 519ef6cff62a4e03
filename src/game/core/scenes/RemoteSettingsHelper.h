#pragma once
#include <string>

#include "game/core/scenes/PlatformType.h"

namespace QX::Vesk::Core {

enum class Games;
enum class VeskSeason;

/// Reads remote settings (see RemoteValues): the games' pages in the shops, their newest versions, and the season.
class RemoteSettingsHelper {
 public:
  static constexpr const char* closedPortalString = "closed";  ///< link of a game that has no page in the shop

  /// Finds the address of a game's page in the shop. If the setting is missing, the last known address is used. Returns false if
  /// there is no page, or no known address.
  static bool TryGetAppStoreLink(Games game, PlatformType targetPlatform, std::string& link);
  static bool TryGetAppStoreVersion(std::string& version, PlatformType targetPlatform);  ///< newest version of the running edition
  static bool TryGetVeskSeason(VeskSeason& season);
  static bool TryConvertStringToVeskSeason(const std::string& text, VeskSeason& season);
  static int TryGetVeskSeasonVersion();
  static bool TryGetBelvaneShowAtlantisAndDesert();
  static int TryGetBelvaneShowAtlantisAndDesertVersion();
};

}  // namespace QX::Vesk::Core
