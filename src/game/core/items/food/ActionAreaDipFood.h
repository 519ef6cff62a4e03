#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// The area of a chocolate fountain. Food that is held into it is coated with chocolate from a hidden stock, if the two make a
/// dish.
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
