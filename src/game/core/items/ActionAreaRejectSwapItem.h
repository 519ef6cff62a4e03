#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// An ordinary area, but things that were replaced by others (see ActionAreaSwap) don't fall here, unless a friend wore them on
/// his head or face.
class ActionAreaRejectSwapItem : public ActionAreaAttach {
  NAMED(ActionAreaRejectSwapItem, ActionAreaAttach, "QX.Vesk.Core.ActionAreaRejectSwapItem")
};

}  // namespace QX::Vesk::Core
