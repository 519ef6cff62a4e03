#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// An ordinary area, but things that an ActionAreaSwap pushes out never land here.
class ActionAreaRejectSwapItem : public ActionAreaAttach {
  NAMED(ActionAreaRejectSwapItem, ActionAreaAttach, "QX.Vesk.Core.ActionAreaRejectSwapItem")
};

}  // namespace QX::Vesk::Core
