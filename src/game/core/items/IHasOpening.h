#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// An area of a basket, a trolley, a plate or a cube: what is let go in it or right on it is meant for it, whatever stands behind.
struct IHasOpening {
  virtual ~IHasOpening() = default;
  virtual bool IsOpenAt(Vec2 foot) const = 0;
};

}  // namespace QX::Vesk::Core
