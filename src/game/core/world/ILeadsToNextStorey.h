#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Stairs or an escalator: an area that takes friends to the storey above or below. Whoever is held over it at an edge of the view
/// gets there all the same.
struct ILeadsToNextStorey {
  virtual ~ILeadsToNextStorey() = default;
  virtual bool IsSlide() const { return false; }  ///< whoever is held over one is meant for that
};

}  // namespace QX::Vesk::Core
