#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// Implemented by areas of things such as baskets and plates. `IsOpenAt` is true if a thing whose lower end is dropped at `foot` is
/// meant for this area, and not for furniture behind it.
struct IHasOpening {
  virtual ~IHasOpening() = default;
  virtual bool IsOpenAt(Vec2 foot) const = 0;
};

}  // namespace QX::Vesk::Core
