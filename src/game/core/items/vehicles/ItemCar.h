#pragma once
#include <vector>

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Things to ride on. Their seats are OstrelOstrel1CarAttachArea.
class ItemToRideOn : public ItemDraggable {
  NAMED(ItemToRideOn, ItemDraggable, "QX.Vesk.Core.ItemToRideOn")
 public:
  bool IsEmpty() const;  ///< nobody sits in it
  void Reset() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
};

/// It drives along the ground on which it stands, however the finger moves, and never lands anywhere else. There it
/// belongs to the floor, so that others can stand before it.
class ItemCar : public ItemToRideOn {
  NAMED(ItemCar, ItemToRideOn, "QX.Vesk.Ostrel.ItemCar")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDraggingSpecificActions() override;
  void AnswerTap() override;  ///< hoots
  bool KeepsItsLane() const override { return true; }
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                   bool useTween = true) override;

 private:
  float groundY = 0;
};

/// Turns the wheels of a vehicle by the way that it is dragged.
class OstrelOstrel1CarTire : public Component, public IInitializeable {
  DESCRIBED(OstrelOstrel1CarTire, Component, "QX.Vesk.Ostrel.OstrelOstrel1CarTire")
 public:
  std::vector<Ref<SceneObject>> tires;
  Ref<ItemDraggable> itemDraggable;
  float tireRadius = 1;
  void Initialize() override;

 private:
  void OnItemDragStart(ItemDraggable* item);
  void OnItemDragging(ItemDraggable* item);
  void OnItemDragEnd(ItemDraggable* item);
  float startX = 0, startAngle = 0;  // of this drag
};

}  // namespace QX::Vesk::Core
