#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Any hat of the catalogue. Some look different when they lie about.
class ItemHat : public ItemDraggable {
  DESCRIBED(ItemHat, ItemDraggable, "QX.Vesk.Core.ItemHat")
 public:
  int HatType() const { return hatType; }
  void UpdateVisual();
  /// How far it may come down between eyes that sit on top of the head, and on a pet: a ribbon all the way, a straw hat
  /// not at all.
  float SinksBy() const;

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnTaken() override;
  void OnItemTriggeredArea(ActionArea* area) override;

 private:
  void Show(const std::shared_ptr<Picture>& picture);
  Ref<PictureRenderer> hatSVG;
  int hatType = 0;
  std::shared_ptr<Picture> svg, foldSvg;
};

}  // namespace QX::Vesk::Core
