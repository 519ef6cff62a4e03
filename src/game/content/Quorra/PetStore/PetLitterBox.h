#pragma once
#include <vector>

#include "game/core/pets/ItemPetPoop.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

/// The litter in a litter box. Poops disappear in it after a while. A shovel that is dropped here goes into its own slot.
class ActionAreaPoopBox : public ActionAreaAttachRedirect {
  DESCRIBED(ActionAreaPoopBox, ActionAreaAttachRedirect, "QX.Vesk.Quorra.ActionAreaPoopBox")
 public:
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool WouldTake(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void Update() override;

 private:
  struct PoopCache {
    Ref<ItemPetPoop> poopItem;
    float timeLeft = 0;
  };
  Ref<ActionArea> poopShovelSlot;
  float timerDestroy = 3;  ///< seconds until a poop begins to fade
  std::vector<PoopCache> poopCached;
};

/// The spot for a pet in a litter box. The pet poops there immediately.
class ActionAreaPoopBoxAnimalSlot : public ActionAreaAttachSlot {
  NAMED(ActionAreaPoopBoxAnimalSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.ActionAreaPoopBoxAnimalSlot")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Quorra
