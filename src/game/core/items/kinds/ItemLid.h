#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// The lid of a chest or pan. A tap on the lid or the chest lets the lid hop to the floor beside the chest, unless
/// a friend holds the chest.
class ItemLid : public ItemDraggable {
  NAMED(ItemLid, ItemDraggable, "QX.Vesk.Core.ItemLid")
 public:
  void AnswerTap() override;
  /// Lets the lid in the area `chest` hop to the floor. Does nothing if there is none.
  static void HopOff(const ActionAreaAttach* chest);
};

/// A chest or pan with an ItemLid. While the lid is on it, its contents can't be seen or reached.
class ItemChest : public ItemDraggable {
  DESCRIBED(ItemChest, ItemDraggable, "QX.Vesk.Core.ItemChest")
 public:
  void ToggleOwnedAreas(ObjectState state, bool withChildren) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void Reset() override;
  void AnswerTap() override;

 private:
  void KeepHidden();
  Ref<ActionAreaAttach> coverSlot;
  Ref<ActionArea> itemArea;
  bool hasLid = false;
};

}  // namespace QX::Vesk::Core
