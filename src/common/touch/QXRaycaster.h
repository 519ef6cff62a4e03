#pragma once
#include <vector>

#include "common/touch/QXRaycastHit.h"

namespace engine { struct Hit2D; }

namespace QXCommon {

class QXInput;
class QXRaycastCamera;
struct IQXRaycastReceiverSortingProxy;

/// Finds the receiver under a finger. It asks the cameras in turn, highest depth first. If the first object that a camera hits
/// isn't a receiver, it asks the next camera.
class QXRaycaster {
 public:
  static std::vector<Ref<QXRaycastCamera>> raycastCameraList;

  static void AddRaycastCamera(QXRaycastCamera* camera);
  static void RemoveRaycastCamera(QXRaycastCamera* camera);
  static void EnableRaycast() { ListenTouchEventSender(); }
  static void DisableRaycast() { UnlistenTouchEventSender(); }

  static void HandleOnTouchDown(QXTouch* touch);
  static void HandleOnTouching(QXTouch* touch);
  /// A touch that is cut short raises OnRelease, but isn't a tap.
  static void HandleOnTouchUp(QXTouch* touch);
  static QXRaycastHit FindReceiver(QXTouch& touch);
  /// Finds the receiver under the touch, and raises its event.
  static void RaycastHitReceiver(QXTouch* touch);
  /// Raises the receiver's event for the touch's phase.
  static void HandleRaycastHit(const QXRaycastHit& hit);
  static bool IsBlockedByUI(const QXTouch& touch, const QXRaycastCamera& camera);

  // These return -1 if `a` comes first, 1 if `b` does, and 0 if they are equal.
  static int SortCamera(const QXRaycastCamera& a, const QXRaycastCamera& b);
  static int SortRaycastHit2D(const Hit2D& a, const Hit2D& b);  ///< objects without a sorting proxy come last
  static int SortRaycastHit2DByPosition(const Hit2D& a, const Hit2D& b);
  static bool GetSortingProxy(const Hit2D& hit, IQXRaycastReceiverSortingProxy*& proxy);

 private:
  static void ListenTouchEventSender();
  static void UnlistenTouchEventSender();
  static QXRaycastHit Cast(QXTouch& touch, const QXRaycastCamera& camera);
  static Ref<QXInput> heard;  // the QXInput whose touches are handled
};

}  // namespace QXCommon
