#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Implemented by areas that take friends to the next storey, such as stairs. While a friend is held over them, the view can still
/// move to another storey, unless IsSlide() is true.
struct ILeadsToNextStorey {
  virtual ~ILeadsToNextStorey() = default;
  virtual bool IsSlide() const { return false; }  ///< true for slides and pipes, over which the view can't move to another storey
};

}  // namespace QX::Vesk::Core
