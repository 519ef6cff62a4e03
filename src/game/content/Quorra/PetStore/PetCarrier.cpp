/*
 * Lets items into a carrier through a small door and keeps them there while it is shut. For an
 * active slot, a tweened PositionItem starts LetIn, which opens the door if needed, shuts it and
 * then places the item. OnItemPositioned hides a pet's hat and refreshes the area, whose state
 * ToggleArea derives from the door and the slot. An interruption stops the routine and shows the
 * hat again.
 */
#include "game/content/Quorra/PetStore/PetCarrier.h"

#include "game/content/Quorra/PetStore/PetShopSmallDoorAnimation.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float DoorTime = 0.45f;

/// Shows or hides a pet's hat, which is too high for the carrier.
void ShowHat(ItemDraggable* item, bool on) {
  auto* pet = dynamic_cast<ItemPet*>(item);
  if (pet && pet->PetVisual()) pet->PetVisual()->ToggleHatVisual(on);
}

}  // namespace

void ItemPetCarrier::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("door", door);
}

void ItemPetCarrier::AnswerTap() {
  door->Get<PetShopSmallDoorAnimation>()->Toggle();
}

void PetCarrierSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("door", door)("beside", beside);
}

void PetCarrierSlot::ToggleArea(ObjectState state, bool withChildren) {
  if (beside) beside->ToggleArea(state, withChildren);
  // Unless the area is to be hidden, the door and the slot decide, not the caller: shut and taken
  // gives InActive, anything else gives Active, even if InActive was asked for.
  if (state != ObjectState::InActiveAndHiding)
    state = !door->IsOpen() && IsSlotTaken() ? ObjectState::InActive : ObjectState::Active;
  ActionAreaAttachSlot::ToggleArea(state, withChildren);
}

void PetCarrierSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  placing.Stop();
  if (useTween && IsActive()) placing = StartRoutine(LetIn(item, desiredPosition));
  else ActionAreaAttachSlot::PositionItem(item, useTween, desiredPosition);
}

Routine PetCarrierSlot::LetIn(Ref<ItemDraggable> item, std::optional<Vec2> desiredPosition) {
  if (!door->IsOpen()) {
    door->Toggle();
    // Toggle does nothing while the door moves, so this wait must outlast the opening animation,
    // or the next Toggle would be lost and the door would stay open.
    co_await Seconds(DoorTime);
  }
  door->Toggle();
  if (item) ActionAreaAttachSlot::PositionItem(item, true, desiredPosition);
}

void PetCarrierSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  ShowHat(item, false);
  // If the door is shut, ToggleArea turns `Active` into `InActive`, so that the pet stays inside.
  ToggleArea(ObjectState::Active, true);
}

void PetCarrierSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  placing.Stop();
  ShowHat(item, true);
}

}  // namespace QX::Vesk::Quorra
