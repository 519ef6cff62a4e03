/*
 * Turns the touches that raycast receivers report into the object's own events, and tells how far
 * in front the object is. Initialize() prepares the renderer controller and then subscribes to the
 * receivers. From then on HandleOnTouch claims a finger by storing its id in `touchID`, dragging
 * and lifting are matched against that id, and the lift frees the claim for the next finger. The
 * depth comes from a single renderer or from the controller, depending on `sortingMode`.
 */
#include "game/core/scenes/ObjectTappable.h"

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/TapTime.h"
#include "engine/data/Log.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/SortedRendererController.h"

namespace QX::Vesk::Core {

// The numbers must match the order of the enumerators in the header, which count from 0. The same
// holds for the enum below.
const EnumInfo& EnumOf(ObjectTappable::ObjectTappableSortingMode) {
  static const EnumInfo info("ObjectTappableSortingMode", {{"SortingRenderer", 0}, {"SortedRendererController", 1}});
  return info;
}
const EnumInfo& EnumOf(ObjectTappable::SortedRendererControllerType) {
  static const EnumInfo info("SortedRendererControllerType", {{"External", 0}, {"Own", 1}});
  return info;
}

void ObjectTappable::Describe(Description& d) {
  Component::Describe(d);
  d("sortingMode", sortingMode)("sortingRenderer", sortingRenderer)("sortedRendererControllerType", sortedRendererControllerType);
  d("sortedRendererController", sortedRendererController)("sortInArea", sortInArea)("sortingArea", sortingArea);
  d("orderOffset", orderOffset)("TouchAction", TouchAction)("advanced", advanced)("externalInputReceivers", externalInputReceivers);
  d("inputReceivers", inputReceivers)("TouchDragAction", TouchDragAction)("dragEventTriggerDistance", dragEventTriggerDistance);
  d("TouchAndReleaseAction", TouchAndReleaseAction)("TouchUpAction", TouchUpAction)("releaseTimeLimit", releaseTimeLimit);
  d("SetActive", &ObjectTappable::SetActive);
}

void ObjectTappable::Initialize() {
  TryInitializeRendererController();
  ListenToInputReceivers();
}

void ObjectTappable::TryInitializeRendererController() {
  if (!IsOwnSortingWithSortedRendererController()) return;
  if (!sortedRendererController) return Log::Error("ObjectTappable: no sortedRendererController assigned on " + Name());
  if (!IsOwnSortedRendererController()) return;
  // The controller must be ready before the area sorts this object, because
  // SetSortingLayerValueAndOrder() passes a new depth on to it.
  sortedRendererController->Initialize();
  if (sortInArea && sortingArea) sortingArea->SortInArea(this, Position().XY());
}

// The result can contain null: an object without a receiver of its own gives a list with one null
// entry. Callers must check each entry.
std::vector<QXRaycastReceiver*> ObjectTappable::GetInputReceivers() const {
  if (externalInputReceivers) return {inputReceivers.begin(), inputReceivers.end()};
  return {Get<QXRaycastReceiver>()};
}

void ObjectTappable::ListenToInputReceivers() {
  for (auto* receiver : GetInputReceivers()) {
    if (receiver) ListenToReceiver(receiver);
    else if (!externalInputReceivers) Log::Info("ObjectTappable : Missing RaycastReceiver!");
  }
}

void ObjectTappable::ListenToReceiver(QXRaycastReceiver* receiver) {
  if (!receiver) return;
  // The connections are counted at this moment only. An event that gets its first connection later
  // stays silent until this method is called again.
  const bool isReleaseWired = TouchAndReleaseAction.WiredCount() > 0, isDragWired = TouchDragAction.WiredCount() > 0;
  if (isReleaseWired) receiver->OnTouchAndRelease.AddOnce(this, &ObjectTappable::HandleOnTouchAndRelease);
  if (isDragWired) receiver->OnTouching.AddOnce(this, &ObjectTappable::HandleOnTouching);
  // All these events need HandleOnTouch, which notes where and when the finger came down.
  if (isReleaseWired || isDragWired || TouchAction.WiredCount() || TouchUpAction.WiredCount())
    receiver->OnTouch.AddOnce(this, &ObjectTappable::HandleOnTouch);
}

void ObjectTappable::UnListenToReceiver(QXRaycastReceiver* receiver) {
  if (!receiver) return;
  receiver->OnTouchAndRelease.Remove(this, &ObjectTappable::HandleOnTouchAndRelease);
  receiver->OnTouching.Remove(this, &ObjectTappable::HandleOnTouching);
  receiver->OnTouch.Remove(this, &ObjectTappable::HandleOnTouch);
}

void ObjectTappable::OnDestroy() {
  // The global lift event is subscribed to only between a touch and its lift, so a free `touchID`
  // means that there is nothing to remove.
  if (touchID != noTouch) QXInput::Instance().OnTouchUp.Remove(this, &ObjectTappable::HandleOnTouchUp);
  for (auto& receiver : inputReceivers) UnListenToReceiver(receiver);
}

void ObjectTappable::HandleOnTouch(QXRaycastHit hit) {
  // While one finger is claimed, further ones are ignored, so they can't overwrite the start
  // position and time.
  if (touchID != noTouch) return;
  QXInput::Instance().OnTouchUp.AddOnce(this, &ObjectTappable::HandleOnTouchUp);
  hasTriggeredDrag = false;
  touchID = hit.touch->fingerId;
  touchPosition = hit.touch->touchPosition;
  touchTime = Time::Now();
  if (isEnabled) TouchAction(hit);
}

void ObjectTappable::HandleOnTouching(QXRaycastHit hit) {
  // With a distance of 20, a finger that came down at (100, 100) raises nothing at (120, 100), but
  // does at (121, 100). With 0, the slightest movement is enough.
  if (dragEventTriggerDistance < 0 || hasTriggeredDrag || touchID != hit.touch->fingerId) return;
  if (Distance(hit.touch->touchPosition, touchPosition) <= dragEventTriggerDistance) return;
  // Set even while the component is inactive, so switching it on in the middle of a drag doesn't
  // raise a late event.
  hasTriggeredDrag = true;
  if (isEnabled) TouchDragAction(hit);
}

void ObjectTappable::HandleOnTouchAndRelease(QXRaycastHit hit) {
  // `touchTime` outlasts the lift, so this works whether it runs before or after HandleOnTouchUp.
  if (isEnabled && Time::Now() - touchTime <= TapTime(true, releaseTimeLimit)) TouchAndReleaseAction(hit);
}

// QXInput reports the lifts of other fingers too, so these are sorted out first. The claim is then
// freed even while the component is inactive; otherwise `touchID` would block all later touches.
void ObjectTappable::HandleOnTouchUp(QXTouch* touch) {
  if (touch->fingerId != touchID) return;
  QXInput::Instance().OnTouchUp.Remove(this, &ObjectTappable::HandleOnTouchUp);
  touchID = noTouch;
  hasTriggeredDrag = false;
  if (isEnabled) TouchUpAction(touch);
}

// Has no effect in the mode `SortingRenderer`, where the renderer keeps its own depth.
void ObjectTappable::SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) {
  if (IsOwnSortingWithSortedRendererController() && sortedRendererController)
    sortedRendererController->SetSortingLayerAndRelativeSortingOrder(sortingLayerValue, sortingOrder);
}

int ObjectTappable::GetSortingLayerValue() {
  if (IsOwnSortingWithSortingRenderer()) return sortingRenderer ? sortingRenderer->sortingLayer.value : 0;
  return sortedRendererController ? sortedRendererController->GetTopSortingLayerValue() : 0;
}

// `orderOffset` is added only when the order is read, not when it is set. A renderer with order 12
// and an offset of 3 gives 15; without a renderer, the result is 3.
int ObjectTappable::GetOrderInLayer() {
  if (IsOwnSortingWithSortingRenderer()) return (sortingRenderer ? sortingRenderer->sortingOrder : 0) + orderOffset;
  return (sortedRendererController ? sortedRendererController->GetTopOrderInLayer() : 0) + orderOffset;
}

}  // namespace QX::Vesk::Core
