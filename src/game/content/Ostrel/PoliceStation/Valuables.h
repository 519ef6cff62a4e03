/*
 * Declares valuables that extend ItemGeneralMoney with an effect, a glint or a stone. A ring's
 * type links three places: the ring itself, its save record and the catalogue entry that supplies
 * the picture. Only the type is saved, so the pictures can change without touching saves.
 */
#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemMoney.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

// Starts at 1, so a value-initialized DiamondRingType is 0 and equals none of the named stones.
NAMED_ENUM(DiamondRingType, Diamond01 = 1, Diamond02, Diamond03, Diamond04, Diamond05, Diamond06)

/// A gold bar that glints now and then.
class ItemGoldBar : public ItemGeneralMoney {
  DESCRIBED(ItemGoldBar, ItemGeneralMoney, "QX.Vesk.Ostrel.ItemGoldBar")
 public:
  void Initialize() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void Glint();
  // May be unset; the timer then runs on without a glint.
  Ref<OstrelSVGAnimator> animation;
  // The one pending call of Glint, kept so that Reset and OnDestroy can cancel it.
  InvokeHelper::Handle currentInvoke;
};

/// A bag of money that sparkles while it is carried.
class ItemMoneyBag : public ItemGeneralMoney {
  DESCRIBED(ItemMoneyBag, ItemGeneralMoney, "QX.Vesk.Ostrel.ItemMoneyBag")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;

 private:
  Ref<EffectController> effect;
};

/// The pictures of the stones on rings, from assets/data/Managers/DiamondRingManager.json.
class DiamondRingManager : public DataAsset {
  DESCRIBED(DiamondRingManager, DataAsset, "QX.Vesk.Ostrel.DiamondRingManager")
 public:
  static constexpr const char* location = "Managers/DiamondRingManager";
  struct DiamondRingItemData {
    // Stays 0 if nothing sets it, and such an entry matches no ring with a named stone.
    DiamondRingType type{};
    LatePicture svg;
    void Describe(Description& d);
  };
  // Searched by type, not by index, so the entries may stand in any order and gaps do no harm.
  std::vector<DiamondRingItemData> listDiamondRingItemData;
  static DiamondRingManager& Instance();
};

class DiamondRingSaveData : public ItemSaveData {
  DESCRIBED(DiamondRingSaveData, ItemSaveData, "QX.Vesk.Ostrel.DiamondRingSaveData")
 public:
  // GetSaveData copies the ring's type into this field, and ApplySaveData reads it back.
  DiamondRingType diamondRingType{};
};

/// A ring with one of six stones.
class ItemDiamondRing : public ItemGeneralMoney {
  DESCRIBED(ItemDiamondRing, ItemGeneralMoney, "QX.Vesk.Ostrel.ItemDiamondRing")
 public:
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;

 private:
  // Call this after each change of diamondRingType.
  void UpdateVisual();
  // A ring without a described or saved type gets the first stone.
  DiamondRingType diamondRingType = DiamondRingType::Diamond01;
  Ref<PictureRenderer> visual;  ///< the stone
  Ref<EffectController> effect;
};

}  // namespace QX::Vesk::Ostrel
