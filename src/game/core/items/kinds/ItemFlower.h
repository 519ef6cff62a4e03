#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/FlowerTypeEnum.h"
#include "game/core/items/kinds/ItemPlant.h"

namespace QX::Vesk::Core {

/// A cut flower. Only its kind determines its picture.
class ItemFlower : public ItemPlant {
  DESCRIBED(ItemFlower, ItemPlant, "QX.Vesk.Core.ItemFlower")
 public:
  int FlowerSVGIndex = 0;  ///< not used, like `FlowerColor`
  Color FlowerColor = White;
  FlowerTypeEnum FlowerType() const { return flowerType; }
  void SetFlowerType(FlowerTypeEnum type);
  void UpdateVisual();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  /// Puts the touch box to the left of the flower's foot, as flowers lean that way.
  virtual void UpdateColliders(Vec2 svgSize);

 private:
  FlowerTypeEnum flowerType{};
  Ref<PictureRenderer> visual;
};

}  // namespace QX::Vesk::Core
