#pragma once
#include "common/tween/QXTweenObjManager.h"

namespace QX::Base::Tween {

/// Tweens for popups and other screens around the game. An object runs its tweens one after another:
///
///     QXTweenTransform::QXScale(popup, {1, 1, 1}, 0.3f, QXTweenEaseType::BackOut, [this] { Opened(); });
///
/// The game's own things use engine::tween instead.
class QXTweenTransform {
 public:
  using Callback = std::function<void()>;
  using Ease = QXTweenEaseType;
  static constexpr float DEFAULT_DURATION = 1;

  /// What is moved: an object, or the rectangle of a UI element.
  struct Target {
    Target(SceneObject* object) : object(object) {}
    Target(UIRect* rect) : object(&rect->Owner()), type(QXTweenMotionTransformType::RECT) {}
    template <class T> Target(const Ref<T>& ref) : Target(ref.Get()) {}
    SceneObject* object;
    QXTweenMotionTransformType type = QXTweenMotionTransformType::GENERAL;
  };

  /// Moves to a position in the world.
  static void QXMove(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXMove(Target on, Vec3 target, Ease ease, Callback done = {}) { QXMove(on, target, DEFAULT_DURATION, ease, done); }
  static void QXMove(Target on, Vec3 target, Callback done = {}) { QXMove(on, target, Ease::LinearNone, done); }
  /// Moves to a local position, or to the anchored position of a rectangle.
  static void QXMoveLocal(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXMoveLocal(Target on, Vec3 target, Ease ease, Callback done = {}) { QXMoveLocal(on, target, DEFAULT_DURATION, ease, done); }
  static void QXMoveLocal(Target on, Vec3 target, Callback done = {}) { QXMoveLocal(on, target, Ease::LinearNone, done); }
  /// Changes the local scale, or the `sizeDelta` of a rectangle.
  static void QXScale(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXScale(Target on, Vec3 target, Ease ease, Callback done = {}) { QXScale(on, target, DEFAULT_DURATION, ease, done); }
  static void QXScale(Target on, Vec3 target, Callback done = {}) { QXScale(on, target, Ease::LinearNone, done); }
  /// Turns to local angles in degrees. They change as plain numbers, so from 350 to 10 the object turns the long way.
  static void QXRotate(Target on, Vec3 target, float duration, Ease ease, Callback done = {});
  static void QXRotate(Target on, Vec3 target, Ease ease, Callback done = {}) { QXRotate(on, target, DEFAULT_DURATION, ease, done); }
  static void QXRotate(Target on, Vec3 target, Callback done = {}) { QXRotate(on, target, Ease::LinearNone, done); }
  /// `magnitude` is the largest distance from the object's position.
  static void QXShake(Target on, QXTweenAxis axis, float duration, float magnitude, Callback done = {});
  static void QXShake(Target on, QXTweenAxis axis, float magnitude, Callback done = {}) { QXShake(on, axis, DEFAULT_DURATION, magnitude, done); }

  static void StopCurrent(Target on);
  static void StopAll(Target on);

 private:
  static void Queue(Target on, QXTweenMotionParams params);
};

}  // namespace QX::Base::Tween
