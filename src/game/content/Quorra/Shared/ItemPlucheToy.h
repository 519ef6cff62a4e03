/*
 * Declares a draggable toy and the record that saves it. The record adds just the type to the
 * usual item data; the picture isn't stored, but looked up again from the type after loading.
 */
#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Quorra/Shared/PlucheToyManager.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Quorra {

class PlucheToySaveData : public ItemSaveData {
  DESCRIBED(PlucheToySaveData, ItemSaveData, "QX.Vesk.Quorra.PlucheToySaveData")
 public:
  PlucheToyType plucheType{};
};

/// A plush toy, such as a frog or a bear.
class ItemPlucheToy : public ItemDraggable {
  DESCRIBED(ItemPlucheToy, ItemDraggable, "QX.Vesk.Quorra.ItemPlucheToy")
 public:
  void UpdateVisual();
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  // Changing this doesn't alter the picture until UpdateVisual is called.
  PlucheToyType plucheType{};
  Ref<PictureRenderer> visual;
};

}  // namespace QX::Vesk::Quorra
