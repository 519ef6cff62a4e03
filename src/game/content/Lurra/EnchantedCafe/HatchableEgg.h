#pragma once
#include <memory>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/IEnchantable.h"
#include "game/core/pets/HatchablePetAssetHolder.h"
#include "game/core/pets/PetVisualSettings.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {
class ItemPet;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Lurra {

/// Egg shells by colour and pattern.
class HatchableEggAssetHolder : public DataAsset {
  DESCRIBED(HatchableEggAssetHolder, DataAsset, "QX.Vesk.Lurra.HatchableEggAssetHolder")
 public:
  std::vector<HatchablePetColorAsset> assets;
  LatePicture GetPatternAsset(PetColor color, PetPattern pattern) const;  ///< none for a colour that isn't there
  LatePicture GetEggAsset(PetColor color) const;
};

class HatchableEggSaveData : public ItemSaveData {
  DESCRIBED(HatchableEggSaveData, ItemSaveData, "QX.Vesk.Lurra.HatchableEggSaveData")
 public:
  PetVisualSettings VisualSettings;
  float HatchProgress = 0;
  HatchableEggSaveData() = default;
  explicit HatchableEggSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// Of a nest that older games had. Nothing reads it any more; it stays in the save.
class NestSaveData : public SaveData {
  DESCRIBED(NestSaveData, SaveData, "QX.Vesk.Lurra.NestSaveData")
 public:
  int EggCount = 0;
  float TimeStamp = 0;
  NestSaveData() = default;
  explicit NestSaveData(const SaveData& baseData) {
    UniqueId = baseData.UniqueId;
    DefaultLocationId = baseData.DefaultLocationId;
  }
};

/// An egg with a pet in it, in that pet's colours. Each tap and all warmth lets its cracks grow, and magic opens it. Hatched, the
/// pet is there and the egg is gone; an egg without a pet isn't seen.
class HatchableEgg : public ItemDraggable, public IEnchantable {
  DESCRIBED(HatchableEgg, ItemDraggable, "QX.Vesk.Lurra.HatchableEgg")
 public:
  static constexpr float LookOutTime = 0.6f;  ///< a pet peeps before it comes out
  static constexpr float Step = 0.25f;        ///< how far a tap gets it

  float HatchProgress = 0;  ///< 0 whole, 1 hatched
  bool CanHatch() const { return HatchProgress < 1; }
  bool TryGetPet(ActionAreaAttach*& area, ItemPet*& pet) const;
  bool TryGetPet(ItemPet*& pet) const;
  bool HasPet() const;
  void ChangeToPet() { ShowPet(); }
  void SetInitializeState(ObjectState state);
  void SetColor(PetColor color);
  void SetPattern(PetPattern pattern);
  void SetHatchProgress(float progress);
  void SetCrackAnimationProgress(float normalizedProgress);
  void UpdateVisual();
  void UpdatePetVisual();
  void Warm(float by);  ///< somebody is moving in it
  void Refill();        ///< with a new pet, once the first one has hatched
  void LookByChance();  ///< any colour, any pattern, and whoever comes out of eggs
  void Vanish();        ///< out of its nest, and of the place

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override { Crack(Step); }
  void Enchant() override { Crack(1); }

 private:
  void OnSceneInitialized();
  void Crack(float by);
  void HatchWhereItLies();
  void ShowPet();
  Ref<PictureRenderer> baseRender;
  std::shared_ptr<HatchableEggAssetHolder> assetHolder;
  Ref<OstrelSVGAnimator> crackAnimator;
  Ref<ActionAreaAttach> petHideArea;
  PetVisualSettings visualSettings;
  ObjectState initialState = ObjectState::Active;
  bool initialized = false;  // the place is ready
};

}  // namespace QX::Vesk::Lurra
