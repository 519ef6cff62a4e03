#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// Like any area, but nothing that a swap pushes out lands here.
class ActionAreaRejectSwapItem : public ActionAreaAttach {
  NAMED(ActionAreaRejectSwapItem, ActionAreaAttach, "QX.Vesk.Core.ActionAreaRejectSwapItem")
};

}  // namespace QX::Vesk::Core
