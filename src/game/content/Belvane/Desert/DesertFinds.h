#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/kinds/ItemLid.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// A brush for wiping sand away. Sand trickles from it, with a sound, while a finger moves it.
class BelvaneDesertDirtBrush : public ItemDraggable {
  DESCRIBED(BelvaneDesertDirtBrush, ItemDraggable, "QX.Vesk.Belvane.BelvaneDesertDirtBrush")
 public:
  void OnMovingStop();
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;

 private:
  Ref<EffectController> dirtEffect;
  int soundID = -1;
  InvokeHelper::Handle curInvoke;
  Vec3 lastPosition;
};

/// A cup with a second picture that takes on the drink's colour.
class BelvaneDesertGoldCup : public ItemDrinkable {
  DESCRIBED(BelvaneDesertGoldCup, ItemDrinkable, "QX.Vesk.Belvane.BelvaneDesertGoldCup")
 public:
  bool Fill(Color color, bool playSound) override;
  bool Consume() override;

 private:
  Ref<PictureRenderer> otherSVG;
};

/// The water in a well. GoldCupWell sets its colour.
class BelvaneDesertGoldCupCheckingArea : public ActionAreaAttach {
  DESCRIBED(BelvaneDesertGoldCupCheckingArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneDesertGoldCupCheckingArea")
 public:
  Ref<PictureRenderer> water;
  void ChangeColor(Color color);
};

class BelvaneDesertTempleLotusSaveData : public ItemSaveData {
  DESCRIBED(BelvaneDesertTempleLotusSaveData, ItemSaveData, "QX.Vesk.Belvane.BelvaneDesertTempleLotusSaveData")
 public:
  int index = 0;
};

/// A lotus. `index` chooses its picture.
class BelvaneDesertTempleLotus : public ItemDraggable {
  DESCRIBED(BelvaneDesertTempleLotus, ItemDraggable, "QX.Vesk.Belvane.BelvaneDesertTempleLotus")
 public:
  virtual void UpdateVisual();
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 protected:
  const Picture* Look() const;  ///< returns null if there is no picture for `index`

 private:
  Ref<PictureRenderer> svgRender;
  int index = 0;
  std::vector<std::shared_ptr<Picture>> svgList;
};

/// A lotus leaf with a seat.
class BelvaneDesertTempleLotusLeaf : public BelvaneDesertTempleLotus {
  DESCRIBED(BelvaneDesertTempleLotusLeaf, BelvaneDesertTempleLotus, "QX.Vesk.Belvane.BelvaneDesertTempleLotusLeaf")
 public:
  void UpdateVisual() override;

 private:
  Ref<SceneObject> slotAttachPoint;
};

/// The seat on a lotus leaf. It takes things and young friends, but no grown-ups.
class BelvaneDesertTempleLotusLeftSlot : public ActionAreaAttachSlot {
  NAMED(BelvaneDesertTempleLotusLeftSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneDesertTempleLotusLeftSlot")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

class BelvaneDesertWoodChest : public ItemChest {
  NAMED(BelvaneDesertWoodChest, ItemChest, "QX.Vesk.Belvane.BelvaneDesertWoodChest")
};

}  // namespace QX::Vesk::Belvane
