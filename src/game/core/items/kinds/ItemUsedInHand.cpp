/*
 * Switches a thing on and off according to the state of the animal that holds it. Taking it in a
 * hand stores the holder in `parentAnimal` and subscribes to her dock and sleep events, which call
 * SwitchOn() and SwitchOff(). Losing the hand, wrapping and Reset() all end in LeaveHolder(),
 * which undoes both.
 */
#include "game/core/items/kinds/ItemUsedInHand.h"

#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalLimpManager.h"

namespace QX::Vesk::Core {

bool ItemUsedInHand::IsDocked() const { return AnimalDock::Holds(parentAnimal); }

bool ItemUsedInHand::IsAwake() const {
  auto* limbs = parentAnimal ? parentAnimal->AnimalLimpManager() : nullptr;
  // A holder without a limb manager counts as awake.
  return parentAnimal && (!limbs || limbs->CurrentPose() != AnimalPose::Sleep);
}

void ItemUsedInHand::Rest(bool rests) {
  // Switching off needs no holder, but switching on does: if a curtain opens while she sleeps, the
  // thing stays off.
  if (rests) SwitchOff();
  else if (parentAnimal && !IsDocked() && IsAwake()) SwitchOn();
}

void ItemUsedInHand::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  // The subscriptions to an earlier holder must go before `parentAnimal` is replaced, or her
  // events would still switch the thing.
  LeaveHolder();
  parentAnimal = animal;
  if (!animal) return;
  animal->OnAttachToDock.Add(this, &ItemUsedInHand::SwitchOff);
  animal->OnDettachFromDock.Add(this, &ItemUsedInHand::SwitchOn);
  animal->OnAnimalSleep.Add(this, &ItemUsedInHand::SwitchOff);
  animal->OnAnimalWeekUp.Add(this, &ItemUsedInHand::SwitchOn);
  if (!IsDocked() && IsAwake()) SwitchOn();
}

void ItemUsedInHand::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  // SwitchOff() comes before LeaveHolder(), so derived classes can still use `parentAnimal` in it.
  SwitchOff();
  LeaveHolder();
}

void ItemUsedInHand::OnWrapEffectToggled(bool wrapped, bool fromSaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, fromSaveData);
  if (!fromSaveData) SwitchOff();
  LeaveHolder();
}

void ItemUsedInHand::Reset() {
  if (parentAnimal) SwitchOff();
  LeaveHolder();
  ItemDraggable::Reset();
}

void ItemUsedInHand::LeaveHolder() {
  // This makes repeated calls harmless, such as a Reset() after the hand has already let go.
  if (!parentAnimal) return;
  for (auto* event : {&parentAnimal->OnAttachToDock, &parentAnimal->OnDettachFromDock, &parentAnimal->OnAnimalSleep,
                      &parentAnimal->OnAnimalWeekUp})
    event->RemoveAll(this);
  parentAnimal = nullptr;
}

}  // namespace QX::Vesk::Core
