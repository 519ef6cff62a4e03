#pragma once
#include <memory>
#include <vector>

#include "common/NamedEnum.h"
#include "game/content/Prelude.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/kinds/ItemTapGenerator.h"
#include "game/core/scenes/props/VeskTrigger.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Lurra {

NAMED_ENUM(SyrupFlavor, Pink, Blue, Green, None = -1)

class CafeIcecreamBallSaveData : public ConsumeableSaveData {
  DESCRIBED(CafeIcecreamBallSaveData, ConsumeableSaveData, "QX.Vesk.Lurra.CafeIcecreamBallSaveData")
 public:
  SyrupFlavor Flavor = SyrupFlavor::None;
  float SlotAngle = 0;  ///< rotation of the topping around the ball, in degrees
};

/// A ball of ice cream, with or without syrup. It can carry another ball, or a fruit on the side from which the fruit came.
class CafeIcecreamBall : public ItemConsumable, public IVeskTriggerHolder {
  DESCRIBED(CafeIcecreamBall, ItemConsumable, "QX.Vesk.Lurra.CafeIcecreamBall")
 public:
  SyrupFlavor CurrentFlavor() const { return currentFlavor; }
  void SetFlavor(SyrupFlavor flavor);
  void SetFlavorVisual(SyrupFlavor flavor);
  void SetSlotRotation(Vec3 lookAtPosition);
  void SetSlotRotation(float angle);
  void ClampRotation();

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  SyrupFlavor currentFlavor = SyrupFlavor::None;
  Ref<PictureRenderer> syrupRender;
  std::vector<std::shared_ptr<Picture>> syrupAssets;  ///< in the order of SyrupFlavor
  Ref<SceneObject> slotRotateParent;
  float slotRotateAngleLimit = 60;  ///< a topping can turn by half of this to each side, in degrees
  Ref<VeskTrigger> myTrigger;
};

class CafeIcecreamAddOnFruit : public ItemConsumable {
  NAMED(CafeIcecreamAddOnFruit, ItemConsumable, "QX.Vesk.Lurra.CafeIcecreamAddOnFruit")
};

/// A tub that hands out a ball of ice cream at each touch. The fewer balls are left, the lower its ice cream.
class VeskIcecreamContainer : public ItemTapGenerator {
  DESCRIBED(VeskIcecreamContainer, ItemTapGenerator, "QX.Vesk.Lurra.VeskIcecreamContainer")
 public:
  float GetCurrentProgress() const;
  void SetVisualProgress(float progress);

 protected:
  void DoInitialize() override;

 private:
  void OnSceneInitialized();
  void OnBallTaken(ActionAreaAttach* stock, ItemDraggable* ball);
  int maxCount = 10;
  Ref<SceneObject> icecreamVisual, icecreamMaxReference, icecreamEmptyReference;
};

}  // namespace QX::Vesk::Lurra
