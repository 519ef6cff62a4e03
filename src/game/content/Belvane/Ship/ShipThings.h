#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemCase.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Belvane {

/// A compass. A tap spins its needle.
class BelvaneShipCompass : public ItemDraggable {
  DESCRIBED(BelvaneShipCompass, ItemDraggable, "QX.Vesk.Belvane.BelvaneShipCompass")
 public:
  void AnswerTap() override;

 private:
  Ref<OstrelSVGAnimator> animator;
};

class BelvaneShipTrollyCase : public ItemCase {
  NAMED(BelvaneShipTrollyCase, ItemCase, "QX.Vesk.Belvane.BelvaneShipTrollyCase")
};

/// Older saves contain this record of a ship's wheel. Nothing uses it any more.
class ShipNavigationSaveData : public SaveData {
  DESCRIBED(ShipNavigationSaveData, SaveData, "QX.Vesk.Belvane.ShipNavigationSaveData")
 public:
  float Progress = 0;
  bool FirstlyChooseDesert = false, FirstlyChooseAtlantis = false;
  ShipNavigationSaveData() = default;
  explicit ShipNavigationSaveData(const SaveData& baseData) {
    UniqueId = baseData.UniqueId;
    DefaultLocationId = baseData.DefaultLocationId;
  }
};

}  // namespace QX::Vesk::Belvane
