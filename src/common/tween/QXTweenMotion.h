#pragma once
#include <functional>

#include "common/tween/QXTweenMotionParams.h"
#include "engine/objects/Component.h"
#include "engine/ui/UIRect.h"

namespace QX::Base::Tween {

/// Runs one motion of its object in game time, and is then removed. It calls back one step after the target was reached.
class QXTweenMotion : public Component {
  NAMED(QXTweenMotion, Component, "QX.Base.Tween.QXTweenMotion")
 public:
  using FinishedHandler = std::function<void(QXTweenMotion*)>;
  /// The first step of the motion is done before this returns.
  void Run(QXTweenMotionParams param, FinishedHandler onMotionFinished);
  void Stop() { StopRoutines(); }

 protected:
  virtual Vec3 Value(const QXTweenMotionParams& param) const = 0;
  virtual void Write(const QXTweenMotionParams& param, Vec3 value) = 0;
  virtual Routine MotionLoop(QXTweenMotionParams param, FinishedHandler onMotionFinished);
  static float Advance(float progress, float duration);

  Ref<SceneObject> targetTransform;
  Ref<UIRect> targetRectTransform;  ///< null unless the motion's `transformType` is RECT
};

class QXTweenMoveMotion : public QXTweenMotion {
  NAMED(QXTweenMoveMotion, QXTweenMotion, "QX.Base.Tween.QXTweenMoveMotion")
 protected:
  Vec3 Value(const QXTweenMotionParams& param) const override;
  void Write(const QXTweenMotionParams& param, Vec3 value) override;
};

/// Changes the size of a rectangle, or the scale of any other object.
class QXTweenScaleMotion : public QXTweenMotion {
  NAMED(QXTweenScaleMotion, QXTweenMotion, "QX.Base.Tween.QXTweenScaleMotion")
 protected:
  Vec3 Value(const QXTweenMotionParams& param) const override;
  void Write(const QXTweenMotionParams& param, Vec3 value) override;
};

/// Changes the angles as plain numbers: from 350 to 10 degrees, the object turns the long way.
class QXTweenRotateMotion : public QXTweenMotion {
  NAMED(QXTweenRotateMotion, QXTweenMotion, "QX.Base.Tween.QXTweenRotateMotion")
 protected:
  Vec3 Value(const QXTweenMotionParams& param) const override;
  void Write(const QXTweenMotionParams& param, Vec3 value) override;
};

/// Shakes the object more and more, then less again, and puts it back where it was.
class QXTweenShakeMotion : public QXTweenMoveMotion {
  NAMED(QXTweenShakeMotion, QXTweenMoveMotion, "QX.Base.Tween.QXTweenShakeMotion")
 protected:
  Routine MotionLoop(QXTweenMotionParams param, FinishedHandler onMotionFinished) override;
};

}  // namespace QX::Base::Tween
