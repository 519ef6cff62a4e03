#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/kinds/ItemLid.h"
#include "game/core/items/kinds/ItemMoney.h"
#include "game/core/items/kinds/ItemPackable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Lurra {

class FairytaleRideBigCakeSaveData : public ItemSaveData {
  DESCRIBED(FairytaleRideBigCakeSaveData, ItemSaveData, "QX.Vesk.Lurra.FairytaleRideBigCakeSaveData")
 public:
  bool isUnlock = false;
  FairytaleRideBigCakeSaveData() = default;
  explicit FairytaleRideBigCakeSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A cake of pieces. Each fits only its own gap, and none can be taken before the cake is unlocked.
class FairytaleRideBigCake : public ItemDraggable {
  DESCRIBED(FairytaleRideBigCake, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideBigCake")
 public:
  bool IsUnlocked() const { return isUnlocked; }
  void UnlockCake();
  void UpdateAllItemAreaState();
  void UpdateItemAreaState(int index, bool isEnable);
  void UpdateCollider();

  void Initialize() override;
  void AnswerTap() override { UnlockCake(); }
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  void OnSceneInited();
  Ref<BoxCollider2D> currentCollider, lockedCollider, unlockedCollider;
  std::vector<Ref<ActionArea>> itemAreaList;  ///< one for each piece: room for a surprise where it is missing
  Ref<SceneObject> cover;                     ///< over the locked cake; a tap on it unlocks
  Ref<EffectController> openEffect;
  bool isUnlocked = false;
  bool isReloadData = false;                  // locked anew in the very first game
};

/// Its look says where it belongs.
class FairytaleRideBigCakePiece : public ItemConsumable {
  NAMED(FairytaleRideBigCakePiece, ItemConsumable, "QX.Vesk.Lurra.FairytaleRideBigCakePiece")
};

class FairytaleRideBigCakePieceArea : public ActionAreaAttachSlot {
  DESCRIBED(FairytaleRideBigCakePieceArea, ActionAreaAttachSlot, "QX.Vesk.Lurra.FairytaleRideBigCakePieceArea")
 public:
  int index = 0;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

class GoldEggSaveData : public ItemSaveData {
  DESCRIBED(GoldEggSaveData, ItemSaveData, "QX.Vesk.Lurra.GoldEggSaveData")
 public:
  Color EggColor = White;
  int Taps = 0;
  GoldEggSaveData() = default;
  explicit GoldEggSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A tap cracks it, and with the next one a chick comes out. The golden shell stays.
class FairytaleRideGoldEggItem : public ItemDraggable {
  DESCRIBED(FairytaleRideGoldEggItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideGoldEggItem")
 public:
  void Initialize() override;
  void OnEnable() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;

 private:
  void ShowLook();
  void Hatch();
  Ref<PictureRenderer> eggRenderer;
  std::vector<std::shared_ptr<Picture>> looks;  ///< whole, then one for each tap; the last is empty
  int taps = 0;
  Color eggColor = White;
  Ref<EffectController> effect;
  bool initialized = false;
};

/// Lies flat, and stands up while it is carried.
class FairytaleRideGoldCoinItem : public ItemGeneralMoney {
  DESCRIBED(FairytaleRideGoldCoinItem, ItemGeneralMoney, "QX.Vesk.Lurra.FairytaleRideGoldCoinItem")
 public:
  void Initialize() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;

 private:
  void Show(const std::shared_ptr<Picture>& look);
  Ref<PictureRenderer> coinSVG;
  std::shared_ptr<Picture> lieCoinSVG, standCoinSVG;
};

class FairytaleRideCrystalBallItem : public ItemDraggable {
  NAMED(FairytaleRideCrystalBallItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideCrystalBallItem")
};

/// Held to a face, it stays at the eye: somebody looks through it.
class FairytaleRideTelescopeItem : public ItemDraggable {
  NAMED(FairytaleRideTelescopeItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideTelescopeItem")
};

/// A sword stands in it, point down, four units above its point.
class FairytaleRideSwordArea : public ActionAreaAttachSlot {
  NAMED(FairytaleRideSwordArea, ActionAreaAttachSlot, "QX.Vesk.Lurra.FairytaleRideSwordArea")
 public:
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// Where the lid of a box lies. Until it is lifted nothing comes out, and nothing gets in.
class FairytaleRideLidArea : public ActionAreaAttachSlot {
  DESCRIBED(FairytaleRideLidArea, ActionAreaAttachSlot, "QX.Vesk.Lurra.FairytaleRideLidArea")
 public:
  void OnItemPositioned(ItemDraggable* lid) override;
  void OnActionInterrupted(ItemDraggable* lid) override;
  void Open() { ItemLid::HopOff(this); }  ///< for a scene to wire

 private:
  Ref<ActionArea> inside;
};

/// Chops while it is held over the beanstalk.
class FairytaleRideGiantAxeItem : public ItemDraggable {
  DESCRIBED(FairytaleRideGiantAxeItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideGiantAxeItem")
 public:
  bool IsPlayingSound(int id) const;
  void HandleOnDragEndSpecificActions() override;
  void TriggerHooverAreas() override;
  void OnHoveringOverArea(ActionArea* area) override;
  void Reset() override;

 private:
  void StopAnimation();
  void StopSound();
  Ref<ClipPlayer> cutAnimation;
  std::string animationName = "GiantAxeCut", axeSwordCut = "FairyTailRide_AxeSword_Swing";
  bool bHovering = true;  // over the beanstalk in this step
  int soundCutID = -1;
};

/// A wooden toy in its packing. Unpacked it moves and ticks, unless somebody holds it.
class FairytaleRideWoodPileItem : public ItemPackable {
  DESCRIBED(FairytaleRideWoodPileItem, ItemPackable, "QX.Vesk.Lurra.FairytaleRideWoodPileItem")
 public:
  void PlaySound();
  void StopSound();
  void UpdateVisual() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnDisable() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;

 private:
  Ref<OstrelSVGAnimator> toyAnimation;
  int soundId = -1;
  bool inAnimalHand = false;
};

/// A mug. It doesn't tilt to pour.
class FairytaleRideBeerGlassItem : public ItemDrinkable {
  NAMED(FairytaleRideBeerGlassItem, ItemDrinkable, "QX.Vesk.Core.FairytaleRideBeerGlassItem")
 public:
  bool IsCanFiilOther() const override { return IsConsumable(); }
  void Rotate() override {}
};

}  // namespace QX::Vesk::Lurra
