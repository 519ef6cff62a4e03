#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core { class ActionAreaAttach; }

namespace QX::Vesk::Lurra {

/// An area on each tub of ice cream, and on each ball that lies about. A cone or cup that is held here gets a ball, also on top of
/// others.
class CafeScoop : public ActionArea {
  DESCRIBED(CafeScoop, ActionArea, "QX.Vesk.Lurra.CafeScoop")
 public:
  bool OnlyWatches() const override { return true; }
  bool AcceptsStains() const override { return false; }
  void OnItemHovering(ItemDraggable* item) override;

 private:
  ItemDraggable* NextBall() const;
  Ref<ActionAreaAttach> stock;  ///< the balls in a tub; null: serves the ball that this area belongs to
  double lastHeld = -1;         // when a cone that had just got its ball was last held here
};

}  // namespace QX::Vesk::Lurra
