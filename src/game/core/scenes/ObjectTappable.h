#pragma once
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/ISortingProxy.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class SortedRendererController;

/// Makes a piece of a place answer to touches through events that its scene wires: a finger comes down, drags
/// away, lets go quickly, or lets go at all. It follows one finger at a time. It also tells how far in front the
/// piece lies, by its topmost renderer.
class ObjectTappable : public Component, public IInitializeable, public ISortingProxy {
  DESCRIBED(ObjectTappable, Component, "QX.Vesk.Core.ObjectTappable")
 public:
  enum class ObjectTappableSortingMode { SortingRenderer, SortedRendererController };
  enum class SortedRendererControllerType { External, Own };  ///< set up by someone else, or here
  friend const EnumInfo& EnumOf(ObjectTappableSortingMode);
  friend const EnumInfo& EnumOf(SortedRendererControllerType);

  ObjectTappableSortingMode sortingMode = ObjectTappableSortingMode::SortedRendererController;
  Ref<Renderer> sortingRenderer;
  SortedRendererControllerType sortedRendererControllerType = SortedRendererControllerType::External;
  Ref<Core::SortedRendererController> sortedRendererController;
  bool sortInArea = false;  ///< with an own controller: takes its depth once from the area
  Ref<ActionAreaAttach> sortingArea;
  int orderOffset = 0;
  bool advanced = false;
  bool externalInputReceivers = false;
  std::vector<Ref<QXRaycastReceiver>> inputReceivers;  ///< instead of its own, where that is set

  // Heard from a receiver only when the scene wires them.
  QXRaycastHitEvent TouchAction;
  QXRaycastHitEvent TouchDragAction;            ///< once a touch
  float dragEventTriggerDistance = -1;          ///< pixels; below 0: never
  QXRaycastHitEvent TouchAndReleaseAction;
  QXTouchEvent TouchUpAction;
  float releaseTimeLimit = 1;                   ///< seconds

  void Initialize() override;
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

  /// Off: it still follows the finger, but tells nobody.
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
  Vec2 touchPosition;         // pixels
  double touchTime = 0;
  bool hasTriggeredDrag = false, isEnabled = true;
  static constexpr int noTouch = QXTouch::freeFingerId;  // -1 is the mouse
};

}  // namespace QX::Vesk::Core
