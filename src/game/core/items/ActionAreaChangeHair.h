#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class AnimalVisual;

/// A friend's hair. The area takes nothing. Tools such as scissors call OnItemHovering when they are used on it.
class ActionAreaChangeHair : public ActionArea {
  DESCRIBED(ActionAreaChangeHair, ActionArea, "QX.Vesk.Core.ActionAreaChangeHair")
 public:
  Color GetHairColor() const;
  void OnItemHovering(ItemDraggable* item) override;
  bool CanItemTriggerHooverArea(ItemDraggable*) override { return false; }
  bool OnlyWatches() const override { return true; }
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;

 private:
  Ref<AnimalVisual> animalVisual;
};

}  // namespace QX::Vesk::Core
