#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A slot in which a new thing replaces the old one. The old thing moves to the first free area in `swappingAreas`, or else falls
/// down.
class ActionAreaSwap : public ActionAreaAttachSlot {
  DESCRIBED(ActionAreaSwap, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaSwap")
 public:
  struct SwappingAreaSetting {
    Ref<ActionAreaAttach> swapArea;
    Ref<SceneObject> targetPositionInArea;
    bool useJump = false;
    void Describe(Description& d);
  };

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  bool IsSlotTaken() override;
  bool AcceptsStains() const override { return false; }
  void OnDestroy() override;

  /// Fills `ignoreList` with the kinds of areas in which replaced things never land.
  virtual void InitializeIgnoredAreaList();
  void RedirectCurrentItem(ItemDraggable* item);
  Sequence TweenSwap(ItemDraggable* item, const SwappingAreaSetting& setting);
  Sequence TweenFallDown(ItemDraggable* item);
  Sequence GetJumpTween(ItemDraggable* item);
  void OnFallingItemGrabbed(ItemDraggable* item);
  void OnFellDown(ItemDraggable* item);
  /// Lands all falling things immediately.
  void HandleCurrentFallingItems();
  void OnScenePrepareSaving() { HandleCurrentFallingItems(); }

 protected:
  std::vector<SwappingAreaSetting> swappingAreas;
  Ref<SceneObject> backupFallingPoint;  ///< replaced things fall to this object's height; null: a full slot refuses new things
  bool fallingPointUseJump = true;
  std::vector<const ClassInfo*> ignoreList;

 private:
  void MakeRoomFor(const ItemDraggable* item);
  /// A thing that was pushed out and hasn't landed yet. No area holds it.
  struct FallingItem {
    Ref<ItemDraggable> item;
    Sequence tween;
    Ref<ActionAreaAttach> redirection;
  };
  FallingItem& Falling(ItemDraggable* item);  // creates the entry if there is none
  // Removes the item's entry. Returns the area that the item was falling to, or null.
  ActionAreaAttach* ForgetFalling(ItemDraggable* item);
  std::vector<FallingItem> fallingItems;
};

}  // namespace QX::Vesk::Core
