#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A place for one child: a baby seat, a pram. Special kinds of characters don't fit.
class ActionAreaAttachChildAnimal : public ActionAreaAttachSlot {
  NAMED(ActionAreaAttachChildAnimal, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaAttachChildAnimal")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

}  // namespace QX::Vesk::Core
