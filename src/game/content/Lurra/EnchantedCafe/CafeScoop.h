#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core { class ActionAreaAttach; }

namespace QX::Vesk::Lurra {

/// An area on each tub of ice cream and on each loose ball. Cones and cups that are held here get another ball.
class CafeScoop : public ActionArea {
  DESCRIBED(CafeScoop, ActionArea, "QX.Vesk.Lurra.CafeScoop")
 public:
  bool OnlyWatches() const override { return true; }
  bool AcceptsStains() const override { return false; }
  void OnItemHovering(ItemDraggable* item) override;

 private:
  ItemDraggable* NextBall() const;
  Ref<ActionAreaAttach> stock;  ///< holds the balls of a tub; null on a loose ball
  struct Served {
    Ref<ItemDraggable> cone;
    double lastHeld;            // time in seconds when the cone got a ball here, or was still held here afterwards
  };
  std::vector<Served> served;
};

}  // namespace QX::Vesk::Lurra
