#pragma once
#include <vector>

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// A thing on which friends can ride. Its seats are areas of class OstrelOstrel1CarAttachArea.
class ItemToRideOn : public ItemDraggable {
  NAMED(ItemToRideOn, ItemDraggable, "QX.Vesk.Core.ItemToRideOn")
 public:
  bool IsEmpty() const;
  void Reset() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
};

/// A car. A finger can only move it sideways. When it is let go, the nearest floor takes it.
class ItemCar : public ItemToRideOn {
  NAMED(ItemCar, ItemToRideOn, "QX.Vesk.Ostrel.ItemCar")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDraggingSpecificActions() override;
  void AnswerTap() override;  ///< sounds the horn
  bool KeepsItsLane() const override { return true; }
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                   bool useTween = true) override;

 private:
  float groundY = 0;
};

/// Turns the wheels of a vehicle while it is dragged.
class OstrelOstrel1CarTire : public Component, public IInitializeable {
  DESCRIBED(OstrelOstrel1CarTire, Component, "QX.Vesk.Ostrel.OstrelOstrel1CarTire")
 public:
  std::vector<Ref<SceneObject>> tires;
  Ref<ItemDraggable> itemDraggable;
  float tireRadius = 1;  ///< despite its name, degrees that the wheels turn for each unit of movement
  void Initialize() override;

 private:
  void OnItemDragStart(ItemDraggable* item);
  void OnItemDragging(ItemDraggable* item);
  void OnItemDragEnd(ItemDraggable* item);
  float startX = 0, startAngle = 0;  // the vehicle's x and the wheels' angle when the drag began
};

}  // namespace QX::Vesk::Core
