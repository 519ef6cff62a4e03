/*
 * Runs a popcorn machine with two buttons: one flips it on or off, the other moves popcorn from
 * the storage area into the bucket in its slot. The machine asks the bucket how many slots are
 * empty, picks at most that many pieces and hands them over. Picking leaves the storage unchanged;
 * the bucket takes each piece out as it places it.
 */
#include "game/content/Quorra/Cinema/CinemaPopcornMachine.h"

#include <algorithm>

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void CinemaPopcornBucket::Describe(Description& d) { ItemDraggable::Describe(d); }

std::vector<ActionAreaAttachSlot*> CinemaPopcornBucket::EmptySlots() const {
  std::vector<ActionAreaAttachSlot*> empty;
  // Owned areas of other kinds are skipped, and the order of `ownedAreas` decides which slot is
  // filled first.
  for (ActionArea* area : ownedAreas)
    if (auto* slot = dynamic_cast<ActionAreaAttachSlot*>(area); slot && slot->PossessedObjects().empty()) empty.push_back(slot);
  return empty;
}

int CinemaPopcornBucket::GetEmptySlotCount() const { return static_cast<int>(EmptySlots().size()); }

void CinemaPopcornBucket::Fill(std::vector<ItemDraggable*> popcorns) {
  // The list is made once, before any slot is filled, so index i keeps pairing the same slot and
  // piece. Three empty slots and two pieces fill two slots.
  const auto places = EmptySlots();
  for (size_t i = 0; i < std::min(places.size(), popcorns.size()); ++i) {
    // Takes the piece out of the storage first, or it would be saved twice.
    if (auto* storage = popcorns[i]->HoldingArea()) storage->InterruptAction(popcorns[i]);
    places[i]->ForceTriggerAction(popcorns[i]);
  }
}

void CinemaPopcornMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("machineButton", machineButton)("popcornButton", popcornButton)("particle", particle);
  d("popcornBucketSlot", popcornBucketSlot)("popcornStorageArea", popcornStorageArea)("lamps", lamps);
}

void CinemaPopcornMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  if (machineButton) machineButton->OnTouchAndRelease.AddOnce(this, &CinemaPopcornMachine::HandleOnMachineButtonTouch);
  if (popcornButton) popcornButton->OnTouchAndRelease.AddOnce(this, &CinemaPopcornMachine::HandleOnPopcornButtonTouch);
  TurnOff();
}

void CinemaPopcornMachine::ToggleMachine() {
  on = !on;
  // TurnOn and TurnOff don't change `on` themselves, so it has to be flipped here.
  on ? TurnOn() : TurnOff();
}

void CinemaPopcornMachine::Shine(bool on) {
  for (SceneObject* lamp : lamps)
    if (lamp) lamp->SetActive(on);
}

void CinemaPopcornMachine::TurnOn() {
  Shine(true);
  if (popcornBucketSlot) popcornBucketSlot->ToggleArea(ObjectState::Active, true);
  if (particle) particle->Play(0);
  sound = PlaceSounds::Play("Theater_PopcornMachine", Owner());
}

void CinemaPopcornMachine::TurnOff() {
  Shine(false);
  if (popcornBucketSlot) popcornBucketSlot->ToggleArea(ObjectState::InActive, true);
  if (particle) particle->Stop();
  // On the call from Initialize nothing has been played yet and `sound` is still -1.
  PlaceSounds::Stop(sound);
}

void CinemaPopcornMachine::TryFillPopcorn() {
  if (!on) return;
  // Without a bucket in the slot, nothing leaves the storage.
  if (auto* bucket = FirstHeld<CinemaPopcornBucket>(popcornBucketSlot)) bucket->Fill(GetPopcorns(bucket->GetEmptySlotCount()));
}

std::vector<ItemDraggable*> CinemaPopcornMachine::GetPopcorns(int amount) const {
  std::vector<ItemDraggable*> popcorns;
  if (!popcornStorageArea) return popcorns;
  for (auto* object : popcornStorageArea->PossessedObjects()) {
    // Stops at the requested number: for 2 from a storage of 5 it returns the first 2, and a
    // storage of 1 gives just 1. An amount of 0 returns an empty list.
    if (static_cast<int>(popcorns.size()) >= amount) break;
    if (auto* piece = dynamic_cast<ItemDraggable*>(object)) popcorns.push_back(piece);
  }
  return popcorns;
}

}  // namespace QX::Vesk::Quorra
