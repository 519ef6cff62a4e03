#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/helpers/SharedEvents.h"

namespace QX::Vesk::Core {

/// A slot with events that scene files can connect to methods.
class ActionAreaAttachEventSlot : public ActionAreaAttachSlot {
  DESCRIBED(ActionAreaAttachEventSlot, ActionAreaAttachSlot, "QX.Vesk.Ostrel.ActionAreaAttachEventSlot")
 public:
  ItemDraggableEvent PositionItemPlay;        ///< raised when a thing starts to move into the slot
  ItemDraggableEvent OnItemPositionedPlay, OnActionInterruptedPlay;
  /// If true, PositionItemPlay isn't raised for things that are put here without a tween, as when a place is loaded.
  bool invokeWhenUseTween = false;

  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
};

/// A box from which a few random things move into `targetActionArea` whenever the place opens.
class ActionAreaFoundBox : public ActionAreaAttach {
  DESCRIBED(ActionAreaFoundBox, ActionAreaAttach, "QX.Vesk.Ostrel.ActionAreaFoundBox")
 public:
  /// If `targetActionArea` holds fewer things than this, up to this many are added.
  int spawnCount = 3;
  Ref<ActionAreaAttach> targetActionArea;

  void Initialize() override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  void OnSceneInitialized();
};

/// A seat for friends who are children.
class BabyCarAreaSlot : public ActionAreaAttachSlot {
  NAMED(BabyCarAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Ostrel.BabyCarAreaSlot")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// Works like ActionAreaAttach, but logs an error. Don't use it in new scene files.
class LastAddInFrontArea : public ActionAreaAttach {
  NAMED(LastAddInFrontArea, ActionAreaAttach, "QX.Vesk.Ostrel.LastAddInFrontArea")
 public:
  void Initialize() override;
};

}  // namespace QX::Vesk::Core
