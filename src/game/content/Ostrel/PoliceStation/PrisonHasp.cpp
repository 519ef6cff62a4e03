/*
 * Ties a gate to the lock that hangs in this slot. The hasp listens to the lock's onUnlockFinished
 * and to the gate's OnDoorCloseComplete: the first opens the gate, the second locks an open lock.
 * The locked state is read from the hanging lock each time, not stored here.
 */
#include "game/content/Ostrel/PoliceStation/PrisonHasp.h"

#include "game/content/Ostrel/PoliceStation/ItemPrisonLock.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"

namespace QX::Vesk::Ostrel {

void PrisonHasp::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("gate", gate)("shownWhenOpen", shownWhenOpen)("shownWhenShut", shownWhenShut)("OnRattle", OnRattle);
  d("TouchGate", &PrisonHasp::TouchGate)("PressButton", &PrisonHasp::PressButton);
}

ItemPrisonLock* PrisonHasp::HangingLock() const { return FirstHeld<ItemPrisonLock>(this); }

bool PrisonHasp::IsLocked() const {
  const auto* lock = HangingLock();
  return lock && !lock->IsUnlocked();
}

void PrisonHasp::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &PrisonHasp::OnSceneInitialized);
}

/// Opens or closes the gate to match the lock, as saves don't contain the gate's state.
void PrisonHasp::OnSceneInitialized() {
  if (!gate) return;
  gate->OnDoorCloseComplete.AddOnce(this, &PrisonHasp::OnGateShut);
  // A missing or open lock gives an open gate after loading; only a locked one gives a shut gate.
  gate->isOpen = !IsLocked();
  gate->InitializeVisualAndAreas();
  ShowGate();
  Listen();
  if (IsLocked()) ToggleArea(ObjectState::InActive, true);
}

void PrisonHasp::Listen() {
  if (auto* lock = HangingLock()) lock->onUnlockFinished.AddOnce(this, &PrisonHasp::OnUnlocked);
}

void PrisonHasp::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  Listen();
  // If the gate is open or still moving, locking waits for OnGateShut.
  if (!forceTrigger && gate && !gate->IsOpen() && !gate->IsAnimating()) TryLockGate();
}

void PrisonHasp::OnActionInterrupted(ItemDraggable* item) {
  // Without this, a lock that was moved elsewhere would still open this gate.
  if (auto* lock = dynamic_cast<ItemPrisonLock*>(item)) lock->onUnlockFinished.RemoveAll(this);
  ActionAreaAttachSlot::OnActionInterrupted(item);
}

void PrisonHasp::TouchGate() {
  if (IsLocked()) return OnRattle();
  if (!gate) return;
  gate->ToggleDoor();
  ShowGate();
}

void PrisonHasp::PressButton() {
  if (!IsLocked()) return TouchGate();
  // IsLocked has just proved that a lock hangs here. This only starts its animation; the gate
  // follows in OnUnlocked.
  HangingLock()->UnLock();
}

void PrisonHasp::OnUnlocked() {
  // Enables the area again, which was disabled while the lock was locked, so that the lock can be
  // taken off.
  ToggleArea(ObjectState::Active, true);
  if (gate) gate->ToggleDoor(true, true);
  ShowGate();
}

void PrisonHasp::OnGateShut() { TryLockGate(); }

// Runs when a lock is hung on a shut gate and when the gate has finished closing, so the order of
// the two doesn't matter. A lock that is already locked is left alone.
void PrisonHasp::TryLockGate() {
  auto* lock = HangingLock();
  if (!lock || !lock->IsUnlocked()) return;
  ToggleArea(ObjectState::InActive, true);
  lock->Lock();
}

void PrisonHasp::ShowGate() {
  // Without a gate, the hasp shows the shut picture.
  const bool open = gate && gate->IsOpen();
  if (shownWhenOpen) shownWhenOpen->SetActive(open);
  if (shownWhenShut) shownWhenShut->SetActive(!open);
}

}  // namespace QX::Vesk::Ostrel
