#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// A swing, a sledge or a stove: a tap on whom or what it holds is meant for it, too.
struct ITappedThrough {
  virtual ~ITappedThrough() = default;
  virtual void OnHeldTapped(ItemDraggable& held) = 0;
  /// A quick swipe over who sits there pushes it, and doesn't take her.
  virtual bool IsPushedWith(const ItemDraggable& /*held*/) const { return false; }
};

}  // namespace QX::Vesk::Core
