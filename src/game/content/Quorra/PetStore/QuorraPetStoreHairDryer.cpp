/*
 * Runs a hair dryer's sound and particles according to who holds it. A finger starts it; a friend
 * keeps it on unless asleep or docked, and the friend's dock and sleep events switch it from then
 * on. StopPlaying uses parentAnimal to tell whether a friend still needs the dryer after the
 * finger lets go, and ForgetHolder clears that link together with the listeners.
 */
#include "game/content/Quorra/PetStore/QuorraPetStoreHairDryer.h"

#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void QuorraPetStoreHairDryer::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("particle", particle);
}

void QuorraPetStoreHairDryer::TryStartPlaying() {
  // Drag start and OnTaken may both call this, and the second call must not start the sound again.
  if (isOn) return;
  isOn = true;
  if (particle) particle->Play();
  customSound.Play(soundName, Component::Owner());
}

void QuorraPetStoreHairDryer::StopPlaying() {
  if (!parentAnimal || IsDocked()) ForceStopPlaying();
}

void QuorraPetStoreHairDryer::ForceStopPlaying() {
  isOn = false;
  customSound.Stop();
  if (particle) particle->Stop();
}

bool QuorraPetStoreHairDryer::IsDocked() const { return AnimalDock::Holds(parentAnimal); }

void QuorraPetStoreHairDryer::Update() {
  // Covers starts that don't look at the dock, such as OnAnimalWeekUp from a friend who wakes up
  // while docked.
  if (isOn && IsDocked()) ForceStopPlaying();
}

void QuorraPetStoreHairDryer::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  TryStartPlaying();
}

void QuorraPetStoreHairDryer::OnTaken() {
  ItemDraggable::OnTaken();
  TryStartPlaying();  // needed again, as the dryer stops when it leaves a friend's hand
}

void QuorraPetStoreHairDryer::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  // Comes after the base call, so that if the drop has put the dryer into a friend's hand,
  // parentAnimal is set and the dryer keeps blowing.
  StopPlaying();
}

void QuorraPetStoreHairDryer::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  // Removes the former holder's listeners before parentAnimal is overwritten; otherwise that
  // friend's naps would go on switching this dryer.
  ForgetHolder();
  parentAnimal = animal;
  if (!animal) return;
  animal->OnAttachToDock.AddOnce(this, &QuorraPetStoreHairDryer::ForceStopPlaying);
  animal->OnAnimalSleep.AddOnce(this, &QuorraPetStoreHairDryer::ForceStopPlaying);
  animal->OnDettachFromDock.AddOnce(this, &QuorraPetStoreHairDryer::TryStartPlaying);
  animal->OnAnimalWeekUp.AddOnce(this, &QuorraPetStoreHairDryer::TryStartPlaying);
  const auto* limbs = animal->AnimalLimpManager();
  // A friend without an AnimalLimpManager counts as awake.
  if (!IsDocked() && (!limbs || limbs->CurrentPose() != AnimalPose::Sleep)) TryStartPlaying();
  else ForceStopPlaying();
}

void QuorraPetStoreHairDryer::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  // StopPlaying wouldn't do here: parentAnimal is still set, so outside the dock it would leave
  // the dryer on.
  ForceStopPlaying();
  ForgetHolder();
}

void QuorraPetStoreHairDryer::ForgetHolder() {
  if (!parentAnimal) return;
  for (auto* event : {&parentAnimal->OnAttachToDock, &parentAnimal->OnDettachFromDock, &parentAnimal->OnAnimalSleep, &parentAnimal->OnAnimalWeekUp})
    event->RemoveAll(this);
  parentAnimal = nullptr;
}

void QuorraPetStoreHairDryer::Reset() {
  ItemDraggable::Reset();
  ForgetHolder();
  ForceStopPlaying();
}

}  // namespace QX::Vesk::Quorra
