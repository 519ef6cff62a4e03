/*
 * Gives household items their reactions to being dragged, tapped, wrapped or reset. The clock,
 * robot and lamp act when a drag starts, while the phone answers taps. The clock and phone keep a
 * soundID, with -1 for none, so that a ring can be cut short. The fork saves its type and picks
 * its picture from it, and the shaker supplies its own sound and particles to the rotating base.
 */
#include "game/content/Ostrel/House1/Gadgets.h"

#include "common/sound/SoundInfo.h"
#include "engine/drawing/Animation.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/ObjectTappable.h"
#include "game/core/scenes/helpers/AnimationHelpers.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/helpers/ToggleHelpers.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float RingDelay = 0.2f;

}  // namespace

// Alarm clock

void OstrelHouse1AlramClock::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("animation", animation)("particle", particle);
}

void OstrelHouse1AlramClock::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  // Cancels a start that is still waiting, so several quick drags lead to one ring, 0.2 s after
  // the last of them.
  start.Stop();
  start = InvokeExtensions::Invoke(this, [this] { PlayAnimation(); }, RingDelay);
}

// Without an animation or a first custom sound nothing happens, and a clock that is already
// ringing isn't restarted.
void OstrelHouse1AlramClock::PlayAnimation() {
  if (!animation || animation->IsPlaying() || customSounds.empty() || !customSounds[0]) return;
  animation->Play();
  if (particle) particle->Play();
  soundID = ThingSounds::Play(customSounds[0]->Name(), Owner());
  const auto& clips = customSounds[0]->audioClips;
  stop.Stop();
  // The animation lasts as long as the first audio clip: a 3 s clip schedules the stop after 3 s.
  // A missing clip gives a delay of 0.
  stop = InvokeExtensions::Invoke(this, [this] { StopAnimation(); }, clips.empty() || !clips[0] ? 0 : clips[0]->Length());
}

// Clears soundID without stopping the sound, which suits the timed end, when the clip has run its
// length. Anyone who cuts the ring short must stop the sound before calling this.
void OstrelHouse1AlramClock::StopAnimation() {
  if (animation) {
    animation->Stop();
    // The animation can be stopped in the middle of a shake, so the clock is set upright again.
    animation->Owner().SetLocalRotation({});
  }
  if (particle) particle->Stop();
  soundID = -1;
}

void OstrelHouse1AlramClock::OnDisable() {
  ItemDraggable::OnDisable();
  // Must come before StopAnimation, which overwrites the id that is needed here.
  ThingSounds::Stop(soundID);
  StopAnimation();
}

void OstrelHouse1AlramClock::Reset() {
  ItemDraggable::Reset();
  // Both timers are cancelled, so a clock that has been reset neither starts ringing later nor
  // gets a late stop.
  start.Stop();
  stop.Stop();
  ThingSounds::Stop(soundID);
  StopAnimation();
}

// Phone

void OstrelHouse1Phone::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("particleEffect", particleEffect)("onScreenEffect", onScreenEffect);
}

void OstrelHouse1Phone::Initialize() {
  ItemDraggable::Initialize();
  if (effectManager) effectManager->OnWrapEffectToggled.AddOnce(this, &OstrelHouse1Phone::OnWrapToggled);
}

// Wrapping turns the phone off. Unwrapping does nothing, so it stays off until it is switched on
// again.
void OstrelHouse1Phone::OnWrapToggled(bool wrapped, bool) {
  if (wrapped) SetOff();
}

void OstrelHouse1Phone::AnswerTap() { ToggleState(); }

void OstrelHouse1Phone::SetOn() {
  if (particleEffect) particleEffect->Play();
  if (onScreenEffect) onScreenEffect->SetActive(true);
  soundID = ThingSounds::Play("Phone", Owner());
  isOn = true;
}

void OstrelHouse1Phone::SetOff() {
  if (particleEffect) particleEffect->Stop();
  if (onScreenEffect) onScreenEffect->SetActive(false);
  StopRinging();
  isOn = false;
}

