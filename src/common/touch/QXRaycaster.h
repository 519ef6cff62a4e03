#pragma once
#include <vector>

#include "common/touch/QXRaycastHit.h"

namespace engine { struct Hit2D; }

namespace QXCommon {

class QXInput;
class QXRaycastCamera;
struct IQXRaycastReceiverSortingProxy;

/// Finds the receiver under a finger: camera by camera, highest depth first. Only the first thing a camera
/// hits counts; when that is no receiver, the next camera is asked.
class QXRaycaster {
 public:
  static std::vector<Ref<QXRaycastCamera>> raycastCameraList;

  static void AddRaycastCamera(QXRaycastCamera* camera);
  static void RemoveRaycastCamera(QXRaycastCamera* camera);
  static void EnableRaycast() { ListenTouchEventSender(); }
  static void DisableRaycast() { UnlistenTouchEventSender(); }

  static void HandleOnTouchDown(QXTouch* touch);
  static void HandleOnTouching(QXTouch* touch);
  /// A touch that is cut short releases the receiver, but is no tap.
  static void HandleOnTouchUp(QXTouch* touch);
  static QXRaycastHit FindReceiver(QXTouch& touch);
  /// Looks for the receiver under the touch and tells it.
  static void RaycastHitReceiver(QXTouch* touch);
  /// Raises the event of the touch's phase.
  static void HandleRaycastHit(const QXRaycastHit& hit);
  static bool IsBlockedByUI(const QXTouch& touch, const QXRaycastCamera& camera);

  // Orders: -1 when a comes first, 1 when b does, 0 when they are equal.
  static int SortCamera(const QXRaycastCamera& a, const QXRaycastCamera& b);
  static int SortRaycastHit2D(const Hit2D& a, const Hit2D& b);  ///< those without a proxy last
  static int SortRaycastHit2DByPosition(const Hit2D& a, const Hit2D& b);
  static bool GetSortingProxy(const Hit2D& hit, IQXRaycastReceiverSortingProxy*& proxy);

 private:
  static void ListenTouchEventSender();
  static void UnlistenTouchEventSender();
  static QXRaycastHit Cast(QXTouch& touch, const QXRaycastCamera& camera);
  static Ref<QXInput> heard;  // the hub it listens to
};

}  // namespace QXCommon
