#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/areas/ActionAreaDestroy.h"

namespace engine { class Picture; }

namespace QX::Vesk::Belvane {

class ItemWildAnimal;

/// An area in which wild animals are frozen.
struct IFreezesAnimals {
  virtual ~IFreezesAnimals() = default;
};

/// The inside of a net: an animal in it is caught.
class BelvaneButterflyArea : public ActionAreaAttach {
  NAMED(BelvaneButterflyArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneButterflyArea")
};

/// On an animal: feels the butterfly net, and takes nothing.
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

// A branch or a flower on which only wild animals sit.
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

/// It swallows fish, fresh from the tin or as a dumpling, and nothing else.
class PenguinBeak : public ActionAreaDestroy {
  DESCRIBED(PenguinBeak, ActionAreaDestroy, "QX.Vesk.Belvane.PenguinBeak")
 public:
  Event<> OnSwallowed;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  std::vector<std::shared_ptr<Picture>> fish;  ///< how it looks
};

}  // namespace QX::Vesk::Belvane
