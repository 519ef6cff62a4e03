/*
 * Switches a bubble effect and its sound on and off together. The length of a touch decides how:
 * one longer than tapTriggerTime blows while it drags the toy and stops at release, while a tap
 * flips the effect, which then runs without a finger. Deactivating or resetting the toy, or a
 * change of its wrapping, turns it off.
 */
#include "game/content/Quorra/PetStore/QuorraPetStoreBubbleBlower.h"

#include "common/sound/SoundInfo.h"
#include "engine/time/Time.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void QuorraPetStoreBubbleBlower::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("particle", particle)("tapTriggerTime", tapTriggerTime);
}

void QuorraPetStoreBubbleBlower::ToggleEffect(bool isOn) {
  isPlayingEffect = isOn;
  if (!isOn) {
    if (particle) particle->Stop();
    soundID.Stop();
    return;
  }
  if (particle) particle->Play();
  // Repeated calls with true leave a started sound running. A toy without custom sounds blows
  // silently.
  if (!soundID.IsStarted() && !CustomSounds().empty()) soundID.Play(CustomSounds().front()->Name(), Component::Owner());
}

bool QuorraPetStoreBubbleBlower::IsDragNoTap() const { return Time::Now() - dragStartT > tapTriggerTime; }

void QuorraPetStoreBubbleBlower::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  dragStartT = Time::Now();
}

void QuorraPetStoreBubbleBlower::HandleOnDraggingSpecificActions() {
  if (!isPlayingEffect && IsDragNoTap()) ToggleEffect(true);
  ItemDraggable::HandleOnDraggingSpecificActions();
}

void QuorraPetStoreBubbleBlower::HandleOnDragEndSpecificActions() {
  // Must be worked out before dragStartT is cleared and before the base call, as the flag holds
  // back AnswerTap only until that call returns. A touch from 10.0 to 10.1 seconds is a tap; one
  // until 10.5 has blown and ends the effect, even if an earlier tap had switched it on.
  hasBlown = IsDragNoTap();
  if (isPlayingEffect && hasBlown) ToggleEffect(false);
  dragStartT = 0;
  ItemDraggable::HandleOnDragEndSpecificActions();
  hasBlown = false;
}

void QuorraPetStoreBubbleBlower::AnswerTap() {
  if (!hasBlown) ToggleEffect(!isPlayingEffect);
}

void QuorraPetStoreBubbleBlower::ToggleObject(ObjectState state, bool withChildren) {
  if (state != ObjectState::Active) ToggleEffect(false);
  ItemDraggable::ToggleObject(state, withChildren);
}

void QuorraPetStoreBubbleBlower::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ToggleEffect(false);
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
}

void QuorraPetStoreBubbleBlower::Reset() {
  ToggleEffect(false);
  ItemDraggable::Reset();
}

}  // namespace QX::Vesk::Quorra
