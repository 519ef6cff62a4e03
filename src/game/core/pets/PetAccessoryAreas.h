#pragma once
#include "common/Prelude.h"
#include "game/core/items/ActionAreaGlasses.h"

namespace QX::Vesk::Core {

/// The nose of a pet. It takes the same glasses as friends wear.
class ActionAreaPetGlasses : public ActionAreaGlasses {
  NAMED(ActionAreaPetGlasses, ActionAreaGlasses, "QX.Vesk.Quorra.ActionAreaPetGlasses")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// The top of a pet's head. It only takes hats.
class ActionAreaPetHat : public ActionAreaSwap {
  NAMED(ActionAreaPetHat, ActionAreaSwap, "QX.Vesk.Quorra.ActionAreaPetHat")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  /// Lowers soft hats and ribbons until they touch the head, see ItemHat::SinksBy.
  Vec2 GetAnimalTargetPositionOffset(ItemDraggable* item) override;
};

/// The neck of a pet. A necklace can't be gift-wrapped while a pet wears it.
class ActionAreaPetNecklace : public ActionAreaSwap {
  NAMED(ActionAreaPetNecklace, ActionAreaSwap, "QX.Vesk.Quorra.ActionAreaPetNecklace")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Core
