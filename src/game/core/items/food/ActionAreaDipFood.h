#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// The area of a chocolate fountain. Food that is held into it is coated if it makes a dish with chocolate.
class ActionAreaDipFood : public ActionArea {
  DESCRIBED(ActionAreaDipFood, ActionArea, "QX.Vesk.Core.ActionAreaDipFood")
 public:
  bool OnlyWatches() const override { return true; }
  bool AcceptsStains() const override { return false; }
  void OnItemHovering(ItemDraggable* item) override;

 private:
  Ref<ActionAreaAttach> stock;  ///< holds the hidden chocolate
};

}  // namespace QX::Vesk::Core
