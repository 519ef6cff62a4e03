#pragma once
#include "game/core/items/kinds/ItemGenerator.h"

namespace QX::Vesk::Core {

/// Keeps one thing ready in an area. When it is dragged away, the next one is generated.
class ItemAutoGenerator : public ItemGenerator {
  DESCRIBED(ItemAutoGenerator, ItemGenerator, "QX.Vesk.Core.ItemAutoGenerator")
 public:
  Ref<ActionAreaAttach> targetArea;
  bool generateOnInitialize = true;  ///< true if the first thing is generated when the place opens
  ItemDraggable* CurrentItem() const { return currentItem; }

  void TryGenerateItem();
  void HandleOnItemDragStart(ItemDraggable* item);
  void OnDestroy() override;

 protected:
  void DoInitialize() override;

 private:
  void HandleOnItemAttached(ActionAreaAttach* area, ItemDraggable* item);
  Ref<ItemDraggable> currentItem;
};

}  // namespace QX::Vesk::Core
