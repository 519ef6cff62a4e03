#pragma once
#include "common/Prelude.h"
#include "game/core/items/ActionAreaGlasses.h"

namespace QX::Vesk::Core {

/// A pet's nose, for the glasses of the characters.
class ActionAreaPetGlasses : public ActionAreaGlasses {
  NAMED(ActionAreaPetGlasses, ActionAreaGlasses, "QX.Vesk.Quorra.ActionAreaPetGlasses")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// The top of its head, for hats alone.
class ActionAreaPetHat : public ActionAreaSwap {
  NAMED(ActionAreaPetHat, ActionAreaSwap, "QX.Vesk.Quorra.ActionAreaPetHat")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  Vec2 GetAnimalTargetPositionOffset(ItemDraggable* item) override;  ///< a ribbon has no rim to stand on
};

/// Its neck. A worn necklace can't be gift-wrapped.
class ActionAreaPetNecklace : public ActionAreaSwap {
  NAMED(ActionAreaPetNecklace, ActionAreaSwap, "QX.Vesk.Quorra.ActionAreaPetNecklace")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Core
