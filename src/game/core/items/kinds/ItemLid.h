#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// The lid of a chest, and a thing of its own. A tap on it or its chest lets it hop down beside that.
class ItemLid : public ItemDraggable {
  NAMED(ItemLid, ItemDraggable, "QX.Vesk.Core.ItemLid")
 public:
  void AnswerTap() override;
  /// What lies there, if it is a lid.
  static void HopOff(const ActionAreaAttach* chest);
};

/// A chest with such a lid. As long as that lies on it, what is in it is out of sight and reach.
class ItemChest : public ItemDraggable {
  DESCRIBED(ItemChest, ItemDraggable, "QX.Vesk.Core.ItemChest")
 public:
  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void Reset() override;
  void AnswerTap() override;

 private:
  void KeepHidden();
  Ref<ActionAreaAttach> coverSlot;
  Ref<ActionArea> itemArea;
  bool hasLid = false;
};

}  // namespace QX::Vesk::Core
