#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A plant to carry that has a GrowsWatered, and stays as large as it has grown.
class ItemPlant : public ItemDraggable {
  NAMED(ItemPlant, ItemDraggable, "QX.Vesk.Core.ItemPlant")
 public:
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
};

}  // namespace QX::Vesk::Core
