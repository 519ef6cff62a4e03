#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

class PetShopSmallDoorAnimation;

/// A pet carrier. A tap opens or shuts its door.
class ItemPetCarrier : public ItemDraggable {
  DESCRIBED(ItemPetCarrier, ItemDraggable, "QX.Vesk.Quorra.ItemPetCarrier")
 public:
  void AnswerTap() override;

 private:
  Ref<SceneObject> door;
};

/// An area behind a small door, which opens to let a pet or its bowl in.
class PetCarrierSlot : public ActionAreaAttachSlot {
  DESCRIBED(PetCarrierSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.PetCarrierSlot")
 public:
  void ToggleArea(ObjectState state, bool withChildren) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;

 private:
  Routine LetIn(Ref<ItemDraggable> item, std::optional<Vec2> desiredPosition);
  Ref<PetShopSmallDoorAnimation> door;
  Ref<ActionAreaAttach> beside;  ///< another area behind the same door, or null
  RoutineHandle placing;
};

}  // namespace QX::Vesk::Quorra
