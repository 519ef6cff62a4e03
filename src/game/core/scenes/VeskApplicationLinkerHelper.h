#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// Returns the app ids of the games, such as "org.vesk.ostrel".
class VeskApplicationLinkerHelper {
 public:
  static std::string ANDROUD_PREFIX();  ///< common beginning of all app ids, up to the last dot
  static constexpr const char* OPPO_SUBFIX = ".nearme.gamecenter";
  static std::string PackageId(Games game);  ///< app id without the ending that some shops add
  static std::string GetAppURL(Games game);
  /// Logs an error and returns an empty text for an unknown game.
  static std::string GetAppURL(int sceneId);
  static std::string GetAppURL(const std::string& game);
};

}  // namespace QX::Vesk::Core
