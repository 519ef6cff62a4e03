#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Any glasses of the catalogue.
class ItemGlasses : public ItemDraggable {
  DESCRIBED(ItemGlasses, ItemDraggable, "QX.Vesk.Core.ItemGlasses")
 public:
  int GlassType() const { return glassType; }
  void SetGlassType(int type) { glassType = type; }  ///< to be seen after UpdateVisual
  void UpdateVisual();
  float GetGlassCenterPoint() const;  ///< half its height, as large as it is where it is worn

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  Ref<PictureRenderer> glassSVG;
  int glassType = 0;
};

}  // namespace QX::Vesk::Core
