#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// An area with a height of its own for what is put there. What was set higher, so that it looks out of a chest or a tub, comes
/// back from a save as it was left.
struct ITakesBack {
  virtual ~ITakesBack() = default;
  virtual bool TakeBack(ItemDraggable* item, Vec2 at) = 0;
};

}  // namespace QX::Vesk::Core
