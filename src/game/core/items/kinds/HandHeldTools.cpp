/*
 * Switches torches, water guns, megaphones and umbrellas, with their effects and sounds, and
 * mirrors the things that point to one side. The torch and water gun need a friend to switch on
 * but not to switch off, the umbrella follows the attach and detach calls of the hand, and the
 * megaphone answers taps. Water gun and megaphone share FacesHolder, which mirrors by setting the
 * local y angle to 180 and undoes it with 0.
 */
#include "game/core/items/kinds/HandHeldTools.h"

#include "common/sound/SoundInfo.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

// Returns the id of the sound, or -1 if there is no sound manager.
int PlayItemSound(const char* name, ItemDraggable& item) {
  auto* sounds = ItemSoundManager::Instance();
  return sounds ? sounds->PlayCustomItemSound(name, &item.Owner(), true) : -1;
}

// Reads the current angles first, so that x and z are kept. The angle is set and not added: two
// calls with 180 still give 180.
void SetLocalYAngle(ItemDraggable& item, float y) {
  SceneObject& object = item.Owner();
  Vec3 angles = object.LocalRotation().ToEuler();
  angles.y = y;
  object.SetLocalRotation(Quaternion::Euler(angles));
}

}  // namespace

// For example, a usual rotation of (0, 0, 30) becomes (0, 180, 30) for the turned hand. For
// another type, or while the thing is wrapped, it stays (0, 0, 30).
Vec3 FacesHolder::Turn(const ItemDraggable& item, Vec3 usual, ItemRotationType type, ItemRotationType turnedHand) {
  if (type == turnedHand && !item.IsWrapped()) usual.y = 180;
  return usual;
}

void FacesHolder::TryMirrorInHand(ItemDraggable& item, const ActionArea* area, AnimalHandSide turnedHand) {
  // The cast gives null for a null area as well as for areas that aren't hands, so both leave the
  // thing as it is.
  auto* hand = dynamic_cast<const ActionAreaAnimalHandSlot*>(area);
  if (hand && hand->HandSide() == turnedHand) SetLocalYAngle(item, 180);
}

void FacesHolder::TurnBack(ItemDraggable& item) { SetLocalYAngle(item, 0); }

// Flashlight

void ItemFlashLight::Describe(Description& d) {
  ItemUsedInHand::Describe(d);
  d("effect", effect);
}

void ItemFlashLight::SwitchOn() {
  if (!parentAnimal) return;
  if (effect) effect->Play();
  PlayItemSound("SFX_Flashlight_On", *this);
}

// Doesn't ask for a friend, so the light also goes out once parentAnimal is empty.
void ItemFlashLight::SwitchOff() {
  if (effect) effect->Stop();
  PlayItemSound("SFX_Flashlight_Off", *this);
}

// Water gun

void ItemWaterGun::Describe(Description& d) {
  ItemUsedInHand::Describe(d);
  d("effect", effect);
}

void ItemWaterGun::SwitchOn() {
  if (!parentAnimal) return;
  if (effect) effect->Play();
  PlayItemSound("WaterGun", *this);
  // Started only if no id is kept. A second start would overwrite the id of the first sound, and
  // SwitchOff could no longer stop that one.
  if (!soundId) soundId = PlayItemSound("WateringCan", *this);
}

void ItemWaterGun::SwitchOff() {
  if (effect) effect->Stop();
  if (auto* sounds = soundId ? ItemSoundManager::Instance() : nullptr) sounds->StopCustomItemSound(*soundId);
  // Cleared even if there is no sound manager, as SwitchOn starts the water sound only while this
  // is empty.
  soundId.reset();
}

Vec3 ItemWaterGun::GetRotationByType(ItemRotationType type) {
  return FacesHolder::Turn(*this, ItemUsedInHand::GetRotationByType(type), type, ItemRotationType::RightHand);
}

void ItemWaterGun::OnItemTriggeredArea(ActionArea* area) {
  ItemUsedInHand::OnItemTriggeredArea(area);
  FacesHolder::TryMirrorInHand(*this, area, AnimalHandSide::Right);
}

void ItemWaterGun::OnWrapEffectToggled(bool wrapped, bool fromSaveData) {
  ItemUsedInHand::OnWrapEffectToggled(wrapped, fromSaveData);
  // Runs after wrapping and after unwrapping, so the angle is 0 in both cases.
  FacesHolder::TurnBack(*this);
}

// Megaphone

Vec3 ItemMegaphone::GetRotationByType(ItemRotationType type) {
  return FacesHolder::Turn(*this, ItemDraggable::GetRotationByType(type), type, ItemRotationType::RightHand);
}

void ItemMegaphone::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  FacesHolder::TryMirrorInHand(*this, area, AnimalHandSide::Right);
}

void ItemMegaphone::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  FacesHolder::TurnBack(*this);
}

// A tap during either switching sound is ignored and leaves the state alone. Otherwise the first
// tap after a reset sets isOn and plays sound 0, and the next clears it and plays sound 1. A
// missing sound is skipped, but the state still changes.
void ItemMegaphone::AnswerTap() {
  auto* sounds = ItemSoundManager::Instance();
  if (!sounds || customSounds.size() < 2) return;
  for (auto& sound : {customSounds[0], customSounds[1]})  // the other sounds belong to dragging
    if (sound && sounds->IsSoundPlaying(sound->Name())) return;
  isOn = !isOn;
  if (auto& sound = customSounds[isOn ? 0 : 1]) sounds->PlayCustomItemSound(sound->Name(), &Owner(), true);
}

void ItemMegaphone::Reset() {
  ItemDraggable::Reset();
  isOn = false;
}

// Umbrella

void Umbrella::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("animation", animation)("roof", roof);
}

// The roof follows `open` even if the umbrella has no animation. A false direction plays the
// opening backwards.
void Umbrella::Unfold(bool open) {
  if (roof) roof->SetEnabled(open);
  if (!animation) return;
  animation->direction = open;
  animation->Play();
}

void Umbrella::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  Unfold(true);
  PlayItemSound("Umbrella", *this);
}

void Umbrella::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  Unfold(false);
  PlayItemSound("Umbrella", *this);
}

void Umbrella::Reset() {
  ItemDraggable::Reset();
  if (!animation) return;
  // Unfold(false) leaves the direction backwards, so it is set forwards again here.
  animation->direction = true;
  animation->Stop();  // closes the umbrella immediately, as nothing is animated in the item pool
  animation->UpdateMesh();
}

}  // namespace QX::Vesk::Core
