#pragma once
#include <vector>

namespace engine { struct Hit2D; }

namespace QXCommon {

/// Chooses which of several things under a finger is touched. Must be on the same object as a QXRaycastCamera with the mode
/// Raycast2DSorted.
struct IQXRaycastChooser {
  virtual ~IQXRaycastChooser() = default;
  /// Removes the hits that the finger doesn't mean. `topmost` is the one that would be touched otherwise.
  virtual void Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) = 0;
};

}  // namespace QXCommon
