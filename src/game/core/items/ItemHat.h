#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A hat of any kind. `hatType` selects its pictures in AnimalPartsManager. Some hats look different when they lie somewhere.
class ItemHat : public ItemDraggable {
  DESCRIBED(ItemHat, ItemDraggable, "QX.Vesk.Core.ItemHat")
 public:
  int HatType() const { return hatType; }
  void UpdateVisual();
  /// Returns how many units this hat slips down on pets, and on friends with eyes on top of the head. 0 for a stiff hat.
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
