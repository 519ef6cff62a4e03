#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Ostrel/House1/SaveRecords.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Ostrel {

/// A plate. It may come in several looks, and remembers its own. Its first area holds the food.
class OstrelHouse1Plate : public ItemDraggable {
  DESCRIBED(OstrelHouse1Plate, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1Plate")
 public:
  Ref<PictureRenderer> visual;
  PlateType currentPlateType{};
  std::vector<std::shared_ptr<Picture>> svgAssetList;  ///< by type; a type without one keeps the picture

  void UpdateVisual();
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
};

}  // namespace QX::Vesk::Ostrel
