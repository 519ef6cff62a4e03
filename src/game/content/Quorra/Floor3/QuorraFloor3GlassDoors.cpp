/*
 * Moves a sliding door and a freezer door, and makes the areas behind them usable only when they
 * have opened. Slide moves one leaf to the other's place, and ToggleSide then switches the
 * collider and areas of the uncovered side. The freezer's Toggle flips its state at once, but its
 * areas wait for the end of the opening animation. On shutting, they go off immediately.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3GlassDoors.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void QuorraFloor3CoffeeBarSlidingDoor::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("leftDoor", leftDoor)("rightDoor", rightDoor)("leftCollider", leftCollider)("rightCollider", rightCollider);
  d("leftAreas", leftAreas)("rightAreas", rightAreas)("duration", duration)("easeType", easeType);
  d("OnTouch", &QuorraFloor3CoffeeBarSlidingDoor::OnTouch);
}

void QuorraFloor3CoffeeBarSlidingDoor::Initialize() {
  ObjectInitializer::Initialize();
  ToggleLeftArea(false);
  ToggleRightArea(false);
  // These become the shut positions, so the leaves must stand shut in the scene at this point.
  leftPosition = leftDoor->Position();
  rightPosition = rightDoor->Position();
}

void QuorraFloor3CoffeeBarSlidingDoor::OnTouch(bool isLeft) {
  // Touches during a slide are ignored, so only one leaf moves at a time.
  if (currentTweener.IsActive()) return;
  isDoorOpened ? CloseDoor(isLeft) : OpenDoor(isLeft);
}

void QuorraFloor3CoffeeBarSlidingDoor::OpenDoor(bool isLeft) { Slide(isLeft, true); }
// An opened left leaf rests in the right one's place, and leftCollider is off. A touch on the
// right, with isLeft false, therefore has to move the left leaf back, hence the negation.
void QuorraFloor3CoffeeBarSlidingDoor::CloseDoor(bool isLeft) { Slide(!isLeft, false); }

void QuorraFloor3CoffeeBarSlidingDoor::Slide(bool left, bool open) {
  // Opening the left leaf or shutting the right one leads to rightPosition. The other two cases
  // lead to leftPosition.
  const Vec3 goal = left == open ? rightPosition : leftPosition;
  isDoorOpened = open;
  PlaceSounds::Play(open ? "General_Door_Glass_Slide_Open" : "General_Door_Glass_Slide_Close", Owner());
  currentTweener = tween::Move(left ? leftDoor : rightDoor, goal, duration).SetEase(easeType);
  // Waits for the end of the slide, so a side that is being shut stays usable until the leaf is
  // back.
  currentTweener.OnComplete([doors = Ref(this), left, open] { if (doors) doors->ToggleSide(left, open); });
}

void QuorraFloor3CoffeeBarSlidingDoor::ToggleLeftArea(bool isActive) { ToggleSide(true, isActive); }
void QuorraFloor3CoffeeBarSlidingDoor::ToggleRightArea(bool isActive) { ToggleSide(false, isActive); }

void QuorraFloor3CoffeeBarSlidingDoor::ToggleSide(bool left, bool isActive) {
  // The collider is on just when the areas are off.
  if (auto& shut = left ? leftCollider : rightCollider) shut->SetEnabled(!isActive);
  ToggleAreas(left ? leftAreas : rightAreas, isActive);
}

void QuorraFloor3CoffeeBarSlidingDoor::ToggleAreas(const std::vector<Ref<ActionArea>>& areas, bool isActive) {
  for (ActionArea* area : areas) if (area) area->ToggleArea(isActive ? ObjectState::Active : ObjectState::InActive, true);
}

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Ostrel {

void QuorraFloor3FreezerDoor::Describe(Description& d) {
  Component::Describe(d);
  d("doorClose", doorClose)("doorOpen", doorOpen)("isDoorOpen", isDoorOpen)("soundHelperPlayer", soundHelperPlayer);
  d("svgLegacyAnimator", svgLegacyAnimator)("areas", areas)("Toggle", &QuorraFloor3FreezerDoor::Toggle);
}

void QuorraFloor3FreezerDoor::Initialize() {
  // A repeated call must not subscribe again.
  if (initialized) return;
  initialized = true;
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraFloor3FreezerDoor::OnSceneInited);
}

void QuorraFloor3FreezerDoor::Toggle() {
  // These two lines need the old state. When a shut door is opened, isDoorOpen is still false
  // here, so doorClose goes off and doorOpen goes on.
  if (doorClose) doorClose->SetEnabled(isDoorOpen);
  if (doorOpen) doorOpen->SetEnabled(!isDoorOpen);
  isDoorOpen = !isDoorOpen;
  if (soundHelperPlayer) soundHelperPlayer->PlayByName(isDoorOpen ? "FreezerOpen" : "FreezerClose");
  if (!isDoorOpen) SetArea(false);
  // Without an animator there is no end to wait for, so the areas follow at once.
  if (!svgLegacyAnimator) return SetArea(isDoorOpen);
  svgLegacyAnimator->direction = isDoorOpen;
  if (isDoorOpen) svgLegacyAnimator->OnComplete.AddOnce(this, &QuorraFloor3FreezerDoor::OnAnimationComplete);
  svgLegacyAnimator->Play();
}

void QuorraFloor3FreezerDoor::OnAnimationComplete(OstrelSVGAnimator* svgAnimator) {
  svgAnimator->OnComplete.Remove(this, &QuorraFloor3FreezerDoor::OnAnimationComplete);
  // Reads the present state. If the door was shut again before the animation ended, the areas stay
  // off.
  SetArea(isDoorOpen);
}

void QuorraFloor3FreezerDoor::SetArea(bool enableArea) {
  for (ActionAreaAttach* area : areas) if (area) area->ToggleArea(enableArea ? ObjectState::Active : ObjectState::InActive, true);
}

}  // namespace QX::Vesk::Ostrel
