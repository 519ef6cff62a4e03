#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

class PetNecklaceSaveData : public ItemSaveData {
  DESCRIBED(PetNecklaceSaveData, ItemSaveData, "QX.Vesk.Core.PetNecklaceSaveData")
 public:
  int necklaceType = 0;
};

/// A necklace for pets. `necklaceType` selects one of the pictures in PetVisualManager.
class ItemPetNecklace : public ItemDraggable {
  DESCRIBED(ItemPetNecklace, ItemDraggable, "QX.Vesk.Quorra.ItemPetNecklace")
 public:
  int NecklaceType() const { return necklaceType; }
  float GetNecklaceAttachOffset() const { return 0; }  ///< distance from the necklace's origin up to the pet's neck
  void UpdateVisual();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnAttachedToArea(ActionArea* area) override;

 private:
  /// Fits the touch box to the picture. On a pet's neck the box is smaller, so that fingers can still reach the pet.
  void UpdateCollider(bool onPetNeck);

  Ref<PictureRenderer> necklaceSVG;
  int necklaceType = 0;
};

}  // namespace QX::Vesk::Core
