#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// A fountain of chocolate. What is held into it and goes with that becomes a dish, out of a stock that nobody sees.
class ActionAreaDipFood : public ActionArea {
  DESCRIBED(ActionAreaDipFood, ActionArea, "QX.Vesk.Core.ActionAreaDipFood")
 public:
  bool OnlyWatches() const override { return true; }
  bool AcceptsStains() const override { return false; }
  void OnItemHovering(ItemDraggable* item) override;

 private:
  Ref<ActionAreaAttach> stock;
};

}  // namespace QX::Vesk::Core
