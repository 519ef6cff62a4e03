#pragma once
#include <vector>

namespace engine { struct Hit2D; }

namespace QXCommon {

/// Beside a QXRaycastCamera that sorts its hits: knows better than the order of their boxes what a finger means.
struct IQXRaycastChooser {
  virtual ~IQXRaycastChooser() = default;
  /// Takes away what isn't meant. `topmost` would be touched otherwise.
  virtual void Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) = 0;
};

}  // namespace QXCommon
