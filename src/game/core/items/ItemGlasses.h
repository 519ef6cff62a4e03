#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Glasses of any kind. `glassType` selects their picture in AnimalPartsManager.
class ItemGlasses : public ItemDraggable {
  DESCRIBED(ItemGlasses, ItemDraggable, "QX.Vesk.Core.ItemGlasses")
 public:
  int GlassType() const { return glassType; }
  void SetGlassType(int type) { glassType = type; }  ///< call UpdateVisual afterwards to show the new type
  void UpdateVisual();
  float GetGlassCenterPoint() const;  ///< returns half the picture's height, multiplied by the parent object's scale

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  Ref<PictureRenderer> glassSVG;
  int glassType = 0;
};

}  // namespace QX::Vesk::Core
