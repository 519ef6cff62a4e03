/*
 * Runs a soda tap for as long as a thing stands below it. Positioning a thing starts the particles
 * and schedules the sound and the filling, and taking it away stops or cancels all three. Cups
 * that are in place before the scene is ready are filled without a sound in OnSceneInitialized
 * instead.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3SodaMachineArea.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float FillDelay = 0.5f, SoundDelay = 0.1f;

}  // namespace

void QuorraFloor3SodaMachineArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("flowOutParticle", flowOutParticle)("fillColor", fillColor);
}

void QuorraFloor3SodaMachineArea::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &QuorraFloor3SodaMachineArea::OnSceneInitialized);
}

void QuorraFloor3SodaMachineArea::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.Remove(this, &QuorraFloor3SodaMachineArea::OnSceneInitialized);
  // Must come before isInit is set, as no delayed fill was scheduled for things positioned until
  // now.
  Fill(false);
  isInit = true;
}

void QuorraFloor3SodaMachineArea::Fill(bool withSound) {
  // The tap runs for anything except blots, but only an ItemDrinkable is filled.
  if (auto* cup = FirstHeld<ItemDrinkable>(this)) cup->Fill(fillColor, withSound);
}

void QuorraFloor3SodaMachineArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (item->IsBlot()) return;
  if (flowOutParticle) flowOutParticle->Play(fillColor, 0);
  if (isInit) currentInvoke = InvokeHelper::Invoke(this, &QuorraFloor3SodaMachineArea::FillItem, FillDelay);
  CallLater(&QuorraFloor3SodaMachineArea::PlaySound, SoundDelay);
}

void QuorraFloor3SodaMachineArea::PlaySound() {
  // While an ID is stored, no second sound starts. Its ID would replace the first, which could
  // then no longer be stopped.
  if (!soundID) soundID = PlaceSounds::Play("Item_SodaMachine", Transform());
}

void QuorraFloor3SodaMachineArea::StopSound() {
  if (soundID) PlaceSounds::Stop(*soundID);
  // Clearing the ID lets the next cup start the sound again.
  soundID.reset();
}

void QuorraFloor3SodaMachineArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  if (flowOutParticle) flowOutParticle->Stop();
  // A cup taken away within 0.5 seconds misses this fill, and one taken within 0.1 seconds makes
  // no sound.
  InvokeHelper::CancelInvoke(currentInvoke);
  CancelCall(&QuorraFloor3SodaMachineArea::PlaySound);
  StopSound();
}

void QuorraFloor3SodaMachineArea::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  InvokeHelper::CancelInvoke(currentInvoke);
}

}  // namespace QX::Vesk::Quorra
