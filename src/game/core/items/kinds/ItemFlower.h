#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/FlowerTypeEnum.h"
#include "game/core/items/kinds/ItemPlant.h"

namespace QX::Vesk::Core {

/// A cut flower. Its kind alone says what it looks like.
class ItemFlower : public ItemPlant {
  DESCRIBED(ItemFlower, ItemPlant, "QX.Vesk.Core.ItemFlower")
 public:
  int FlowerSVGIndex = 0;    ///< this and the colour are for others; its own look doesn't use them
  Color FlowerColor = White;
  FlowerTypeEnum FlowerType() const { return flowerType; }
  void SetFlowerType(FlowerTypeEnum type);
  void UpdateVisual();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  /// Flowers lean to the left of their foot.
  virtual void UpdateColliders(Vec2 svgSize);

 private:
  FlowerTypeEnum flowerType{};
  Ref<PictureRenderer> visual;
};

}  // namespace QX::Vesk::Core
