#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class AnimalVisual;

/// A character's hair. It takes nothing. Sprays and scissors work on it, told by their ends, so it doesn't hear of what only
/// passes.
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
