#pragma once
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Core {

/// The part of a friend's face where glasses are worn. Worn glasses can't be wrapped.
class ActionAreaGlasses : public ActionAreaSwap {
  NAMED(ActionAreaGlasses, ActionAreaSwap, "QX.Vesk.Core.ActionAreaGlasses")
 public:
  void OnActionInterrupted(ItemDraggable* item) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void InitializeIgnoredAreaList() override;
};

}  // namespace QX::Vesk::Core
