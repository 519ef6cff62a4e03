#pragma once
#include "common/tween/QXTweenObjManager.h"

namespace QX::Base::Tween {

/// The tweens of the framework's screens. An object does one after the other:
///
///     QXTweenTransform::QXScale(popup, {1, 1, 1}, 0.3f, QXTweenEaseType::BackOut, [this] { Opened(); });
///
/// The game's own things move by engine::tween instead.
class QXTweenTransform {
 public:
  using Callback = std::function<void()>;
  using Ease = QXTweenEaseType;
  static constexpr float DEFAULT_DURATION = 1;

  /// What moves: an object, or the rectangle of a UI element.
  struct Target {
    Target(SceneObject* object) : object(object) {}
    Target(UIRect* rect) : object(&rect->Owner()), type(QXTweenMotionTransformType::RECT) {}
    template <class T> Target(const Ref<T>& ref) : Target(ref.Get()) {}
    SceneObject* object;
    QXTweenMotionTransformType type = QXTweenMotionTransformType::GENERAL;
  };

  /// To a place in the world.
  static void QXMove(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXMove(Target on, Vec3 target, Ease ease, Callback done = {}) { QXMove(on, target, DEFAULT_DURATION, ease, done); }
  static void QXMove(Target on, Vec3 target, Callback done = {}) { QXMove(on, target, Ease::LinearNone, done); }
  /// To a local position, or a rectangle's anchored one.
  static void QXMoveLocal(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXMoveLocal(Target on, Vec3 target, Ease ease, Callback done = {}) { QXMoveLocal(on, target, DEFAULT_DURATION, ease, done); }
  static void QXMoveLocal(Target on, Vec3 target, Callback done = {}) { QXMoveLocal(on, target, Ease::LinearNone, done); }
  /// To a local scale, or a rectangle's `sizeDelta`.
  static void QXScale(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXScale(Target on, Vec3 target, Ease ease, Callback done = {}) { QXScale(on, target, DEFAULT_DURATION, ease, done); }
  static void QXScale(Target on, Vec3 target, Callback done = {}) { QXScale(on, target, Ease::LinearNone, done); }
  /// To local angles in degrees, as plain numbers: from 350 to 10 it is the long way.
  static void QXRotate(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXRotate(Target on, Vec3 target, Ease ease, Callback done = {}) { QXRotate(on, target, DEFAULT_DURATION, ease, done); }
  static void QXRotate(Target on, Vec3 target, Callback done = {}) { QXRotate(on, target, Ease::LinearNone, done); }
  /// `magnitude` is the farthest it goes from its place.
  static void QXShake(Target on, QXTweenAxis axis, float duration, float magnitude, Callback done = {});
  static void QXShake(Target on, QXTweenAxis axis, float magnitude, Callback done = {}) { QXShake(on, axis, DEFAULT_DURATION, magnitude, done); }

  static void StopCurrent(Target on);
  static void StopAll(Target on);

 private:
  static void Queue(Target on, QXTweenMotionParams params);
};

}  // namespace QX::Base::Tween
