#pragma once
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/kinds/ItemRotateWhenDrag.h"

namespace QX::Vesk::Ostrel {

class Mural;

/// A pot of paint. It drips while it is held, and colours the murals and plaster figures that it is held to.
class SchoolPaint : public ItemShaker {
  DESCRIBED(SchoolPaint, ItemShaker, "QX.Vesk.Ostrel.SchoolPaint")
 public:
  int tin = 0;  ///< index of the pot's paint in SchoolPlaster::colors and among the school mural's tins
  void TriggerHooverAreas() override;
};

/// An area over a mural. It takes nothing, but colours the field that a pot of paint or a pen is held to.
class SchoolPaintArea : public ActionArea {
  DESCRIBED(SchoolPaintArea, ActionArea, "QX.Vesk.Ostrel.SchoolPaintArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  /// Returns the index of a pot's or pen's paint, or -1 for other items.
  static int TinOf(const ItemDraggable* item);
  Ref<Mural> picture;
  std::vector<Ref<Renderer>> fields;  ///< from back to front; each has a collider on its object
};

}  // namespace QX::Vesk::Ostrel
