#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class AnimalVisual;

/// A character's hair. It takes nothing; sprays, scissors and combs work on it while they are held over it.
class ActionAreaChangeHair : public ActionArea {
  DESCRIBED(ActionAreaChangeHair, ActionArea, "QX.Vesk.Core.ActionAreaChangeHair")
 public:
  Color GetHairColor() const;
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;

 private:
  Ref<AnimalVisual> animalVisual;
};

}  // namespace QX::Vesk::Core
