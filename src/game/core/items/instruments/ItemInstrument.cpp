#include "game/core/items/instruments/ItemInstrument.h"

#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InstrumentMusicPlayer.h"

namespace QX::Vesk::Core {
namespace {

constexpr float SmileOn = 0.5f;

}  // namespace

void ItemInstrument::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("instrumentType", instrumentType)("notes", notes);
}

// In and out of a hand

void ItemInstrument::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  ListenToAnimalEvent(animal);
  if (!IsDocked() && IsAwake()) TryStartPlaying();
}

void ItemInstrument::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  StopPlaying();
  CleanAnimalEvent();
}

void ItemInstrument::OnWrapEffectToggled(bool wrapped, bool fromSaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, fromSaveData);
  StopPlaying();
  CleanAnimalEvent();
}

void ItemInstrument::Reset() {
  StopInstrumentWithAnimal();
  ItemDraggable::Reset();
}

void ItemInstrument::OnDestroy() {
  StopPlaying();
  ItemDraggable::OnDestroy();
}

void ItemInstrument::ListenToAnimalEvent(Animal* animal) {
  CleanAnimalEvent();
  parentAnimal = animal;
  if (!animal) return;
  animal->OnAttachToDock.Add(this, &ItemInstrument::StopPlaying);
  animal->OnDettachFromDock.Add(this, &ItemInstrument::TryStartPlaying);
  animal->OnAnimalSleep.Add(this, &ItemInstrument::StopPlaying);
  animal->OnAnimalWeekUp.Add(this, &ItemInstrument::TryStartPlaying);
}

void ItemInstrument::CleanAnimalEvent() {
  if (!parentAnimal) return;
  for (auto* event : {&parentAnimal->OnAttachToDock, &parentAnimal->OnDettachFromDock, &parentAnimal->OnAnimalSleep,
                      &parentAnimal->OnAnimalWeekUp})
    event->RemoveAll(this);
  parentAnimal = nullptr;
}

bool ItemInstrument::IsDocked() const { return AnimalDock::Holds(parentAnimal); }

bool ItemInstrument::IsAwake() const {
  auto* limbs = parentAnimal ? parentAnimal->AnimalLimpManager() : nullptr;
  return limbs && limbs->CurrentPose() != AnimalPose::Sleep;
}

// Playing

void ItemInstrument::TryStartPlaying() {
  if (playing || !parentAnimal || IsWrapped()) return;
  playing = true;
  DoStartPlayingAction();
  if (notes) notes->Play();
  SetAnimalHappy();
  if (auto* look = parentAnimal->AnimalVisual()) look->OnFaceTypeChanged.AddOnce(this, &ItemInstrument::KeepSmiling);
  if (auto* music = InstrumentMusicPlayer::Instance()) music->AddInstrument(*this);
}

void ItemInstrument::StopPlaying() {
  if (!playing) return;
  playing = false;
  DoStopPlayingAction();
  if (notes) notes->Stop();
  if (auto* look = parentAnimal ? parentAnimal->AnimalVisual() : nullptr) look->OnFaceTypeChanged.RemoveAll(this);
  SetAnimalNormal();
  if (auto* music = InstrumentMusicPlayer::Instance()) music->RemoveInstrument(*this);
}

void ItemInstrument::KeepSmiling(AnimalFaceType face) {
  if (face == AnimalFaceType::Normal) SetAnimalHappy();
}

void ItemInstrument::SetAnimalHappy() {
  if (IsAwake() && parentAnimal->AnimalVisual()) parentAnimal->AnimalVisual()->SetFace(AnimalFaceType::Happy, 0);
}
void ItemInstrument::SetAnimalNormal() {
  if (IsAwake() && parentAnimal->AnimalVisual()) parentAnimal->AnimalVisual()->SetFace(AnimalFaceType::Happy, SmileOn);
}

}  // namespace QX::Vesk::Core
