#pragma once
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core { class DoorMechanism; }

namespace QX::Vesk::Ostrel {

class ItemPrisonLock;

/// The hasp of a prison cell. While a locked lock hangs here, the gate stays shut and the lock can't be taken off. A key or the
/// guard's button opens the lock and the gate. If the lock is open or missing, a touch opens or shuts the gate.
class PrisonHasp : public ActionAreaAttachSlot {
  DESCRIBED(PrisonHasp, ActionAreaAttachSlot, "QX.Vesk.Ostrel.PrisonHasp")
 public:
  Ref<DoorMechanism> gate;
  Ref<SceneObject> shownWhenOpen, shownWhenShut;
  WiredEvent<> OnRattle;    ///< raised when a finger touches the locked gate

  bool IsLocked() const;
  void TouchGate();
  void PressButton();

  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void OnSceneInitialized();
  void OnUnlocked();
  void OnGateShut();
  void TryLockGate();
  void ShowGate();
  void Listen();
  ItemPrisonLock* HangingLock() const;
};

}  // namespace QX::Vesk::Ostrel
