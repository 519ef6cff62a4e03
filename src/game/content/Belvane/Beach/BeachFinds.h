#pragma once
#include <string>

#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

/// The inside of a bottle. Things shrink to fit in. Maps don't, but must be rolled up.
class BeachDriftBottleAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(BeachDriftBottleAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.BeachDriftBottleAreaSlot")
 public:
  bool CanItemTriggeState = true;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// A bottle from the sea. A tap takes out the thing in it. A map also unrolls.
class BeachDriftBottle : public ItemDraggable {
  NAMED(BeachDriftBottle, ItemDraggable, "QX.Vesk.Belvane.BeachDriftBottle")
 public:
  void AnswerTap() override;
};

/// A treasure map. A tap unrolls it or rolls it up, but not while it is in a bottle.
class BeachDriftBottleMap : public ItemDraggable {
  DESCRIBED(BeachDriftBottleMap, ItemDraggable, "QX.Vesk.Belvane.BeachDriftBottleMap")
 public:
  bool IsOpen() const { return isOpen; }
  void Initialize() override;
  void OnAttachedToArea(ActionArea* area) override;
  void AnswerTap() override;

 private:
  void PlayAnimation();
  void PlaySound(const std::string& name);
  void FitCollider();
  Ref<OstrelSVGAnimator> mapAnimation;  ///< plays forwards to unroll the map
  Ref<EffectController> effect;
  std::string openSoundName, closeSoundName;
  Ref<BoxCollider2D> currentColliser;
  Vec2 colliderOpenSize{2.4f, 1.8f}, colliderCloseSize{1, 1.2f};
  bool isOpen = false;
  bool isBottled = false;  ///< true if the last area that held the map was a bottle
  int soundId = -1;
};

/// A coconut's saved state. Core::ItemPackableSaveData is another class.
class ItemPackableSaveData : public DrinkableSaveData {
  DESCRIBED(ItemPackableSaveData, DrinkableSaveData, "QX.Vesk.Belvane.ItemPackableSaveData")
 public:
  bool Packed = true;
};

/// A coconut with a drink in it. A tap cracks it open.
class BeachCoconutItem : public ItemDrinkable {
  DESCRIBED(BeachCoconutItem, ItemDrinkable, "QX.Vesk.Belvane.BeachCoconutItem")
 public:
  bool IsPacked() const { return packed; }
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;
  bool Fill(Color c, bool playSound) override;
  void Rotate() override;

 private:
  void Unpack();
  void UpdateVisual();
  Ref<SceneObject> packedObj, unpackedObj;
  bool packed = true;
};

}  // namespace QX::Vesk::Belvane
