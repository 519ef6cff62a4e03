#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Draws all dragged things in front of the place, each in a range of drawing orders of its own.
class ItemDraggableFrontPlan : public Component, public IInitializeable {
  DESCRIBED(ItemDraggableFrontPlan, Component, "QX.Vesk.Core.ItemDraggableFrontPlan")
 public:
  static constexpr int frontPlanNonOverlappingLevelDistance = 2;
  static constexpr int frontPlanAvailableSortingOrderLevelCount = 466;

  static ItemDraggableFrontPlan* GetInstance();  ///< returns the object of the open place, or null
  void Initialize() override;
  void RegisterItemDraggable(ItemDraggable* itemDraggable);
  void DeregisterItemDraggable(ItemDraggable* itemDraggable);
  /// Ends every drag, as if all fingers were lifted.
  void ReleaseAllDraggedItemDraggables();

  void HandleOnItemDragStart(ItemDraggable* itemDraggable);
  void HandleOnItemDragEnd(ItemDraggable* itemDraggable);
  void SetProperSortingAndLayer(ItemDraggable* itemDraggable, int relativeOrderLevel);
  void AttachToFrontPlan(ItemDraggable* itemDraggable);
  void RefreshSortingOrder();
  static int GetNonOverlappingOrderLevel(int relativeOrderLevel);
  const std::vector<Ref<ItemDraggable>>& Dragged() const { return itemDraggablesInUse; }
  int DraggedCount() const { return static_cast<int>(itemDraggablesInUse.size()); }

 private:
  std::vector<Ref<ItemDraggable>> itemDraggablesInUse;  // in the order in which they were picked up
  Ref<SceneObject> frontPlanTransform;
  int frontPlanLayerValue = 0;
};

}  // namespace QX::Vesk::Core
