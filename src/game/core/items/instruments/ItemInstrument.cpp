/*
 * Starts and stops the notes, the friend's smile and the entry in the music player together. The
 * `playing` flag keeps starts and stops in pairs, so repeated calls do nothing.
 */
#include "game/core/items/instruments/ItemInstrument.h"

#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InstrumentMusicPlayer.h"

namespace QX::Vesk::Core {
namespace {

constexpr float SmileOn = 0.5f;

}  // namespace

void ItemInstrument::Describe(Description& d) {
  ItemUsedInHand::Describe(d);
  d("instrumentType", instrumentType)("notes", notes);
}

void ItemInstrument::OnDestroy() {
  // Must run before the base class cleans up, as it still needs the friend, and the face event and
  // music player must let go of this instrument.
  StopPlaying();
  ItemUsedInHand::OnDestroy();
}

void ItemInstrument::TryStartPlaying() {
  if (playing || !parentAnimal) return;
  playing = true;
  if (notes) notes->Play();
  SetAnimalHappy();
  if (auto* look = parentAnimal->AnimalVisual()) look->OnFaceTypeChanged.AddOnce(this, &ItemInstrument::KeepSmiling);
  if (auto* music = InstrumentMusicPlayer::Instance()) music->AddInstrument(*this);
}

void ItemInstrument::StopPlaying() {
  if (!playing) return;
  playing = false;
  if (notes) notes->Stop();
  // The handler is removed before the face is set for the last time, so that KeepSmiling can't
  // bring the smile back after playing has ended.
  if (auto* look = parentAnimal ? parentAnimal->AnimalVisual() : nullptr) look->OnFaceTypeChanged.RemoveAll(this);
  SetAnimalNormal();
  if (auto* music = InstrumentMusicPlayer::Instance()) music->RemoveInstrument(*this);
}

void ItemInstrument::KeepSmiling(AnimalFaceType face) {
  // Other expressions may run their course. The smile returns only when the face goes back to
  // Normal.
  if (face == AnimalFaceType::Normal) SetAnimalHappy();
}

void ItemInstrument::SetAnimalHappy() {
  if (IsAwake() && parentAnimal->AnimalVisual()) parentAnimal->AnimalVisual()->SetFace(AnimalFaceType::Happy, 0);
}
void ItemInstrument::SetAnimalNormal() {
  // Despite the method's name, this also sets Happy, but passes SmileOn instead of 0.
  if (IsAwake() && parentAnimal->AnimalVisual()) parentAnimal->AnimalVisual()->SetFace(AnimalFaceType::Happy, SmileOn);
}

}  // namespace QX::Vesk::Core
