#pragma once
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Core {

/// A hanger: clothes hang from it by their hanger point, unfolded. Another garment pushes the old one to the nearest free
/// hanger of the same piece, or down.
class ActionAreaClothesHanger : public ActionAreaSwap {
  NAMED(ActionAreaClothesHanger, ActionAreaSwap, "QX.Vesk.Core.ActionAreaClothesHanger")
 public:
  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
};

}  // namespace QX::Vesk::Core
