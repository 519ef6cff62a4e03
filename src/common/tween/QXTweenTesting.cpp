/*
 * Lets scenes try out tweens by turning the fields of a test component into one call of
 * QXTweenTransform. The Describe methods publish the fields and the methods by name, and RunTest
 * then reads the current values each time it is called. One component moves its object as a whole,
 * the other moves the object's UIRect.
 */
#include "common/tween/QXTweenTesting.h"

#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"

namespace QX::Base::Tween {

// The argument only selects the overload. The numbers must match the order of the enumerators,
// where World is 0 and Self is 1.
const EnumInfo& EnumOf(QXTweenTesting::Space) {
  static const EnumInfo info("Space", {{"World", 0}, {"Self", 1}});
  return info;
}
const EnumInfo& EnumOf(QXTweenTransformTesting::TestType) {
  static const EnumInfo info("TestType", {{"MOVEMENT", 0}, {"SCALE", 1}, {"ROTATION", 2}, {"SHAKE", 3}});
  return info;
}

void QXTweenTesting::Describe(Description& d) {
  Component::Describe(d);
  d("testSpaceType", testSpaceType)("testValue", testValue)("testDuration", testDuration);
  // RunTest is described next to the fields, so that a button in a scene can refer to it by name.
  d("testMagnitudeForShake", testMagnitudeForShake)("easeType", easeType)("RunTest", &QXTweenTesting::RunTest);
}

void QXTweenTransformTesting::Describe(Description& d) {
  QXTweenTesting::Describe(d);
  d("testType", testType);
}

void QXTweenTransformTesting::RunTest() {
  SceneObject* on = &Owner();
  switch (testType) {
    case TestType::MOVEMENT:
      // Only movements look at testSpaceType. Scale, rotation and shake ignore it.
      if (testSpaceType == Space::Self) return QXTweenTransform::QXMoveLocal(on, testValue, testDuration, easeType);
      return QXTweenTransform::QXMove(on, testValue, testDuration, easeType);
    case TestType::SCALE: return QXTweenTransform::QXScale(on, testValue, testDuration, easeType);
    case TestType::ROTATION: return QXTweenTransform::QXRotate(on, testValue, testDuration, easeType);
    case TestType::SHAKE:
      // A shake uses neither testValue nor easeType, and its axis is fixed.
      return QXTweenTransform::QXShake(on, QXTweenAxis::Horizontal, testDuration, testMagnitudeForShake);
  }
}

void QXTweenRectTransformTesting::Describe(Description& d) {
  QXTweenTesting::Describe(d);
  d("testType", testType);
  d("StopCurrent", &QXTweenRectTransformTesting::StopCurrent)("StopAll", &QXTweenRectTransformTesting::StopAll);
}

void QXTweenRectTransformTesting::RunTest() {
  UIRect* on = Get<UIRect>();
  // Without a UIRect on the same object, the test does nothing.
  if (!on) return;
  switch (testType) {
    case QXTweenMotionType::NONE: return;
    case QXTweenMotionType::MOVE:
      if (testSpaceType == Space::Self) return QXTweenTransform::QXMoveLocal(on, testValue, testDuration, easeType);
      // Only x and y of testValue count here, while the local move above passes all three.
      return QXTweenTransform::QXMove(on, testValue.XY(), testDuration, easeType);
    case QXTweenMotionType::SCALE: return QXTweenTransform::QXScale(on, testValue, testDuration, easeType);
    case QXTweenMotionType::ROTATE: return QXTweenTransform::QXRotate(on, testValue, testDuration, easeType);
    case QXTweenMotionType::SHAKE:
      return QXTweenTransform::QXShake(on, QXTweenAxis::Horizontal, testDuration, testMagnitudeForShake);
  }
}

// Passing the object instead of its UIRect makes no difference, as the queue belongs to the
// object. The stopped tween doesn't call back.
void QXTweenRectTransformTesting::StopCurrent() { QXTweenTransform::StopCurrent(&Owner()); }
void QXTweenRectTransformTesting::StopAll() { QXTweenTransform::StopAll(&Owner()); }

}  // namespace QX::Base::Tween
