/*
 * Starts the music once a violin and an animal are both in their areas, and stops it when anything
 * is detached from either one. Each arrival handler passes on its own item and looks up the
 * partner in the other area, so the order of arrival doesn't matter. The flag isPlayInstrument
 * blocks a second start until Stop clears it.
 */
#include "game/content/Quorra/Floor4/QuorraFoolr4Microphone.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float StartDelay = 0.1f;

}  // namespace

void QuorraFoolr4Microphone::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("animalStandArea", animalStandArea)("microphoneArea", microphoneArea);
}

void QuorraFoolr4Microphone::Initialize() {
  SaveableObjectStatic::Initialize();
  isPlayInstrument = false;
  animalStandArea->OnItemInPosition.AddOnce(this, &QuorraFoolr4Microphone::OnAnimalInPosition);
  microphoneArea->OnItemInPosition.AddOnce(this, &QuorraFoolr4Microphone::OnMicrophoneInPosition);
  for (auto& area : {animalStandArea, microphoneArea}) area->OnItemDetached.AddOnce(this, &QuorraFoolr4Microphone::OnItemDetached);
}

void QuorraFoolr4Microphone::OnAnimalInPosition(ActionAreaAttach*, ItemDraggable* item) { Play(FirstHeld(microphoneArea), item); }
void QuorraFoolr4Microphone::OnMicrophoneInPosition(ActionAreaAttach*, ItemDraggable* item) { Play(item, FirstHeld(animalStandArea)); }
void QuorraFoolr4Microphone::OnItemDetached(ActionAreaAttach*, ItemDraggable*) { Stop(); }

void QuorraFoolr4Microphone::Play(SaveableObject* instrument, SaveableObject* animal) {
  auto* violin = ThingAs<OstrelRestaurantViolin>(instrument);
  auto* player = dynamic_cast<Animal*>(animal);
  // The first of the two to arrive ends here, as its partner is still missing. So does an item of
  // the wrong kind.
  if (!violin || !player || isPlayInstrument) return;
  isPlayInstrument = true;
  microphoneItem = violin;
  // Either object may be gone when the delay ends, so both are checked again.
  start = InvokeHelper::Invoke([violin = Ref(violin), player = Ref(player)] {
    if (violin && player) violin->PlayInstrumentWithAnimal(player);
  }, StartDelay);
}

void QuorraFoolr4Microphone::Stop() {
  InvokeHelper::CancelInvoke(start);  // in case the music hasn't begun yet
  isPlayInstrument = false;
  if (microphoneItem) microphoneItem->StopInstrumentWithAnimal();
  microphoneItem = nullptr;
}

void QuorraFoolr4Microphone::OnDestroy() {
  // Cancels a pending start before the base class is torn down.
  Stop();
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
