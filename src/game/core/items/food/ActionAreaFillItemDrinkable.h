#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ItemDrinkable;

/// An area that fills cups and takes nothing. It belongs to a source such as a tap, or to a cup that a jug can fill.
class ActionAreaFillItemDrinkable : public ActionArea {
  DESCRIBED(ActionAreaFillItemDrinkable, ActionArea, "QX.Vesk.Core.ActionAreaFillItemDrinkable")
 public:
  bool OnlyWatches() const override { return true; }
  void OnItemHovering(ItemDraggable* item) override;
  void Update() override;
  bool AcceptsStains() const override { return false; }

 protected:
  bool fillItself = false;               ///< true for the area of a cup, false for that of a source
  Ref<ItemDrinkable> ownDrinkable;       ///< the cup that this area belongs to
  Ref<ItemDraggable> ownOtherDrinkable;  ///< the same for a cup that isn't an ItemDrinkable
  Color liquidColor = White;             ///< colour of the source's liquid
  /// If set, cups get this picture's colour instead of `liquidColor`.
  Ref<PictureRenderer> liquid;
  Ref<ItemDrinkable> drinkableTarget;  ///< the cup or jug that was held here last, or null

 private:
  void FillOwn();
  void Rinse(ItemDraggable& thing);
  bool rinses = false;  ///< true for running water, which also fills cups that stand under it and washes other things
  double nextLook = 0;
  double pouredUntil = 0;
};

}  // namespace QX::Vesk::Core
