#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Implemented by areas that choose a thing's spot themselves, such as a boat with seats. When a place is loaded, `RestoreFromSave`
/// puts the thing where the child left it. It returns false if the area refuses the thing.
struct ITakesBack {
  virtual ~ITakesBack() = default;
  virtual bool RestoreFromSave(ItemDraggable* item, Vec2 at) = 0;
};

}  // namespace QX::Vesk::Core
