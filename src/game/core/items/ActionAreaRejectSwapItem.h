#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// An ordinary area, but things that an ActionAreaSwap pushes out don't land here, unless they come from a head or face.
class ActionAreaRejectSwapItem : public ActionAreaAttach {
  NAMED(ActionAreaRejectSwapItem, ActionAreaAttach, "QX.Vesk.Core.ActionAreaRejectSwapItem")
};

}  // namespace QX::Vesk::Core
