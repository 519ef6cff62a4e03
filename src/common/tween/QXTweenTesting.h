/*
 * Declares test components that share the tween's settings in a base class and differ in what they
 * move. The base leaves RunTest open, so only the derived classes can be added to an object, and
 * each brings its own choice of motion.
 */
#pragma once
#include "common/tween/QXTweenMotionParams.h"
#include "engine/objects/Component.h"

namespace QX::Base::Tween {

/// Tries out tweens on its object. Set the fields in a scene, and let a button call RunTest.
class QXTweenTesting : public Component {
  DESCRIBED(QXTweenTesting, Component, "QX.Base.Tween.QXTweenTesting")
 public:
  enum class Space { World, Self };
  Space testSpaceType = Space::Self;
  Vec3 testValue;
  float testDuration = 1;
  float testMagnitudeForShake = 1;
  QXTweenEaseType easeType = QXTweenEaseType::LinearNone;

  virtual void RunTest() = 0;
};
const EnumInfo& EnumOf(QXTweenTesting::Space);

class QXTweenTransformTesting : public QXTweenTesting {
  DESCRIBED(QXTweenTransformTesting, QXTweenTesting, "QX.Base.Tween.QXTweenTransformTesting")
 public:
  // Starts with MOVEMENT as 0, whereas QXTweenMotionType has NONE there and MOVE as 1, so the
  // numbers of the two can't be exchanged.
  enum class TestType { MOVEMENT, SCALE, ROTATION, SHAKE };
  TestType testType = TestType::MOVEMENT;

  void RunTest() override;
};
const EnumInfo& EnumOf(QXTweenTransformTesting::TestType);

class QXTweenRectTransformTesting : public QXTweenTesting {
  DESCRIBED(QXTweenRectTransformTesting, QXTweenTesting, "QX.Base.Tween.QXTweenRectTransformTesting")
 public:
  // Replaces the base's default of 1. The field belongs to the base class, so it can't be set in
  // an initializer list.
  QXTweenRectTransformTesting() { testMagnitudeForShake = 10; }
  QXTweenMotionType testType = QXTweenMotionType::MOVE;

  void RunTest() override;
  void StopCurrent();
  void StopAll();
};

}  // namespace QX::Base::Tween
