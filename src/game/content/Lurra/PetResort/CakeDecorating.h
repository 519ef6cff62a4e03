#pragma once
#include "game/content/Lurra/PetResort/Bakery.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/kinds/ItemRotateWhenDrag.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Lurra {

NAMED_ENUM(PastryBagTypeEnum, PastryBag01, PastryBag02, PastryBag03, PastryBag04, PastryBag05, PastryBag06)

class CakeDecorationSaveData : public ConsumeableSaveData {
  DESCRIBED(CakeDecorationSaveData, ConsumeableSaveData, "QX.Vesk.Lurra.CakeDecorationSaveData")
 public:
  int DecorateIndex = -1, CandyCount = 0;
};

class PastryBagSaveData : public ItemSaveData {
  DESCRIBED(PastryBagSaveData, ItemSaveData, "QX.Vesk.Lurra.PastryBagSaveData")
 public:
  int PastryBagIndex = 0;
};

/// A pastry bag. It turns over while a finger holds it, and decorates a cake in its own colour.
class LurraResortCakePastryBag : public LurraResortCakeTools {
  DESCRIBED(LurraResortCakePastryBag, LurraResortCakeTools, "QX.Vesk.Lurra.LurraResortCakePastryBag")
 public:
  PastryBagTypeEnum CurrentPastryBagType() const { return pastryBagType; }
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;

 private:
  void UpdateVisual();
  PastryBagTypeEnum pastryBagType{};
  Ref<PictureRenderer> pastryBagSVG;
  std::vector<std::shared_ptr<Picture>> pastryBagAsset;  ///< in the order of PastryBagTypeEnum
  float rotateAngle = 145, rotateToPouringTime = 0.3f, rotateToDefaultTime = 0.3f;
};

/// A big cake. It can be decorated once, and sprinkled with candy.
class PetResortBigCakeItem : public ItemConsumable {
  DESCRIBED(PetResortBigCakeItem, ItemConsumable, "QX.Vesk.Lurra.PetResortBigCakeItem")
 public:
  static constexpr int MaxCandyCount = 4;
  bool HaveNotDecoration() const { return decorateIndex < 0; }
  int CandyCount() const { return candyCount; }
  void SetCakeDecoration(int index);
  void SetCakeCandyCount(int count);  ///< does nothing if `count` is lower than before

  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void ResetData() override;  ///< removes the decoration; called when an eaten cake appears again
  void Reset() override;

 private:
  void ShowDecoration();
  std::vector<Ref<Renderer>> cakeDecoration;  ///< one for each type of pastry bag
  std::vector<Ref<Renderer>> candySVG;
  int decorateIndex = -1, candyCount = 0;
};

/// The area over a cake, where pastry bags and candy decorate it.
class PetResortBigCakeHoverArea : public ActionAreaAttachHover {
  DESCRIBED(PetResortBigCakeHoverArea, ActionAreaAttachHover, "QX.Vesk.Lurra.PetResortBigCakeHoverArea")
 public:
  Ref<PetResortBigCakeItem> bigCakeItem;
  void OnItemHovering(ItemDraggable* item) override;
  void Update() override;

 private:
  float intervalTime = 0;  // seconds since candy was last added
};

class PetResortCakeCandyItem : public ItemRotateWhenDrag {
  DESCRIBED(PetResortCakeCandyItem, ItemRotateWhenDrag, "QX.Vesk.Lurra.PetResortCakeCandyItem")
 public:
  void PlayParticle() override;
  void StopParticel() override;

 private:
  Ref<EffectController> effect;
};

}  // namespace QX::Vesk::Lurra
