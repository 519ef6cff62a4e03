#pragma once
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/ISortingProxy.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class SortedRendererController;

/// Makes an object react to touches through events that its scene file connects. They are raised when a finger comes down, drags,
/// taps or is lifted. Except for taps, only one finger counts at a time. Also tells how far in front the object is, by its
/// frontmost renderer.
class ObjectTappable : public Component, public IInitializeable, public ISortingProxy {
  DESCRIBED(ObjectTappable, Component, "QX.Vesk.Core.ObjectTappable")
 public:
  enum class ObjectTappableSortingMode { SortingRenderer, SortedRendererController };
  /// Whether another component sets up `sortedRendererController`, or this one.
  enum class SortedRendererControllerType { External, Own };
  friend const EnumInfo& EnumOf(ObjectTappableSortingMode);
  friend const EnumInfo& EnumOf(SortedRendererControllerType);

  ObjectTappableSortingMode sortingMode = ObjectTappableSortingMode::SortedRendererController;
  Ref<Renderer> sortingRenderer;
  SortedRendererControllerType sortedRendererControllerType = SortedRendererControllerType::External;
  Ref<Core::SortedRendererController> sortedRendererController;
  /// If true, Initialize() sets the object's depth by its position in `sortingArea`. Needs the controller type `Own`.
  bool sortInArea = false;
  Ref<ActionAreaAttach> sortingArea;
  int orderOffset = 0;
  bool advanced = false;
  bool externalInputReceivers = false;
  /// Used instead of the object's own receiver if `externalInputReceivers` is set.
  std::vector<Ref<QXRaycastReceiver>> inputReceivers;

  // An event may never be raised if only code listens to it. The scene file must connect something, too.
  QXRaycastHitEvent TouchAction;
  QXRaycastHitEvent TouchDragAction;  ///< raised at most once for each touch
  float dragEventTriggerDistance = -1;  ///< pixels that the finger must move for TouchDragAction; negative: never
  QXRaycastHitEvent TouchAndReleaseAction;
  QXTouchEvent TouchUpAction;
  /// Longest touch that raises TouchAndReleaseAction, in seconds. At least 1.1 seconds are allowed, whatever the value, as small
  /// children are slow.
  float releaseTimeLimit = 1;

  void Initialize() override;
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

  /// While inactive, the component still follows the finger, but raises no events.
  void SetActive(bool active) { isEnabled = active; }
  void TryInitializeRendererController();
  void ListenToInputReceivers();
  void ListenToReceiver(QXRaycastReceiver* receiver);
  void UnListenToReceiver(QXRaycastReceiver* receiver);
  std::vector<QXRaycastReceiver*> GetInputReceivers() const;

  bool IsOwnSortingWithSortingRenderer() const { return sortingMode == ObjectTappableSortingMode::SortingRenderer; }
  bool IsOwnSortingWithSortedRendererController() const { return !IsOwnSortingWithSortingRenderer(); }
  bool IsOwnSortedRendererController() const {
    return IsOwnSortingWithSortedRendererController() && sortedRendererControllerType == SortedRendererControllerType::Own;
  }
  bool ShouldSortRendererControllerInArea() const { return IsOwnSortingWithSortedRendererController() && sortInArea; }
  bool ShouldShowExternalReceivers() const { return advanced && externalInputReceivers; }
  bool ShouldShowDragTriggerDistance() const { return TouchDragAction.WiredCount() > 0; }

  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouching(QXRaycastHit hit);
  void HandleOnTouchAndRelease(QXRaycastHit hit);
  void HandleOnTouchUp(QXTouch* touch);

  int touchID = noTouch;
  Vec2 touchPosition;         // where the finger came down, in pixels
  double touchTime = 0;
  bool hasTriggeredDrag = false, isEnabled = true;
  static constexpr int noTouch = QXTouch::freeFingerId;  // not -1, which is the mouse
};

}  // namespace QX::Vesk::Core
