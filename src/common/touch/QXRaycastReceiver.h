#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Makes an object with a collider touchable. Each event is raised for the receiver that is under the finger at that moment. To
/// learn when a certain touch ends, listen to QXInput::OnTouchUp.
///
/// Small children often touch with two fingertips at the same time. These count as one touch and one tap, or a lamp would go on and
/// off again.
class QXRaycastReceiver : public Component {
  NAMED(QXRaycastReceiver, Component, "QXCommon.QXRaycastReceiver")
 public:
  using TouchHandler = Event<QXRaycastHit>;
  TouchHandler OnTouch;
  TouchHandler OnTouching;         ///< raised in each step while a finger is here
  TouchHandler OnRelease;          ///< the finger is lifted here, wherever its touch began
  TouchHandler OnTouchAndRelease;  ///< a tap: the touch also began here, and the finger has stayed at its spot
  TouchHandler OnFinger;           ///< raised before OnTouch, and also for a simultaneous second fingertip, which OnTouch ignores

  // These raise the events. Call them to pass a touch on to another object.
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
