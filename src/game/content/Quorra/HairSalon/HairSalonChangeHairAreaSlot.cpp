/*
 * Runs a hair machine with two controls: a button steps through the styles on a display, and a tap
 * on the machine gives the displayed style to the animal in the slot. The two share
 * currentHairStyle, which OnTapButton sets and TryChangeHair reads. The timed parts are routines.
 * While the success or failure sequence runs, machineIsBusy keeps the style fixed and blocks
 * another start, so each sequence must clear it at its end.
 */
#include "game/content/Quorra/HairSalon/HairSalonChangeHairAreaSlot.h"

#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char *HairMachineOn = "Item_HairMachine_On", *HairMachineOff = "Item_HairMachine_Off",
                     *HairMachineBreak = "Item_HairMachine_Break", *HairMachineTimerDone = "Item_HairMachine_Timer_Done",
                     *HairMachineNew = "General_Light_On";
// Heights of the machine's head piece in units: raised, and lowered.
constexpr float headMachinePos1 = 9.2f, headMachinePos2 = 7.66f;
constexpr int FirstStyle = static_cast<int>(AnimalHairType::HairStyle1);

void Play(SimpleParticlePlayer* particles) { if (particles) particles->Play(); }
void Stop(SimpleParticlePlayer* particles) { if (particles) particles->Stop(); }

}  // namespace

void HairSalonChangeHairAreaSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("ButtonNormal", ButtonNormal)("ButtonPressed", ButtonPressed)("ButtonSvg", ButtonSvg);
  d("sucessAnimLength", sucessAnimLength)("headMachineRoot", headMachineRoot)("chairRoot", chairRoot);
  d("currentStyleDisplayFront", currentStyleDisplayFront)("currentStyleDisplayBack", currentStyleDisplayBack);
  d("SteamParticles", SteamParticles)("LightParticles", LightParticles)("FailParticles", FailParticles);
  d("blockingCollider", blockingCollider)("originalCollider", originalCollider);
  d("OnTapButton", &HairSalonChangeHairAreaSlot::OnTapButton);
  d("OnTapchangeHairModule", &HairSalonChangeHairAreaSlot::OnTapchangeHairModule);
}

void HairSalonChangeHairAreaSlot::Initialize() {
  ActionAreaAttachSlot::Initialize();
  // The count serves as the upper limit for style numbers, which works only if the enum's values
  // run from 0 without gaps.
  hairTypeAmount = static_cast<int>(EnumOf(AnimalHairType{}).members.size());
  SetWorking(false);
  initialized = true;
  // A roll below FirstStyle is raised to it, so the display starts with a real style.
  currentHairStyle = std::max(Random::Range(static_cast<int>(AnimalHairType::Bald), hairTypeAmount), FirstStyle);
  SetPreviewHair(currentHairStyle);
}

void HairSalonChangeHairAreaSlot::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  // The routines stop first, so that none is left to add a tween once the list has been emptied.
  StopRoutines();
  KillAllTweens();
}

Animal* HairSalonChangeHairAreaSlot::GetTargetAnimal() const { return FirstHeld<Animal>(this); }

/// Completes all movements, so that shaken parts return to their places.
void HairSalonChangeHairAreaSlot::KillAllTweens() {
  // The list is emptied before the first tween completes, so the loop runs over a copy that
  // nothing else can change.
  for (auto& tween : std::exchange(chairTweens, {})) tween.Kill(true);
}

void HairSalonChangeHairAreaSlot::SetWorking(bool works) {
  machineIsBusy = works;
  if (blockingCollider) blockingCollider->SetEnabled(works);
  if (originalCollider) originalCollider->SetEnabled(!works);
}

// Choosing a hair style

void HairSalonChangeHairAreaSlot::SetPreviewHair(int hairId) {
  const auto& catalogue = AnimalPartsManager::Instance();
  const auto* hair = catalogue.GetHairData(static_cast<AnimalHairType>(hairId));
  // A style without data leaves the old preview on the display.
  if (!hair) return;
  const auto show = [&](PictureRenderer* display, const LatePicture& picture) {
    if (!display) return;
    display->color = catalogue.GetHairColorData(hair->DefaultColor());
    display->picture = picture;
  };
  show(currentStyleDisplayBack, hair->BackHairSVG());
  show(currentStyleDisplayFront, hair->FrontHairSVG());
}

void HairSalonChangeHairAreaSlot::OnTapButton() {
  if (!initialized) return;
  if (!machineIsBusy) {
    const int next = currentHairStyle + 1;
    // Wraps round to FirstStyle after the last style. For example, with 10 enum members, a tap at
    // style 9 makes next 10, which equals hairTypeAmount, so FirstStyle follows.
    currentHairStyle = next == hairTypeAmount || currentHairStyle == 0 ? FirstStyle : next;
    SetPreviewHair(currentHairStyle);
    PlaceSounds::Play(HairMachineNew, Transform());
  }
  // The button also moves while the machine is busy; only the change of style is held back.
  StartRoutine(ButtonSequence());
}

