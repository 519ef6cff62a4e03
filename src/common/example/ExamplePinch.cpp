/*
 * Feeds a pinch and a twist gesture with the fingers that hit this object, and applies their
 * results to its scale and angle. New fingers come from the object's own receiver, moves and lifts
 * from the shared QXInput, so a finger still counts after it has left the object.
 */
#include "common/example/ExamplePinch.h"

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"

namespace QXCommon {

void ExamplePinch::Describe(Description& d) {
  Component::Describe(d);
  d("smallest", smallest)("largest", largest);
}

void ExamplePinch::Awake() {
  if (auto* receiver = Get<QXRaycastReceiver>()) receiver->OnFinger.Add(this, &ExamplePinch::HandleOnTouch);
  QXInput::Instance().OnTouching.Add(this, &ExamplePinch::HandleOnTouching);
  QXInput::Instance().OnTouchUp.Add(this, &ExamplePinch::HandleOnTouchUp);
  pinch.OnPinchStart.Add(this, &ExamplePinch::HandleOnPinchStart);
  pinch.OnPinch.Add(this, &ExamplePinch::HandleOnPinch);
  twist.OnTwist.Add(this, &ExamplePinch::HandleOnTwist);
}

// The gestures are members and vanish with this object, but QXInput is shared and would still hold
// these two listeners.
void ExamplePinch::OnDestroy() {
  QXInput::Instance().OnTouching.Remove(this, &ExamplePinch::HandleOnTouching);
  QXInput::Instance().OnTouchUp.Remove(this, &ExamplePinch::HandleOnTouchUp);
}

void ExamplePinch::HandleOnTouch(QXRaycastHit hit) {
  pinch.TouchDown(hit.touch);
  twist.TouchDown(hit.touch);
}

// The gestures ignore fingers that weren't passed to their TouchDown.
void ExamplePinch::HandleOnTouching(QXTouch* touch) {
  pinch.Touching(touch);
  twist.Touching(touch);
}

void ExamplePinch::HandleOnTouchUp(QXTouch* touch) {
  pinch.TouchUp(touch);
  twist.TouchUp(touch);
}

// accumulatedScale starts at 1 in each pinch, so it needs the scale from before as its base. With
// 1.5 here, fingers that move from 4 to 6 cm apart give 2.25, which is limited to 2 by default.
void ExamplePinch::HandleOnPinchStart() { firstScale = Owner().LocalScale().x; }

void ExamplePinch::HandleOnPinch(QXPinchResult result) {
  const float scale = Clamp(firstScale * result.accumulatedScale, smallest, largest);
  Owner().SetLocalScale({scale, scale, 1});
}

void ExamplePinch::HandleOnTwist(QXTwistResult result) {
  Owner().SetAngle(Owner().Angle() - result.deltaAngle);  // deltaAngle grows clockwise, the object's angle counter-clockwise
}

}  // namespace QXCommon
