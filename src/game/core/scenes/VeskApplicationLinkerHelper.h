#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// Returns the addresses by which the family's games find each other.
class VeskApplicationLinkerHelper {
 public:
  static std::string ANDROUD_PREFIX();  ///< common beginning of all these addresses, up to the last point
  static constexpr const char* OPPO_SUBFIX = ".nearme.gamecenter";
  static std::string PackageId(Games game);  ///< address without the ending that some shops add
  static std::string GetAppURL(Games game);
  /// Logs an error and returns an empty text for an unknown game.
  static std::string GetAppURL(int sceneId);
  static std::string GetAppURL(const std::string& game);
};

}  // namespace QX::Vesk::Core
