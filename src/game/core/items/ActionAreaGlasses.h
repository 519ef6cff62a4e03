#pragma once
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Core {

/// A character's nose, for glasses. Worn ones can't be gift-wrapped.
class ActionAreaGlasses : public ActionAreaSwap {
  NAMED(ActionAreaGlasses, ActionAreaSwap, "QX.Vesk.Core.ActionAreaGlasses")
 public:
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void InitializeIgnoredAreaList() override;
};

}  // namespace QX::Vesk::Core
