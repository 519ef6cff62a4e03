/*
 * Turns the finger events of QXInput into events on the receiver beneath the finger. While `heard`
 * is set, a finger's down, step and up arrive in the three handlers. These ask FindReceiver for a
 * hit, and HandleRaycastHit then lets the touch's phase pick the event. The camera list and
 * `heard` are static, so the whole program shares them. Adding a camera starts the listening, and
 * removing the last one ends it.
 */
#include "common/touch/QXRaycaster.h"

#include <algorithm>

#include "common/touch/IQXRaycastChooser.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/World.h"
#include "engine/physics/Physics2D.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {
namespace {

// The signs are the reverse of a usual comparison: GreaterFirst(3, 1) is -1, so the 3 comes first.
// For bools, true comes before false.
template <class T> int GreaterFirst(T a, T b) { return a > b ? -1 : a < b ? 1 : 0; }

// Of equal hits, the one that is earlier in the list wins. An empty list gives a default Hit2D, so
// the caller must test the result before using its collider.
Hit2D Topmost(const std::vector<Hit2D>& hits) {
  auto top = std::ranges::min_element(hits, [](auto& a, auto& b) { return QXRaycaster::SortRaycastHit2D(a, b) < 0; });
  return top == hits.end() ? Hit2D{} : *top;
}

void Raise(QXRaycastReceiver& receiver, void (QXRaycastReceiver::*event)(const QXRaycastHit&), const char* name,
           const QXRaycastHit& hit) {
  // If a listener fails, others must still hear of the finger.
  World::Guard(receiver, name, [&] { (receiver.*event)(hit); });
}

}  // namespace

// Entries can turn null when their camera is destroyed, so code that walks the list has to check
// them. Sorting happens in AddRaycastCamera only: a camera whose depth changes later keeps its
// place until the next call.
std::vector<Ref<QXRaycastCamera>> QXRaycaster::raycastCameraList;
Ref<QXInput> QXRaycaster::heard;

void QXRaycaster::AddRaycastCamera(QXRaycastCamera* camera) {
  ListenTouchEventSender();
  auto& list = raycastCameraList;
  // Null entries must go before the sort, because its comparison dereferences both cameras.
  std::erase_if(list, [](auto& c) { return !c; });
  if (camera && std::ranges::find(list, camera, &Ref<QXRaycastCamera>::Get) == list.end()) list.push_back(camera);
  // A stable sort keeps cameras of equal depth in the order in which they were added.
  std::ranges::stable_sort(list, [](auto& a, auto& b) { return SortCamera(*a, *b) < 0; });
}

void QXRaycaster::RemoveRaycastCamera(QXRaycastCamera* camera) {
  // A reference to a camera that is being destroyed is null already.
  std::erase_if(raycastCameraList, [&](auto& c) { return !c || c == camera; });
  // Clearing out null entries can empty the list too, even if `camera` itself wasn't in it.
  if (raycastCameraList.empty()) UnlistenTouchEventSender();
}

void QXRaycaster::ListenTouchEventSender() {
  // Without this check, a second camera would add the handlers again, and each touch would be
  // handled twice.
  if (heard) return;
  heard = &QXInput::Instance();
  heard->OnTouchUp.Add(&HandleOnTouchUp);
  heard->OnTouching.Add(&HandleOnTouching);
  heard->OnTouchDown.Add(&HandleOnTouchDown);
}

void QXRaycaster::UnlistenTouchEventSender() {
  if (!heard) return;
  // The handlers are taken from the object that got them, which is why it was remembered in
  // `heard`.
  heard->OnTouchUp.Remove(&HandleOnTouchUp);
  heard->OnTouching.Remove(&HandleOnTouching);
  heard->OnTouchDown.Remove(&HandleOnTouchDown);
  heard = nullptr;
}

int QXRaycaster::SortCamera(const QXRaycastCamera& a, const QXRaycastCamera& b) {
  // An object without a Camera counts as depth 0.
  auto depth = [](auto& c) { auto* camera = c.template Get<Camera>(); return camera ? camera->depth : 0; };
  return GreaterFirst(depth(a), depth(b));
}

bool QXRaycaster::GetSortingProxy(const Hit2D& hit, IQXRaycastReceiverSortingProxy*& proxy) {
  proxy = hit.collider->Get<IQXRaycastReceiverSortingProxy>();
  // Logged once only, as this is called for every finger in each step.
  if (!proxy) Log::Once(Log::Level::Error, "Raycast receiver: " + hit.collider->Name() +
                                               " doesn't implement IQXRaycastReceiverSortingProxy.");
  return proxy;
}

int QXRaycaster::SortRaycastHit2D(const Hit2D& a, const Hit2D& b) {
  IQXRaycastReceiverSortingProxy *first, *second;
  // Both proxies are fetched before the test, so `first` and `second` are both set, and each
  // object without a proxy gets its own log entry.
  const bool hasFirst = GetSortingProxy(a, first), hasSecond = GetSortingProxy(b, second);
  if (!hasFirst || !hasSecond) return GreaterFirst(hasFirst, hasSecond);
  // The layer decides first: layer 2 with order 0 comes before layer 1 with order 9. The order
  // counts only within one layer, and the position only if both are equal.
  if (int order = GreaterFirst(first->GetSortingLayerValue(), second->GetSortingLayerValue())) return order;
  if (int order = GreaterFirst(first->GetOrderInLayer(), second->GetOrderInLayer())) return order;
  return SortRaycastHit2DByPosition(a, b);
}

