#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Ostrel {

/// Where the packing machine puts its parcels. There is room for one, so the next ones stand on that.
class ParcelTable : public ActionAreaAttachRedirect {
  NAMED(ParcelTable, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.ParcelTable")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void Update() override;

 private:
  /// Of the table, or of what stands there lower than that.
  float HeightBelow(const ItemDraggable& item, Vec2 at) const;
  bool isUnwrapping = false;
  bool mayHang = true;  // in the air: a lower one is gone, or smaller than its parcel was
};

}  // namespace QX::Vesk::Ostrel
