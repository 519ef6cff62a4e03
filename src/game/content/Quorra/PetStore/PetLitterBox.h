#pragma once
#include <vector>

#include "game/core/pets/ItemPetPoop.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {


/// The litter: what pets left there is gone after a while. It hangs the shovel on its hook.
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
  float timerDestroy = 3;  ///< seconds
  std::vector<PoopCache> poopCached;
};

/// A pet that is put here goes at once.
class ActionAreaPoopBoxAnimalSlot : public ActionAreaAttachSlot {
  NAMED(ActionAreaPoopBoxAnimalSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.ActionAreaPoopBoxAnimalSlot")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Quorra
