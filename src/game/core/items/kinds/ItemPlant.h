#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A plant that can be carried. Its GrowsWatered component lets it grow, and saves keep its size.
class ItemPlant : public ItemDraggable {
  NAMED(ItemPlant, ItemDraggable, "QX.Vesk.Core.ItemPlant")
 public:
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
};

}  // namespace QX::Vesk::Core
