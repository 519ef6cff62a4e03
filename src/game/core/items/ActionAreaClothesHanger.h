#pragma once
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Core {

/// A hanger: clothes hang from it by their hanger point, unfolded.
class ActionAreaClothesHanger : public ActionAreaSwap {
  NAMED(ActionAreaClothesHanger, ActionAreaSwap, "QX.Vesk.Core.ActionAreaClothesHanger")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
};

}  // namespace QX::Vesk::Core
