#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/helpers/SharedEvents.h"

namespace QX::Vesk::Core {

/// A slot that tells the scene who comes and goes.
class ActionAreaAttachEventSlot : public ActionAreaAttachSlot {
  DESCRIBED(ActionAreaAttachEventSlot, ActionAreaAttachSlot, "QX.Vesk.Ostrel.ActionAreaAttachEventSlot")
 public:
  ItemDraggableEvent PositionItemPlay;        ///< on its way into the slot
  ItemDraggableEvent OnItemPositionedPlay, OnActionInterruptedPlay;
  bool invokeWhenUseTween = false;            ///< the first one only for a drop, not when the place is built

  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
};

/// A box out of which, at every visit, a few things find their way into another area: there is always something new.
class ActionAreaFoundBox : public ActionAreaAttach {
  DESCRIBED(ActionAreaFoundBox, ActionAreaAttach, "QX.Vesk.Ostrel.ActionAreaFoundBox")
 public:
  int spawnCount = 3;                         ///< tries at most, and none when so many lie there already
  Ref<ActionAreaAttach> targetActionArea;

  void Initialize() override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  void OnSceneInitialized();
};

/// A seat for children only.
class BabyCarAreaSlot : public ActionAreaAttachSlot {
  NAMED(BabyCarAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Ostrel.BabyCarAreaSlot")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// A plain ActionAreaAttach that old scenes still name, which it says in the log.
class LastAddInFrontArea : public ActionAreaAttach {
  NAMED(LastAddInFrontArea, ActionAreaAttach, "QX.Vesk.Ostrel.LastAddInFrontArea")
 public:
  void Initialize() override;
};

}  // namespace QX::Vesk::Core
