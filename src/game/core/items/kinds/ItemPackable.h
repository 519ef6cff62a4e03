#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

class ItemPackableSaveData : public ItemSaveData {
  DESCRIBED(ItemPackableSaveData, ItemSaveData, "QX.Vesk.Quorra.ItemPackableSaveData")
 public:
  bool Packed = false;
  ItemPackableSaveData() = default;
  explicit ItemPackableSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// Goods as they come from the factory: a tap unpacks them, for good. Where they are wrapped as a present too, the first
/// tap takes off the paper.
class ItemPackable : public ItemDraggable {
  DESCRIBED(ItemPackable, ItemDraggable, "QX.Vesk.Quorra.ItemPackable")
 public:
  virtual void UpdateVisual();
  void Unpack();
  bool Packed() const { return packed; }

  void ToggleObject(ObjectState state, bool withChildren) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;
  void AnswerTap() override;

 protected:
  Ref<PictureRenderer> packedRender, unpackedRender;
  Ref<SceneObject> unpackedGameobject;  ///< comes to light with it; may be missing
  bool packed = true;
};

}  // namespace QX::Vesk::Core
