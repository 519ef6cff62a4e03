/*
 * Moves a door and keeps its animation, the areas behind it and its sound in step with isOpen.
 * Changes during play go through ToggleDoor(bool), which sets isOpen first because the steps after
 * it read the new value. While an animation runs, isAnimating blocks further changes until
 * OnAnimationComplete clears it; without an animation it stays false. Held things and keys take
 * the same path through OpenForHeld, ShutAgain and OnKeyHeld.
 */
#include "game/core/scenes/helpers/DoorMechanism.h"

#include <algorithm>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {

void DoorMechanism::Describe(Description& d) {
  Component::Describe(d);
  d("isOpen", isOpen)("disabledAreasWhenClosed", disabledAreasWhenClosed)("animation", animation)("openSound", openSound);
  d("closeSound", closeSound)("OnDoorOpen", OnDoorOpen)("OnDoorClose", OnDoorClose)("OnDoorCloseComplete", OnDoorCloseComplete);
  d("isHideItemsWhenClosed", isHideItemsWhenClosed)("opensFor", opensFor)("closesAfter", closesAfter)("lock", lock);
  d("ToggleDoor", static_cast<void (DoorMechanism::*)()>(&DoorMechanism::ToggleDoor));
  d("OpenDoor", &DoorMechanism::OpenDoor)("CloseDoor", &DoorMechanism::CloseDoor);
}

void DoorMechanism::Initialize() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &DoorMechanism::InitializeVisualAndAreas);
  if (opensFor) opensFor->OnItemHoveringInArea.AddOnce(this, &DoorMechanism::OnItemHeldBefore);
  if (lock) lock->OnItemHoveringInArea.AddOnce(this, &DoorMechanism::OnKeyHeld);
}

void DoorMechanism::OnItemHeldBefore(ItemDraggable* item) { HeldOver(*item, *opensFor, closesAfter > 0 ? closesAfter : Lingers); }

void DoorMechanism::OnKeyHeld(ItemDraggable* key) {
  if (key->CheckIfMeantFor(*lock)) OpenDoor();
}

void DoorMechanism::OpenForHeld() {
  // Counted before the door opens, so that ShutAgain can tell whether something was put in. With 2
  // things at the opening and 3 now, the door stays open; with 2 or fewer it closes. A positive
  // closesAfter closes it in either case.
  thingsAtOpening = ThingsBehind();
  OpenDoor();
}

void DoorMechanism::ShutAgain() {
  if (closesAfter > 0 || ThingsBehind() <= thingsAtOpening) CloseDoor();
}

size_t DoorMechanism::ThingsBehind() const {
  size_t count = 0;
  for (ActionArea* area : disabledAreasWhenClosed)
    if (auto* shelf = dynamic_cast<ActionAreaAttach*>(area)) count += shelf->PossessedObjects().size();
  return count;
}

void DoorMechanism::InitializeVisualAndAreas() {
  ToggleVisual();
  ToggleAreas();
  // ToggleVisual() has just set this. Clearing it lets the door be used at once, without waiting
  // for the animation that only shows the initial state.
  isAnimating = false;
  // ToggleAreas() leaves things visible if there is an animation, to be hidden at its end. At the
  // start they must be hidden immediately.
  if (isHideItemsWhenClosed && !isOpen) SetAreas(ObjectState::InActiveAndHiding);
}

void DoorMechanism::ToggleDoor() {
  if (!isAnimating) ToggleDoor(!isOpen);
}

void DoorMechanism::ToggleDoor(bool open) {
  if (isAnimating || open == isOpen) return;
  isOpen = open;
  ToggleVisual();
  ToggleAreas();
  PlayDoorSound();
  isOpen ? OnDoorOpen() : OnDoorClose();
}

void DoorMechanism::ToggleDoor(bool open, bool forceToggle) {
  if (forceToggle) {
    isAnimating = false;
    // The end of the interrupted movement must not count as the end of the new one. ToggleVisual()
    // adds the listener again.
    if (animation) animation->OnComplete.Remove(this, &DoorMechanism::OnAnimationComplete);
  }
  ToggleDoor(open);
}

void DoorMechanism::ToggleVisual() {
  if (!animation) return;
  animation->direction = isOpen;
  animation->Play();
  isAnimating = true;
  animation->OnComplete.AddOnce(this, &DoorMechanism::OnAnimationComplete);
}

void DoorMechanism::OnAnimationComplete(OstrelSVGAnimator* animator) {
  isAnimating = false;
  animator->OnComplete.Remove(this, &DoorMechanism::OnAnimationComplete);
  if (isOpen) return;
  if (isHideItemsWhenClosed) SetAreas(ObjectState::InActiveAndHiding);
  OnDoorCloseComplete();  // must come last, as a listener may open the door again
}

void DoorMechanism::ToggleAreas() {
  // With an animation, the things stay visible until OnAnimationComplete hides them. Without one
  // that call never comes, so they are hidden here.
  const bool isShutAtOnce = isHideItemsWhenClosed && !animation;
  SetAreas(isOpen ? ObjectState::Active : isShutAtOnce ? ObjectState::InActiveAndHiding : ObjectState::InActive);
}

// Taking the larger state relies on the order of ObjectState, in which a more restricted state
// must have a higher value.
void DoorMechanism::SetAreas(ObjectState state) {
  // A box may be out of reach, for example behind the bars of a cell. Then its contents are, too, even if the box is open.
  for (ActionArea* area : disabledAreasWhenClosed)
    if (area) area->ToggleArea(area->Owner() ? std::max(state, area->Owner()->InnerState()) : state, true);
}

void DoorMechanism::PlayDoorSound() {
  // Ends the previous sound, so that opening and closing quickly doesn't play both at once.
  PlaceSounds::Stop(soundID);
  soundID = PlaceSounds::Play(isOpen ? openSound : closeSound, Owner());
}

}  // namespace QX::Vesk::Core
