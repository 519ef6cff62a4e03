#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {
class ActionAreaAttachSlot;
class ActionAreaLink;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A pallet that carries either one large thing or several goods side by side.
class ItemPallet : public ItemDraggable {
  DESCRIBED(ItemPallet, ItemDraggable, "QX.Vesk.Quorra.ItemPallet")
 public:
  void ToggleItemArea(bool isEnable);
  void TogglePalletSlot(bool isEnable);

  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  Ref<ActionAreaAttachSlot> palletSlot;
  Ref<ActionAreaAttach> itemArea;
  Ref<ActionAreaLink> itemAreaLinker;  ///< passes things from all over the pallet to `itemArea`
};

}  // namespace QX::Vesk::Quorra
