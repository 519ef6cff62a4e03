#pragma once
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Core {

/// A hanger for clothes. A new garment pushes the old one to the nearest free hanger on the same piece of furniture, or down if
/// there is none.
class ActionAreaClothesHanger : public ActionAreaSwap {
  NAMED(ActionAreaClothesHanger, ActionAreaSwap, "QX.Vesk.Core.ActionAreaClothesHanger")
 public:
  void Initialize() override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
};

}  // namespace QX::Vesk::Core