Routine HairSalonChangeHairAreaSlot::ButtonSequence() {
  if (!ButtonSvg) co_return;
  ButtonSvg->picture = ButtonPressed;
  co_await Seconds(0.35f);
  ButtonSvg->picture = ButtonNormal;
}

// The hair machine

void HairSalonChangeHairAreaSlot::OnTapchangeHairModule() {
  if (machineIsBusy) return;
  // Parts still moving from the last run jump to their end positions, so that new movements start
  // from there.
  KillAllTweens();
  const auto* target = GetTargetAnimal();
  // An empty slot plays the failure. If the slot holds something other than an animal, or a secret
  // animal, nothing happens.
  if (PossessedObjects().empty()) StartRoutine(FailedSequence());
  else if (target && !target->IsSecretAnimal()) StartRoutine(HeadPieceSequence());
}

// All waits but the fixed 0.3 s rise scale with sucessAnimLength. If that is 2.1, the head piece
// comes down in 0.35 s, the hair changes at 2.1 s, the timer sounds at 2.4 s, the piece starts to
// rise at 3.1 s, and the animal is active again at 3.8 s.
Routine HairSalonChangeHairAreaSlot::HeadPieceSequence() {
  SetWorking(true);
  Play(SteamParticles);
  Play(LightParticles);
  PlaceSounds::Play(HairMachineBreak, Transform());
  if (headMachineRoot) chairTweens.push_back(tween::MoveLocalY(headMachineRoot, headMachinePos2, sucessAnimLength / 6));
  const Ref<Animal> target = GetTargetAnimal();
  if (target) target->ToggleObject(ObjectState::InActive, true);
  co_await Seconds(sucessAnimLength);

  // The animal may have left the slot during the wait. Then its hair stays as it was, but the
  // machine still finishes its run.
  if (Holds(target)) TryChangeHair(target);
  co_await Seconds(sucessAnimLength / 7);
  PlaceSounds::Play(HairMachineTimerDone, Transform());
  co_await Seconds(sucessAnimLength / 3);

  if (headMachineRoot) chairTweens.push_back(tween::MoveLocalY(headMachineRoot, headMachinePos1, 0.3f));
  Stop(SteamParticles);
  Stop(LightParticles);
  PlaceSounds::Play(HairMachineOff, Transform());
  co_await Seconds(sucessAnimLength / 3);

  // Done even if the slot no longer holds the animal, as it would otherwise stay inactive.
  if (target) target->ToggleObject(ObjectState::Active, true);
  SetWorking(false);
}

void HairSalonChangeHairAreaSlot::TryChangeHair(Animal* animal) {
  auto* visual = animal ? animal->AnimalVisual() : nullptr;
  if (!visual) return;
  const auto newStyle = static_cast<AnimalHairType>(currentHairStyle);
  // A default colour depends on the style, so it would change with the new hair. The colour the
  // animal shows now is therefore stored as its own first. A bald animal shows none and takes the
  // new style's default. A colour that was already chosen is kept.
  if (visual->GetHairColor() == AnimalHairColorType::Default) {
    const auto& catalogue = AnimalPartsManager::Instance();
    const auto type = visual->GetAnimalType();
    const auto worn = catalogue.ResolveHair(type, visual->GetHairType());
    const auto* hair = catalogue.GetHairData(newStyle);
    if (worn != AnimalHairType::Bald) visual->SetHairColor(catalogue.ResolveHairColor(type, worn, AnimalHairColorType::Default), true);
    else if (hair) visual->SetHairColor(hair->DefaultColor(), true);
  }
  // Must come last, because the colour above is worked out from the old style.
  visual->SetHairType(newStyle);
}

Routine HairSalonChangeHairAreaSlot::FailedSequence() {
  // Sets only the flag, not SetWorking, so the colliders stay as they are during a failure.
  machineIsBusy = true;
  Play(FailParticles);
  for (auto& part : {headMachineRoot, chairRoot})
    if (part) part->SetLocalScale({1, 1, 1});
  PlaceSounds::Play(HairMachineOn, Transform());
  // The shake lasts 1.5 s, but the waits add up to 0.75 + 2 * 0.35 = 1.45 s. A tap right after
  // them may find it still running, and KillAllTweens then completes it.
  if (headMachineRoot) chairTweens.push_back(tween::ShakePosition(headMachineRoot, {0.6f, 0.6f, 0}, 1.5f, 15, 90));
  co_await Seconds(0.75f);
  for (int i = 0; i < 2; ++i) {
    if (chairRoot) chairTweens.push_back(tween::PunchScale(chairRoot, {0.2f, 0.2f, 0.2f}, 0.25f, 0, 1));
    co_await Seconds(0.35f);
  }
  Stop(FailParticles);
  machineIsBusy = false;
}

}  // namespace QX::Vesk::Quorra
