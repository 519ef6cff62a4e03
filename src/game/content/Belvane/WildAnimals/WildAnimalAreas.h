#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/areas/ActionAreaDestroy.h"

namespace engine { class Picture; }

namespace QX::Vesk::Belvane {

class ItemWildAnimal;

/// An area that encloses wild animals in ice.
struct IFreezesAnimals {
  virtual ~IFreezesAnimals() = default;
  virtual bool IsIceBroken() const = 0;  ///< true if a child has freed the animal that is still in the area
};

/// The inside of a butterfly net. Animals in it are caught.
class BelvaneButterflyArea : public ActionAreaAttach {
  NAMED(BelvaneButterflyArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneButterflyArea")
};

/// The area in which a butterfly net catches a wild animal. Nothing can be put here.
class WildAnimalCatchCheckingArea : public ActionAreaAttach {
  DESCRIBED(WildAnimalCatchCheckingArea, ActionAreaAttach, "QX.Vesk.Belvane.WildAnimalCatchCheckingArea")
 public:
  static constexpr int ButterflyNetId = 30405;
  Ref<ItemWildAnimal> wildAnimal;
  ItemWildAnimal* GetWildAnimal() const;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool OnlyWatches() const override { return true; }
  bool ForceTriggerAction(ItemDraggable*, std::optional<Vec2>) override { return false; }
  bool AcceptsStains() const override { return false; }
};

// Areas that only take wild animals, such as branches and flowers.
class ActionAreaForWildAnimal : public ActionAreaAttach {
  NAMED(ActionAreaForWildAnimal, ActionAreaAttach, "QX.Vesk.Belvane.ActionAreaForWildAnimal")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};
class ActionAreaSlotForWildAnimal : public ActionAreaAttachSlot {
  NAMED(ActionAreaSlotForWildAnimal, ActionAreaAttachSlot, "QX.Vesk.Belvane.ActionAreaSlotForWildAnimal")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// The beak of a penguin. It only takes fish, and swallows them.
class PenguinBeak : public ActionAreaDestroy {
  DESCRIBED(PenguinBeak, ActionAreaDestroy, "QX.Vesk.Belvane.PenguinBeak")
 public:
  Event<> OnSwallowed;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  std::vector<std::shared_ptr<Picture>> fish;  ///< the pictures of everything that counts as fish
};

}  // namespace QX::Vesk::Belvane
