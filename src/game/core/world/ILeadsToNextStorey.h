#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Implemented by areas that take friends to the next storey, such as stairs.
struct ILeadsToNextStorey {
  virtual ~ILeadsToNextStorey() = default;
  /// True for slides and pipes. While a friend is held over one, the view usually stays on its storey.
  virtual bool IsSlide() const { return false; }
};

}  // namespace QX::Vesk::Core
