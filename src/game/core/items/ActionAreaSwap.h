#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A slot that is never blocked: a new thing pushes the old one out, into the first free of its swapping areas
/// or down to where it falls.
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

  /// Fills ignoreList: kinds of areas in which a thing pushed out never lands.
  virtual void InitializeIgnoredAreaList();
  void RedirectCurrentItem(ItemDraggable* item);
  Sequence TweenSwap(ItemDraggable* item, const SwappingAreaSetting& setting);
  Sequence TweenFallDown(ItemDraggable* item);
  Sequence GetJumpTween(ItemDraggable* item);
  void OnFallingItemGrabbed(ItemDraggable* item);
  void OnFellDown(ItemDraggable* item);
  /// Lands all that is on its way.
  void HandleCurrentFallingItems();
  void OnScenePrepareSaving() { HandleCurrentFallingItems(); }

 protected:
  std::vector<SwappingAreaSetting> swappingAreas;
  Ref<SceneObject> backupFallingPoint;  ///< the height to fall to; without it nothing is pushed out
  bool fallingPointUseJump = true;
  std::vector<const ClassInfo*> ignoreList;

 private:
  void MakeRoomFor(const ItemDraggable* item);
  /// A thing pushed out: between areas until it lands, is caught, or the place is saved.
  struct FallingItem {
    Ref<ItemDraggable> item;
    Sequence tween;
    Ref<ActionAreaAttach> redirection;
  };
  FallingItem& Falling(ItemDraggable* item);  // made when it isn't one yet
  ActionAreaAttach* ForgetFalling(ItemDraggable* item);  // gives the area that it was headed for
  std::vector<FallingItem> fallingItems;
};

}  // namespace QX::Vesk::Core
