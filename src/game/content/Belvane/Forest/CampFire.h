#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/food/ActionAreaSlotCook.h"

namespace QX::Vesk::Core { class StoveSwitch; }

namespace QX::Vesk::Belvane {

/// The area for a pot over a camp fire. The pot cooks while the fire burns.
class CampFireSlot : public ActionAreaSlotCook {
  NAMED(CampFireSlot, ActionAreaSlotCook, "QX.Vesk.Belvane.CampFireSlot")
 public:
  void ToggleCanCook(bool canCook) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void UpdatePotCooking(ItemDraggable* item);
};

/// The area around a camp fire. A fire extinguisher that is used here puts the fire out.
class CampFireSprayArea : public ActionAreaAttachHover {
  DESCRIBED(CampFireSprayArea, ActionAreaAttachHover, "QX.Vesk.Belvane.CampFireSprayArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;

 private:
  Ref<StoveSwitch> fire;
};

}  // namespace QX::Vesk::Belvane
