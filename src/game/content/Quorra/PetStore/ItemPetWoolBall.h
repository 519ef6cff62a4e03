#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// On the floor a pet can ride on it, and it rolls to and fro.
class ItemPetWoolBall : public ItemDraggable {
  DESCRIBED(ItemPetWoolBall, ItemDraggable, "QX.Vesk.Quorra.ItemPetWoolBall")
 public:
  void TogglePetHolder(bool enable);  ///< whether a pet may ride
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
  /// All three parts at once, the turns in proportion to the way.
  Sequence Roll(float to, float seconds, void (ItemPetWoolBall::*then)());
  void StopRolling();

  Ref<SceneObject> horizontalContainer;  ///< moves sideways; holds the other two
  Ref<SceneObject> ballSVG;
  Ref<ActionAreaAttach> petHolder;       ///< on top of the ball
  Sequence ballRotationSequence;
  bool isPetAttached = false, enablePetHolder = true;
};

}  // namespace QX::Vesk::Quorra
