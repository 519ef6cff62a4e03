#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// An area that takes friends to the storey above or below, and the view with them. Whoever is held over it at an edge of the view
/// gets there all the same.
struct ILeadsToNextStorey {
  virtual ~ILeadsToNextStorey() = default;
};

}  // namespace QX::Vesk::Core
