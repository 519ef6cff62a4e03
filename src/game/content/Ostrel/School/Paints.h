#pragma once
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/kinds/ItemRotateWhenDrag.h"

namespace QX::Vesk::Ostrel {

class Mural;

/// A pot of paint that can be carried. It drips while it is held, and colours the pictures and figures that it is held to.
class SchoolPaint : public ItemShaker {
  DESCRIBED(SchoolPaint, ItemShaker, "QX.Vesk.Ostrel.SchoolPaint")
 public:
  int tin = 0;  ///< of the picture's own tins the one with the same paint
  void TriggerHooverAreas() override;
};

/// Over a picture to colour in: whatever field a pot of paint or a pen is held to gets its colour. It takes nothing.
class SchoolPaintArea : public ActionArea {
  DESCRIBED(SchoolPaintArea, ActionArea, "QX.Vesk.Ostrel.SchoolPaintArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  static int TinOf(const ItemDraggable* item);  ///< below 0: it doesn't paint
  Ref<Mural> picture;
  std::vector<Ref<Renderer>> fields;  ///< the picture's, from back to front, with a collider beside each
};

}  // namespace QX::Vesk::Ostrel
