#pragma once
#include "common/gestures/QXPinch.h"
#include "common/gestures/QXTwist.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// Lets two fingers scale and turn its object. Several such objects can be held at the same time.
class ExamplePinch : public Component {
  DESCRIBED(ExamplePinch, Component, "QXCommon.ExamplePinch")
 public:
  float smallest = 0.5f, largest = 2;

  void Awake() override;
  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouching(QXTouch* touch);
  void HandleOnTouchUp(QXTouch* touch);
  void HandleOnPinchStart();
  void HandleOnPinch(QXPinchResult pinch);
  void HandleOnTwist(QXTwistResult twist);

  QXPinch pinch{0.1f};
  QXTwist twist{2};
  float firstScale = 1;
};

}  // namespace QXCommon
