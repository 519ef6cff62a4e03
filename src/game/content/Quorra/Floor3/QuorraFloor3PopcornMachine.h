#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {
class ActionAreaAttachSlot;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

class PopcornMachineData : public ObjectRecord {
  DESCRIBED(PopcornMachineData, SaveData, "QX.Vesk.Quorra.PopcornMachineData")
 public:
  bool isRunning = false;
  PopcornMachineData() = default;
  explicit PopcornMachineData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A popcorn box. It works like a cup, but friends eat from it.
class ItemPopcornBox : public ItemDrinkable {
  NAMED(ItemPopcornBox, ItemDrinkable, "QX.Vesk.Quorra.ItemPopcornBox")
 public:
  using ItemDrinkable::Fill;
  /// Fills the box without a sound. Does nothing if the box isn't empty.
  void Fill() { Fill(White, false); }
  bool IsChewed() const override { return true; }
};

/// A popcorn machine. While it is on, it fills the box in its first area. Saves keep whether it is on.
class QuorraFloor3PopcornMachine : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor3PopcornMachine, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3PopcornMachine")
 public:
  Ref<OstrelSVGAnimator> bowlAnimation;
  Ref<EffectController> flowOutEffect;

  bool IsRunning() const { return isRunning; }
  void Toggle();
  void TryToFillPopcornBox();

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  bool isRunning = false;
  Ref<ActionAreaAttachSlot> fillArea;
};

}  // namespace QX::Vesk::Quorra
