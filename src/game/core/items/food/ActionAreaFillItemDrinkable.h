#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ItemDrinkable;

/// Takes nothing, but fills: a tap fills the cups that are held under it, and a cup is filled by a jug that is
/// held over it.
class ActionAreaFillItemDrinkable : public ActionArea {
  DESCRIBED(ActionAreaFillItemDrinkable, ActionArea, "QX.Vesk.Core.ActionAreaFillItemDrinkable")
 public:
  bool OnlyWatches() const override { return true; }
  void OnItemHovering(ItemDraggable* item) override;
  void Update() override;
  bool AcceptsStains() const override { return false; }

 protected:
  bool fillItself = false;               ///< a cup's own; otherwise a tap
  Ref<ItemDrinkable> ownDrinkable;       ///< the cup
  Ref<ItemDraggable> ownOtherDrinkable;  ///< instead, when it is another kind of drinkable
  Color liquidColor = White;             ///< what runs from the tap
  Ref<PictureRenderer> liquid;           ///< instead, when it changes: in the colour of that
  Ref<ItemDrinkable> drinkableTarget;    ///< the last one held here

 private:
  void FillOwn();
  void Rinse(ItemDraggable& thing);
  bool rinses = false;  ///< water: it also fills the cups that stand under it, and washes all else
  double nextLook = 0;
  double pouredUntil = 0;
};

}  // namespace QX::Vesk::Core
