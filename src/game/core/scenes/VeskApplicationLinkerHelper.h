#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// The addresses by which the family's games know each other.
class VeskApplicationLinkerHelper {
 public:
  static std::string ANDROUD_PREFIX();  ///< what all of them begin with, point included
  static constexpr const char* OPPO_SUBFIX = ".nearme.gamecenter";
  static std::string PackageId(Games game);  ///< the address without what single shops add to it
  static std::string GetAppURL(Games game);
  /// These two log what is no game's, and give an empty text.
  static std::string GetAppURL(int sceneId);
  static std::string GetAppURL(const std::string& game);
};

}  // namespace QX::Vesk::Core
