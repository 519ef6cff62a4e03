#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Implemented by areas that take friends to the next storey, such as stairs. If a friend is held at the upper or lower edge of the
/// view, the view moves to the next storey, even over stairs. Over a door it stays.
struct ILeadsToNextStorey {
  virtual ~ILeadsToNextStorey() = default;
  virtual bool IsSlide() const { return false; }  ///< true for slides and pipes: the view stays while a friend is held over them
};

}  // namespace QX::Vesk::Core
