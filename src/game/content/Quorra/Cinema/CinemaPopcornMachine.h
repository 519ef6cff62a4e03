#pragma once
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
class ActionAreaAttachSlot;
class EffectController;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A bucket with places for popcorn: its own slots.
class CinemaPopcornBucket : public ItemDraggable {
  DESCRIBED(CinemaPopcornBucket, ItemDraggable, "QX.Vesk.Quorra.CinemaPopcornBucket")
 public:
  int GetEmptySlotCount() const;
  void Fill(std::vector<ItemDraggable*> popcorns);

 private:
  std::vector<ActionAreaAttachSlot*> EmptySlots() const;
};

/// The machine on the snack counter: switched on, its second button fills the bucket that stands in it. It holds the
/// bucket while it is off.
class CinemaPopcornMachine : public SaveableObjectStatic {
  DESCRIBED(CinemaPopcornMachine, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaPopcornMachine")
 public:
  Ref<QXRaycastReceiver> machineButton, popcornButton;
  Ref<EffectController> particle;
  Ref<ActionAreaAttachSlot> popcornBucketSlot;
  Ref<ActionAreaAttach> popcornStorageArea;
  std::vector<Ref<SceneObject>> lamps;  ///< in its buttons; they shine while it is on

  bool IsOn() const { return on; }
  void Initialize() override;
  void ToggleMachine();
  void TurnOn();
  void TurnOff();
  void TryFillPopcorn();
  std::vector<ItemDraggable*> GetPopcorns(int amount) const;

 private:
  void Shine(bool on);
  void HandleOnMachineButtonTouch(QXRaycastHit) { ToggleMachine(); }
  void HandleOnPopcornButtonTouch(QXRaycastHit) { TryFillPopcorn(); }
  bool on = false;
  int sound = -1;
};

}  // namespace QX::Vesk::Quorra
