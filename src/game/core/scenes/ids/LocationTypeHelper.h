#pragma once
#include <string>

namespace QX::Vesk::Core {

class LocationTypeHelper {
 public:
  static std::string GetCurrentSceneName();
  /// Returns the open place's number within its pack, such as 100. -1000000 if no place of the running pack is open.
  static int GetCurrentSceneId();
  static bool IsPlace() { return GetCurrentSceneId() >= 0; }  ///< false for other scenes, such as the map
  static int GetCurrentLocationId();  ///< returns the open place's id, such as 10100
};

}  // namespace QX::Vesk::Core
