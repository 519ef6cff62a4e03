#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

NAMED_ENUM(PlateType, Plate01, Plate02, Plate03, Plate04, Plate05)

class OstrelHouse1PlateSaveData : public ItemSaveData {
  DESCRIBED(OstrelHouse1PlateSaveData, ItemSaveData, "QX.Vesk.Ostrel.OstrelHouse1PlateSaveData")
 public:
  PlateType plateType{};
};

/// A plate with one of several pictures, which saves remember. Its first area must be the one for food.
class OstrelHouse1Plate : public ItemDraggable {
  DESCRIBED(OstrelHouse1Plate, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1Plate")
 public:
  Ref<PictureRenderer> visual;
  PlateType currentPlateType{};
  /// Pictures in the order of PlateType. For types beyond the end, the picture doesn't change.
  std::vector<std::shared_ptr<Picture>> svgAssetList;

  void UpdateVisual();
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
};

}  // namespace QX::Vesk::Core
