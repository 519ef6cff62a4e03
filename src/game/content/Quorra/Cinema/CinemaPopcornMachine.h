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

/// A bucket for popcorn, with one slot for each piece.
class CinemaPopcornBucket : public ItemDraggable {
  DESCRIBED(CinemaPopcornBucket, ItemDraggable, "QX.Vesk.Quorra.CinemaPopcornBucket")
 public:
  int GetEmptySlotCount() const;
  void Fill(std::vector<ItemDraggable*> popcorns);

 private:
  std::vector<ActionAreaAttachSlot*> EmptySlots() const;
};

/// A popcorn machine. While it is on, its second button fills the bucket in it. While it is off, the bucket can't be taken out.
class CinemaPopcornMachine : public SaveableObjectStatic {
  DESCRIBED(CinemaPopcornMachine, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaPopcornMachine")
 public:
  Ref<QXRaycastReceiver> machineButton, popcornButton;
  Ref<EffectController> particle;
  Ref<ActionAreaAttachSlot> popcornBucketSlot;
  Ref<ActionAreaAttach> popcornStorageArea;
  std::vector<Ref<SceneObject>> lamps;  ///< lights in the buttons, on while the machine runs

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
