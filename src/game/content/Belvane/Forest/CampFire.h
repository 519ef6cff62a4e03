#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/food/ActionAreaSlotCook.h"

namespace QX::Vesk::Core { class StoveSwitch; }

namespace QX::Vesk::Belvane {

/// The place for the pot over a camp fire: the pot cooks while it stands here and the fire burns.
class CampFireSlot : public ActionAreaSlotCook {
  NAMED(CampFireSlot, ActionAreaSlotCook, "QX.Vesk.Belvane.CampFireSlot")
 public:
  void ToggleCanCook(bool canCook) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void TellPot(ItemDraggable* item);
};

/// Around the fire: an extinguisher that sprays here puts it out.
class CampFireSprayArea : public ActionAreaAttachHover {
  DESCRIBED(CampFireSprayArea, ActionAreaAttachHover, "QX.Vesk.Belvane.CampFireSprayArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;

 private:
  Ref<StoveSwitch> fire;
};

}  // namespace QX::Vesk::Belvane
