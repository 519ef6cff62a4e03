#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Where the game is now.
class LocationTypeHelper {
 public:
  static std::string GetCurrentSceneName();
  /// The place's number within the running pack; -1000000 in a scene that is no place of it.
  static int GetCurrentSceneId();
  static bool IsPlace() { return GetCurrentSceneId() >= 0; }  ///< others are never saved
  static int GetCurrentLocationId();  ///< the pack's number and that one together
};

}  // namespace QX::Vesk::Core
