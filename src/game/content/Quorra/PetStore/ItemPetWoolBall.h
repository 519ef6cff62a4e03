#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// A ball of wool. On the floor, a pet can ride on it while it rolls to and fro.
class ItemPetWoolBall : public ItemDraggable {
  DESCRIBED(ItemPetWoolBall, ItemDraggable, "QX.Vesk.Quorra.ItemPetWoolBall")
 public:
  void TogglePetHolder(bool enable);  ///< allows or forbids pets to ride on the ball
  void TogglePlaying(bool isPlaying);

  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;

 private:
  void OnArrived(ActionAreaAttach* area, ItemDraggable* item);
  void RollOut();
  void RollBack();
  /// Rolls the ball to the local x position `to`, and then calls `then`.
  Sequence Roll(float to, float seconds, void (ItemPetWoolBall::*then)());
  void StopRolling();

  Ref<SceneObject> horizontalContainer;  ///< moves sideways; parent of the ball's picture and the seat
  Ref<SceneObject> ballSVG;
  Ref<ActionAreaAttach> petHolder;       ///< the pet's seat on the ball
  Sequence ballRotationSequence;
  bool isPetAttached = false, enablePetHolder = true;
};

}  // namespace QX::Vesk::Quorra
