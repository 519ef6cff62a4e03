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
};

/// A new thing in its packaging, such as a toy. A tap unpacks it permanently. If it is also wrapped as a gift, the first tap
/// unwraps it.
class ItemPackable : public ItemDraggable {
  DESCRIBED(ItemPackable, ItemDraggable, "QX.Vesk.Quorra.ItemPackable")
 public:
  virtual void UpdateVisual();
  void Unpack();
  bool Packed() const { return packed; }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;

 protected:
  Ref<PictureRenderer> packedRender, unpackedRender;
  Ref<SceneObject> unpackedGameobject;  ///< only shown when unpacked; may be null
  bool packed = true;
};

}  // namespace QX::Vesk::Core
