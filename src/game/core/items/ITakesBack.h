#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// An area that chooses the spot for what is put there: a seat of several, or so high that it looks out of a chest or a tub.
/// What comes back from a save is where it was left.
struct ITakesBack {
  virtual ~ITakesBack() = default;
  virtual bool TakeBack(ItemDraggable* item, Vec2 at) = 0;
};

}  // namespace QX::Vesk::Core
