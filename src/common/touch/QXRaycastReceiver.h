#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Makes an object with a collider touchable. Each event goes to the receiver under the finger at that
/// moment; who must know when its own touch ends listens to QXInput's OnTouchUp.
///
/// Small hands touch with two fingertips at once. What comes down on a thing together is one touch and one tap, so no
/// lamp goes on and off again.
class QXRaycastReceiver : public Component {
  NAMED(QXRaycastReceiver, Component, "QXCommon.QXRaycastReceiver")
 public:
  using TouchHandler = Event<QXRaycastHit>;
  TouchHandler OnTouch;
  TouchHandler OnTouching;         ///< every step
  TouchHandler OnRelease;          ///< wherever the touch began
  TouchHandler OnTouchAndRelease;  ///< a tap: it began here as well, and stayed
  TouchHandler OnFinger;           ///< before OnTouch, for each fingertip: for what several can hold

  // Raise the event. Also for handing a touch on, say to an object that shall be dragged by it.
  void OnReceiverTouch(const QXRaycastHit& hit);
  void OnReceiverTouching(const QXRaycastHit& hit) { OnTouching(hit); }
  void OnReceiverRelease(const QXRaycastHit& hit) { OnRelease(hit); }
  void OnReceiverTouchAndRelease(const QXRaycastHit& hit);

  void Awake() override;

 private:
  int firstFinger = QXTouch::freeFingerId;
  double touchedAt = 0;
};

}  // namespace QXCommon
