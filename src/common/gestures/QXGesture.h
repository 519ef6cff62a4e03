#pragma once
#include <vector>

#include "common/touch/QXTouch.h"
#include "engine/objects/Event.h"

namespace QXCommon {

enum class QXGestureState { Idle, Began, FailedOrEnded, RecognizedAndStillRecognizing, Recognized };

/// Recognises one kind of finger movement. Add it to QXGestureRecognizer, and listen to its events. A listener may remove the
/// gesture from there, but not delete it. Distances are in centimetres on the screen, angles in degrees.
class QXGesture {
 public:
  QXGesture() = default;
  QXGesture(const QXGesture&) = delete;
  virtual ~QXGesture();  ///< removes the gesture from QXGestureRecognizer

  virtual void TouchDown(QXTouch* touch) = 0;
  virtual void Touching(QXTouch* touch) = 0;
  virtual void TouchUp(QXTouch* touch) = 0;
  virtual void TriggerEvent() = 0;
  virtual void Reset();

  QXGestureState State() const { return state; }

 protected:
  /// Raises the gesture's event if it is recognised. A gesture that has failed or ended becomes idle immediately.
  void SetState(QXGestureState to);
  bool IsTracked(const QXTouch* touch) const;
  bool IsGoingOn() const;  ///< true if the gesture has begun and isn't over
  void StopTracking(const QXTouch* touch);
  /// Call this after one of two fingers was lifted. The gesture then waits for a new second finger.
  void EndPair();
  /// Returns `amount` divided by the seconds since `since`, or 0 if no time has passed.
  static float Speed(float amount, double since);

  std::vector<QXTouch*> trackedTouches;
  QXGestureState state = QXGestureState::Idle;
};

}  // namespace QXCommon
