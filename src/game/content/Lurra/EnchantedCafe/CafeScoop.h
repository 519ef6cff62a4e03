#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core { class ActionAreaAttach; }

namespace QX::Vesk::Lurra {

/// In a tub of ice cream, and on each ball that lies about. A cone or a cup that is held there takes a ball, also on top of those
/// that it has, and one at a time.
class CafeScoop : public ActionArea {
  DESCRIBED(CafeScoop, ActionArea, "QX.Vesk.Lurra.CafeScoop")
 public:
  bool OnlyWatches() const override { return true; }
  bool AcceptsStains() const override { return false; }
  void OnItemHovering(ItemDraggable* item) override;

 private:
  ItemDraggable* NextBall() const;
  Ref<ActionAreaAttach> stock;  ///< of a tub; without one it gives the ball that it belongs to
  double lastHeld = -1;         // when something was held here that has got its ball
};

}  // namespace QX::Vesk::Lurra
