#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Implemented by objects that also react when a child taps the friend or thing that they hold, such as a swing or a stove.
struct ITappedThrough {
  virtual ~ITappedThrough() = default;
  virtual void OnHeldTapped(ItemDraggable& held) = 0;
  /// True if a quick sideways swipe over `held` pushes this object, such as a swing, instead of picking up `held`.
  virtual bool IsPushedWith(const ItemDraggable& /*held*/) const { return false; }
};

}  // namespace QX::Vesk::Core
