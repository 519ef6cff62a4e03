#pragma once
#include <vector>

namespace engine { struct Hit2D; }

namespace QXCommon {

/// Chooses which of the things under a finger is touched, for a QXRaycastCamera with Raycast2DSorted on the same object.
struct IQXRaycastChooser {
  virtual ~IQXRaycastChooser() = default;
  /// Removes the hits that the finger doesn't mean. `topmost` is the one that would be touched otherwise.
  virtual void Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) = 0;
};

}  // namespace QXCommon
