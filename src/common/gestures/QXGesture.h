#pragma once
#include <vector>

#include "common/touch/QXTouch.h"
#include "engine/objects/Event.h"

namespace QXCommon {

enum class QXGestureState { Idle, Began, FailedOrEnded, RecognizedAndStillRecognizing, Recognized };

/// Watches fingers for one kind of movement. Give it to QXGestureRecognizer and listen to its events; it may
/// be removed in one of them, but not deleted. Distances are centimetres of screen, angles degrees.
class QXGesture {
 public:
  QXGesture() = default;
  QXGesture(const QXGesture&) = delete;
  virtual ~QXGesture();  ///< takes it from the recognizer

  virtual void TouchDown(QXTouch* touch) = 0;
  virtual void Touching(QXTouch* touch) = 0;
  virtual void TouchUp(QXTouch* touch) = 0;
  virtual void TriggerEvent() = 0;
  virtual void Reset();

  QXGestureState State() const { return state; }

 protected:
  /// What fails or ends is idle again at once; what is recognised tells.
  void SetState(QXGestureState to);
  bool IsTracked(const QXTouch* touch) const;
  bool IsGoingOn() const;  ///< began, or recognised and not yet over
  void StopTracking(const QXTouch* touch);
  /// After one of two fingers has gone: the other one waits for a new partner.
  void EndPair();
  /// How much a second since then; 0 when no time has passed.
  static float Speed(float amount, double since);

  std::vector<QXTouch*> trackedTouches;
  QXGestureState state = QXGestureState::Idle;
};

}  // namespace QXCommon