int QXRaycaster::SortRaycastHit2DByPosition(const Hit2D& a, const Hit2D& b) {
  auto distance = [](auto& hit) { return Distance(hit.point, hit.Owner()->Position().XY()); };
  // The arguments are swapped so that the smaller distance comes first. With 1 for `a` and 3 for
  // `b`, GreaterFirst(3, 1) gives -1, and `a` wins.
  return GreaterFirst(distance(b), distance(a));
}

bool QXRaycaster::IsBlockedByUI(const QXTouch& touch, const QXRaycastCamera& camera) {
  return touch.isOverUI && camera.blockedByUI;
}

// The result is filled in even if the object that was hit has no receiver. FindReceiver then sees
// a null receiver and goes on to the next camera.
QXRaycastHit QXRaycaster::Cast(QXTouch& touch, const QXRaycastCamera& by) {
  Camera* camera = by.Get<Camera>();
  if (!camera) return {};
  const Ray ray = camera->ScreenRay(touch.touchPosition);
  if (by.raycastMode == QXRaycastMode::Raycast3D) {
    const Hit3D hit = Physics3D::Raycast(ray, by.rayDistance, by.mask);
    if (!hit) return {};
    return {&touch, hit.point, camera, hit.collider->Get<QXRaycastReceiver>()};
  }
  // The ray of a camera that looks straight ahead has no direction in the xy plane. It then hits the colliders at `from`.
  const Vec2 from = ray.origin.XY(), direction = ray.direction.XY();
  Hit2D hit;
  if (by.raycastMode == QXRaycastMode::Raycast2D) hit = Physics2D::Raycast(from, direction, by.rayDistance, by.mask);
  if (by.raycastMode == QXRaycastMode::Raycast2DSorted) {
    auto hits = Physics2D::RaycastAll(from, direction, by.rayDistance, by.mask);
    hit = Topmost(hits);
    if (auto* chooser = hit ? by.Get<IQXRaycastChooser>() : nullptr) {
      // What the chooser does to `hits` decides, since `hit` is worked out from the list again
      // afterwards. If the list ends up empty, nothing is hit.
      chooser->Choose(hits, hit);
      hit = Topmost(hits);
    }
  }
  if (!hit) return {};
  return {&touch, hit.point, camera, hit.collider->Get<QXRaycastReceiver>()};
}

QXRaycastHit QXRaycaster::FindReceiver(QXTouch& touch) {
  for (auto& camera : raycastCameraList) {
    if (!camera || !camera->IsActive() || IsBlockedByUI(touch, *camera)) continue;
    if (QXRaycastHit hit = Cast(touch, *camera); hit.raycastReceiver) return hit;
  }
  return {};
}

void QXRaycaster::RaycastHitReceiver(QXTouch* touch) { HandleRaycastHit(FindReceiver(*touch)); }
void QXRaycaster::HandleOnTouchDown(QXTouch* touch) { RaycastHitReceiver(touch); }
void QXRaycaster::HandleOnTouching(QXTouch* touch) { RaycastHitReceiver(touch); }

void QXRaycaster::HandleOnTouchUp(QXTouch* touch) {
  const QXRaycastHit hit = FindReceiver(*touch);
  // A touch that arrives here in another phase, such as Moved, was cut short. HandleRaycastHit
  // would raise OnTouching for it, so OnRelease is raised directly below.
  if (touch->touchPhase == TouchPhase::Ended || touch->touchPhase == TouchPhase::Canceled) return HandleRaycastHit(hit);
  if (hit.raycastReceiver && hit.raycastReceiver->Enabled())
    Raise(*hit.raycastReceiver, &QXRaycastReceiver::OnReceiverRelease, "OnRelease", hit);
}

void QXRaycaster::HandleRaycastHit(const QXRaycastHit& hit) {
  // Cast fills in the touch together with the receiver, so a hit that passes this test has a touch
  // to dereference.
  if (!hit.raycastReceiver || !hit.raycastReceiver->Enabled()) return;
  QXRaycastReceiver& receiver = *hit.raycastReceiver;
  QXTouch& touch = *hit.touch;
  switch (touch.touchPhase) {
    case TouchPhase::Began:
      Raise(receiver, &QXRaycastReceiver::OnReceiverTouch, "OnTouch", hit);
      // Kept for the end of the touch, which counts as a tap only if the same receiver is hit
      // again.
      touch.raycastReceiver = hit.raycastReceiver;
      break;
    case TouchPhase::Moved:
    case TouchPhase::Stationary:
      Raise(receiver, &QXRaycastReceiver::OnReceiverTouching, "OnTouching", hit);
      break;
    case TouchPhase::Ended:
    case TouchPhase::Canceled:
      // OnRelease comes before OnTouchAndRelease, so a listener to both hears of the lift first
      // and of the tap second.
      Raise(receiver, &QXRaycastReceiver::OnReceiverRelease, "OnRelease", hit);
      // Swipes aren't taps, and neither are touches that the system has cut short.
      if (touch.raycastReceiver == hit.raycastReceiver && touch.touchPhase == TouchPhase::Ended && touch.HasStayed())
        Raise(receiver, &QXRaycastReceiver::OnReceiverTouchAndRelease, "OnTouchAndRelease", hit);
      break;
  }
}

}  // namespace QXCommon
