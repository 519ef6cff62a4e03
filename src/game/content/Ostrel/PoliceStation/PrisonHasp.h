#pragma once
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core { class DoorMechanism; }

namespace QX::Vesk::Ostrel {

class ItemPrisonLock;

/// Where the lock of a cell hangs. As long as it is locked, the gate stays shut and nobody can take the lock off; a key
/// opens both. Without a lock the gate opens to everybody. The guard's button needs no key, so that nobody stays in
/// there when the key has got lost.
class PrisonHasp : public ActionAreaAttachSlot {
  DESCRIBED(PrisonHasp, ActionAreaAttachSlot, "QX.Vesk.Ostrel.PrisonHasp")
 public:
  Ref<DoorMechanism> gate;
  Ref<SceneObject> shownWhenOpen, shownWhenShut;
  WiredEvent<> OnRattle;    ///< somebody pulls at the locked gate

  bool IsLocked() const;    ///< by a lock that hangs here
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
  void Snap();
  void ShowGate();
  void Listen();
  ItemPrisonLock* HangingLock() const;
};

}  // namespace QX::Vesk::Ostrel