void OstrelHouse1Phone::StopRinging() {
  ThingSounds::Stop(soundID);
  soundID = -1;
}

// Leaving the active state only silences the ring. isOn, the screen and the particles aren't
// changed here.
void OstrelHouse1Phone::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  if (state != ObjectState::Active) StopRinging();
}

void OstrelHouse1Phone::Reset() {
  ItemDraggable::Reset();
  SetOff();
}

// Robot

void OstrelHouse1Robot::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("leftHand", leftHand)("rightHand", rightHand)("eyes", eyes);
}

void OstrelHouse1Robot::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  PlayRobotAnimation();
}

// The hands and eyes are optional, and the sound plays even if they are missing.
void OstrelHouse1Robot::PlayRobotAnimation() {
  if (leftHand) leftHand->Play();
  if (rightHand) rightHand->Play();
  if (eyes) eyes->PlayIndex(0);
  ThingSounds::Play("Robot", Owner(), false);
}

// Lamp

void OstrelHouse1LightingItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("toggleActiveHelper", toggleActiveHelper)("tapArea", tapArea)("OnAreaTap", &OstrelHouse1LightingItem::OnAreaTap);
}

// The lamp switches only while it is active, so a drag in another state leaves the light as it is.
void OstrelHouse1LightingItem::DoToggle() {
  if (toggleActiveHelper && InnerState() == ObjectState::Active) toggleActiveHelper->Toggle();
}

void OstrelHouse1LightingItem::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  DoToggle();
}

void OstrelHouse1LightingItem::SwitchBack() {
  if (toggleActiveHelper) toggleActiveHelper->Reset();
}

void OstrelHouse1LightingItem::Reset() {
  ItemDraggable::Reset();
  SwitchBack();
}

// Runs for wrapping and unwrapping alike, so the light returns to its initial state both times.
void OstrelHouse1LightingItem::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  SwitchBack();
}

void OstrelHouse1LightingItem::ToggleObject(ObjectState state, bool withChildren) {
  // The light is set back before the base hides the lamp. Other state changes keep it as it is.
  if (state == ObjectState::InActiveAndHiding) SwitchBack();
  ItemDraggable::ToggleObject(state, withChildren);
}

// Fork

void OstrelHouse1ForkSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("forkType", forkType);
}

void OstrelHouse1Fork::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("visual", visual)("currentForkType", currentForkType)("svgAssetList", svgAssetList);
}

// The fork type serves as an index into svgAssetList. With three pictures, types 0 to 2 are valid,
// and any other value keeps the current picture.
void OstrelHouse1Fork::UpdateVisual() {
  const int type = static_cast<int>(currentForkType);
  if (visual && type >= 0 && type < static_cast<int>(svgAssetList.size())) visual->picture = svgAssetList[type];
}

void OstrelHouse1Fork::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<OstrelHouse1ForkSaveData>("a fork", *this, data);
  ItemDraggable::ApplySaveData(data);
  // The type must be restored before UpdateVisual, which reads it to choose the picture.
  currentForkType = record->forkType;
  UpdateVisual();
}

std::shared_ptr<SaveData> OstrelHouse1Fork::GetSaveData() {
  auto record = Extend<OstrelHouse1ForkSaveData>(ItemDraggable::GetSaveData());
  record->forkType = currentForkType;
  return record;
}

// Salt and pepper

void OstrelHouse1SaltPepperBottle::Describe(Description& d) {
  ItemRotateWhenDrag::Describe(d);
  d("particle", particle);
}

// The requested name is ignored, so whatever sound the base asks for, "Pepper" is played.
void OstrelHouse1SaltPepperBottle::PlaySound(const std::string&) { ItemRotateWhenDrag::PlaySound("Pepper"); }
void OstrelHouse1SaltPepperBottle::PlayParticle() {
  if (particle) particle->Play();
}
void OstrelHouse1SaltPepperBottle::StopParticel() {
  if (particle) particle->Stop();
}

}  // namespace QX::Vesk::Ostrel
