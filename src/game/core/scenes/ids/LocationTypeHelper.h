#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Tells which scene is open.
class LocationTypeHelper {
 public:
  static std::string GetCurrentSceneName();
  /// Returns the open place's number within its pack, such as 100, or -1000000 if the scene is no place of this edition.
  static int GetCurrentSceneId();
  static bool IsPlace() { return GetCurrentSceneId() >= 0; }  ///< only places are saved
  static int GetCurrentLocationId();  ///< returns the open place's id: the pack's number plus GetCurrentSceneId()
};

}  // namespace QX::Vesk::Core
