/*
 * Decides when the clipper buzzes. `ToggleAnimation` is the one switch for shake, effect and
 * sound, and the other methods choose when to call it: on a finger's hold or tap, in a friend's
 * hand, at the dock, and when the clipper is hidden, wrapped or disabled. While a friend holds the
 * clipper, it listens to that friend's dock events, so `parentAnimal` must be set and cleared
 * together with these listeners.
 */
#include "game/content/Quorra/HairSalon/ShoppingQuorraHairSalonShaver.h"

#include "common/drag/QXDrag2D.h"
#include "engine/time/Time.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void ShoppingQuorraHairSalonShaver::Describe(Description& d) {
  ItemHairCutter::Describe(d);
  d("svg", svg)("effect", effect)("tapTriggerTime", tapTriggerTime);
}

void ShoppingQuorraHairSalonShaver::ToggleAnimation(bool enabled) {
  // Several events can ask for the same state; without this check, the shake and sound would
  // restart.
  if (enabled == isOn) return;
  isOn = enabled;
  shakeTween.Kill();
  // The shake may have been cut off away from the centre.
  if (svg) svg->SetLocalPosition({});
  if (isOn) {
    if (svg) shakeTween = tween::ShakePosition(svg, {0.1f, 0.1f, 0}, 1, 1000, 90).SetLoops(-1, LoopKind::Yoyo);
    if (effect) effect->Play();
    sound.Play("Item_ElectricClipper", Component::Owner());
  } else {
    if (effect) effect->Stop();
    sound.Stop();
  }
}

void ShoppingQuorraHairSalonShaver::HandleOnDragStartSpecificActions() {
  ItemHairCutter::HandleOnDragStartSpecificActions();
  dragStartT = Time::Now();
}

void ShoppingQuorraHairSalonShaver::HandleOnDraggingSpecificActions() {
  if (!isOn && Time::Now() - dragStartT > tapTriggerTime) ToggleAnimation(true);
  ItemHairCutter::HandleOnDraggingSpecificActions();
}

void ShoppingQuorraHairSalonShaver::HandleOnDragEndSpecificActions() {
  // If it is off and released after 0.1 s, it switches on; if it is on, the same tap switches it
  // off. After 1 s, dragging has already switched it on, so the release switches it off.
  ToggleAnimation(!isOn && Time::Now() - dragStartT <= tapTriggerTime);
  dragStartT = 0;
  ItemHairCutter::HandleOnDragEndSpecificActions();
}

void ShoppingQuorraHairSalonShaver::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemHairCutter::HandleOnAttachedToAnimalHand(animal);
  parentAnimal = animal;
  if (!animal) return;
  animal->OnAttachToDock.AddOnce(this, &ShoppingQuorraHairSalonShaver::StopPlaying);
  animal->OnDettachFromDock.AddOnce(this, &ShoppingQuorraHairSalonShaver::TryStartPlaying);
  // The events only tell of changes, so the present state is checked once here.
  if (IsDocked()) StopPlaying();
  else TryStartPlaying();
}

void ShoppingQuorraHairSalonShaver::HandleOnDetachedFromAnimalHand() {
  ItemHairCutter::HandleOnDetachedFromAnimalHand();
  if (drag && !drag->IsTouched()) StopPlaying();  // another thing has pushed the clipper out of the hand
  if (!parentAnimal) return;
  // Otherwise the last friend's dock would go on switching the clipper.
  parentAnimal->OnAttachToDock.Remove(this, &ShoppingQuorraHairSalonShaver::StopPlaying);
  parentAnimal->OnDettachFromDock.Remove(this, &ShoppingQuorraHairSalonShaver::TryStartPlaying);
  parentAnimal = nullptr;
}

bool ShoppingQuorraHairSalonShaver::IsDocked() const { return AnimalDock::Holds(parentAnimal); }

void ShoppingQuorraHairSalonShaver::TryStartPlaying() {
  if (parentAnimal) ToggleAnimation(true);
}

void ShoppingQuorraHairSalonShaver::ToggleObject(ObjectState state, bool withChildren) {
  ItemHairCutter::ToggleObject(state, withChildren);
  if (state != ObjectState::Active) ToggleAnimation(false);
}

void ShoppingQuorraHairSalonShaver::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemHairCutter::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) ToggleAnimation(false);
}

void ShoppingQuorraHairSalonShaver::OnDisable() {
  ToggleAnimation(false);
  ItemHairCutter::OnDisable();
}

}  // namespace QX::Vesk::Quorra
