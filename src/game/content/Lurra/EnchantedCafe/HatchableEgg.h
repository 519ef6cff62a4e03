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

/// Pictures of egg shells, by colour and pattern.
class HatchableEggAssetHolder : public DataAsset {
  DESCRIBED(HatchableEggAssetHolder, DataAsset, "QX.Vesk.Lurra.HatchableEggAssetHolder")
 public:
  std::vector<HatchablePetColorAsset> assets;
  LatePicture GetPatternAsset(PetColor color, PetPattern pattern) const;  ///< returns an empty picture if there is none
  LatePicture GetEggAsset(PetColor color) const;
};

class HatchableEggSaveData : public ItemSaveData {
  DESCRIBED(HatchableEggSaveData, ItemSaveData, "QX.Vesk.Lurra.HatchableEggSaveData")
 public:
  PetVisualSettings VisualSettings;
  float HatchProgress = 0;
};

/// Only exists for records in saves of older versions.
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

/// An egg with a pet in it, in that pet's colours. Taps and the hen's warmth let its cracks grow, and a magic wand opens it
/// immediately. Once the pet has hatched, the egg is hidden.
class HatchableEgg : public ItemDraggable, public IEnchantable {
  DESCRIBED(HatchableEgg, ItemDraggable, "QX.Vesk.Lurra.HatchableEgg")
 public:
  static constexpr float LookOutTime = 0.6f;  ///< seconds between the last crack and the hatching
  static constexpr float Step = 0.25f;        ///< added to HatchProgress by each tap

  float HatchProgress = 0;  ///< 0: whole, 1: fully cracked
  bool CanHatch() const { return HatchProgress < 1; }  ///< true until fully cracked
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
  void Warm(float by);  ///< adds to HatchProgress, and shakes the shell
  void Refill();        ///< puts a new pet into an empty shell
  void ChooseRandomLook();  ///< chooses the colour, the pattern and the pet's species at random
  void Vanish();        ///< removes the egg from its nest and hides it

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
  bool initialized = false;  // true once the place has been set up
};

}  // namespace QX::Vesk::Lurra
