#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Ostrel {

/// The table where the packing machine puts its parcels. It only has room for one, so further parcels are stacked.
class ParcelTable : public ActionAreaAttachRedirect {
  NAMED(ParcelTable, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.ParcelTable")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void Update() override;

 private:
  /// Returns y of the table's top, or of the top of the highest thing below `at`.
  float HeightBelow(const ItemDraggable& item, Vec2 at) const;
  bool isUnwrapping = false;
  bool mayHang = true;  // true if Update must look for things that hang in the air
};

}  // namespace QX::Vesk::Ostrel
