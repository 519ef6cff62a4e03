#pragma once
#include <functional>

#include "common/tween/QXTweenMotionParams.h"
#include "engine/objects/Component.h"
#include "engine/ui/UIRect.h"

namespace QX::Base::Tween {

/// Moves its object's value step by step in game time, and is there only for that. It calls back a step after
/// the goal was reached.
class QXTweenMotion : public Component {
  NAMED(QXTweenMotion, Component, "QX.Base.Tween.QXTweenMotion")
 public:
  using FinishedHandler = std::function<void(QXTweenMotion*)>;
  /// Its first step is done when this returns.
  void Run(QXTweenMotionParams param, FinishedHandler onMotionFinished);
  void Stop() { StopRoutines(); }

 protected:
  virtual Vec3 Value(const QXTweenMotionParams& param) const = 0;
  virtual void Write(const QXTweenMotionParams& param, Vec3 value) = 0;
  virtual Routine MotionLoop(QXTweenMotionParams param, FinishedHandler onMotionFinished);
  static float Advance(float progress, float duration);

  Ref<SceneObject> targetTransform;
  Ref<UIRect> targetRectTransform;  ///< only when a rectangle is what moves
};

class QXTweenMoveMotion : public QXTweenMotion {
  NAMED(QXTweenMoveMotion, QXTweenMotion, "QX.Base.Tween.QXTweenMoveMotion")
 protected:
  Vec3 Value(const QXTweenMotionParams& param) const override;
  void Write(const QXTweenMotionParams& param, Vec3 value) override;
};

/// Changes the size of a rectangle and the scale of anything else.
class QXTweenScaleMotion : public QXTweenMotion {
  NAMED(QXTweenScaleMotion, QXTweenMotion, "QX.Base.Tween.QXTweenScaleMotion")
 protected:
  Vec3 Value(const QXTweenMotionParams& param) const override;
  void Write(const QXTweenMotionParams& param, Vec3 value) override;
};

/// Goes through the angles as numbers, so from 350 to 10 degrees the long way.
class QXTweenRotateMotion : public QXTweenMotion {
  NAMED(QXTweenRotateMotion, QXTweenMotion, "QX.Base.Tween.QXTweenRotateMotion")
 protected:
  Vec3 Value(const QXTweenMotionParams& param) const override;
  void Write(const QXTweenMotionParams& param, Vec3 value) override;
};

/// Grows stronger until it ebbs away, and ends where it began.
class QXTweenShakeMotion : public QXTweenMoveMotion {
  NAMED(QXTweenShakeMotion, QXTweenMoveMotion, "QX.Base.Tween.QXTweenShakeMotion")
 protected:
  Routine MotionLoop(QXTweenMotionParams param, FinishedHandler onMotionFinished) override;
};

}  // namespace QX::Base::Tween
