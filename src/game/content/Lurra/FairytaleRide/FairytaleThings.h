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
};

/// A cake of several pieces. Each piece fits only its own gap. None can be taken before the cover is opened.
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
  Ref<BoxCollider2D> lockedCollider, unlockedCollider;
  /// One area for each piece of the cake, to hold a small thing if the piece is missing.
  std::vector<Ref<ActionArea>> itemAreaList;
  Ref<SceneObject> cover;                     ///< only shown while the cake is locked
  Ref<EffectController> openEffect;
  bool isUnlocked = false;
  bool isReloadData = false;  // ApplySaveData resets `isUnlocked` once in the game's very first run, and then sets this
};

/// A piece of the big cake. It only fits into the gap that has its picture's index.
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
};

/// A golden egg. The first tap cracks it, and at the second a chick hatches. The empty shell stays.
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
  /// Pictures of the whole egg and after each tap. The last one is the empty shell.
  std::vector<std::shared_ptr<Picture>> looks;
  int taps = 0;
  Color eggColor = White;
  Ref<EffectController> effect;
  bool initialized = false;
};

/// A gold coin. It lies flat, and stands up while a finger holds it.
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

/// A telescope. Friends wear it like glasses, so it stays at the eye.
class FairytaleRideTelescopeItem : public ItemDraggable {
  NAMED(FairytaleRideTelescopeItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideTelescopeItem")
};

/// The slot in a stone that holds a sword, point down.
class FairytaleRideSwordArea : public ActionAreaAttachSlot {
  NAMED(FairytaleRideSwordArea, ActionAreaAttachSlot, "QX.Vesk.Lurra.FairytaleRideSwordArea")
 public:
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// The slot for the lid of a box. While the lid is on, the box can't be filled or emptied, and its contents can't be seen.
class FairytaleRideLidArea : public ActionAreaAttachSlot {
  DESCRIBED(FairytaleRideLidArea, ActionAreaAttachSlot, "QX.Vesk.Lurra.FairytaleRideLidArea")
 public:
  void OnItemPositioned(ItemDraggable* lid) override;
  void OnActionInterrupted(ItemDraggable* lid) override;
  void Open() { ItemLid::HopOff(this); }  ///< lets the lid hop off; called when the box is tapped

 private:
  Ref<ActionArea> inside;
};

/// An axe that chops by itself while it is held over the beanstalk.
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
  bool bHovering = true;  // only used during TriggerHooverAreas(): true if the axe is over the beanstalk
  int soundCutID = -1;
};

/// A bundle of wood with a wooden toy in it. When it is untied, the toy moves and ticks, but not in a friend's hand.
class FairytaleRideWoodPileItem : public ItemPackable {
  DESCRIBED(FairytaleRideWoodPileItem, ItemPackable, "QX.Vesk.Lurra.FairytaleRideWoodPileItem")
 public:
  void PlaySound();
  void StopSound();
  void UpdateVisual() override;
  void Reset() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;

 private:
  Ref<OstrelSVGAnimator> toyAnimation;
  int soundId = -1;
  bool inAnimalHand = false;
};

/// A mug. It doesn't tilt when it pours.
class FairytaleRideBeerGlassItem : public ItemDrinkable {
  NAMED(FairytaleRideBeerGlassItem, ItemDrinkable, "QX.Vesk.Core.FairytaleRideBeerGlassItem")
 public:
  bool IsCanFiilOther() const override { return IsConsumable(); }
  void Rotate() override {}
};

}  // namespace QX::Vesk::Lurra
