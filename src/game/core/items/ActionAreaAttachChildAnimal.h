#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// An area for one young friend, such as a baby seat or a pram.
class ActionAreaAttachChildAnimal : public ActionAreaAttachSlot {
  NAMED(ActionAreaAttachChildAnimal, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaAttachChildAnimal")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

}  // namespace QX::Vesk::Core
