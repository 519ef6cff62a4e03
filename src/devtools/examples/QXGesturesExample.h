#pragma once
#include <array>

#include "common/gestures/QXFingerRotate.h"
#include "common/gestures/QXHold.h"
#include "common/gestures/QXPinch.h"
#include "common/gestures/QXSwipe.h"
#include "common/gestures/QXTwist.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/objects/Component.h"

namespace engine { class Renderer; }

namespace QXCommon {

/// Example of gestures on the whole screen. Two fingers turn and scale an object; other gestures are logged.
class QXGesturesExample : public Component {
  DESCRIBED(QXGesturesExample, Component, "QXCommon.QXGesturesExample")
 public:
  Ref<SceneObject> transformToModify;
  void Start() override;
  void OnDestroy() override;

 private:
  std::array<QXGesture*, 5> Gestures() { return {&twist, &pinch, &rotate, &swipe, &hold}; }
  void HandleOnTwist(QXTwistResult result);
  void HandleOnPinch(QXPinchResult result);
  void HandleOnRotate(QXFingerRotateResult result);
  void HandleOnSwipe(QXSwipeResult result);
  void HandleOnHold(float seconds);
  QXTwist twist{0};
  QXPinch pinch{0};
  QXFingerRotate rotate{10, 0, 0};
  QXSwipe swipe{1, 0.5f};
  QXHold hold{1, 0.5f, 1};
};

/// Example of a touchable picture. Where it overlaps others, the frontmost one gets the touch.
class QXSortingProxyExample : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(QXSortingProxyExample, Component, "QXCommon.QXSortingProxyExample")
 public:
  Ref<Renderer> spriteRenderer;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  void Start() override;

 private:
  void HandleOnTouch();
};

}  // namespace QXCommon
