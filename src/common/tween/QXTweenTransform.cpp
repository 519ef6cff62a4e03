/*
 * Turns each kind of tween into a QXTweenMotionParams and queues it at the target's
 * QXTweenObjManager. A call returns at once, and the motion begins when those queued before it are
 * over.
 */
#include "common/tween/QXTweenTransform.h"

namespace QX::Base::Tween {

using Type = QXTweenMotionType;
using Space = QXTweenMotionSpace;
using Kind = QXTweenMotionTransformType;

void QXTweenTransform::QXMove(Target on, Vec3 target, float duration, Ease ease, Callback done) {
  // The kind is GENERAL even if the target is a rectangle, as this moves in the world. The other
  // tweens pass on the target's own kind.
  Queue(on, {Type::MOVE, Space::GLOBAL, Kind::GENERAL, target, duration, ease, std::move(done)});
}
void QXTweenTransform::QXMoveLocal(Target on, Vec3 target, float duration, Ease ease, Callback done) {
  Queue(on, {Type::MOVE, Space::LOCAL, on.type, target, duration, ease, std::move(done)});
}
void QXTweenTransform::QXScale(Target on, Vec3 target, float duration, Ease ease, Callback done) {
  Queue(on, {Type::SCALE, Space::NONE, on.type, target, duration, ease, std::move(done)});
}
void QXTweenTransform::QXRotate(Target on, Vec3 target, float duration, Ease ease, Callback done) {
  Queue(on, {Type::ROTATE, Space::NONE, on.type, target, duration, ease, std::move(done)});
}
void QXTweenTransform::QXShake(Target on, QXTweenAxis axis, float duration, float magnitude, Callback done) {
  // A shake has no target vector, so that field stays empty and axis and magnitude follow the
  // callback.
  Queue(on, {Type::SHAKE, Space::LOCAL, on.type, {}, duration, Ease::LinearNone, std::move(done), axis, magnitude});
}

void QXTweenTransform::Queue(Target on, QXTweenMotionParams params) {
  // An object gets its manager with its first tween. Tweens of the object and of its rectangle
  // therefore share one queue.
  on.object->GetOrAdd<QXTweenObjManager>()->RunMotion(std::move(params));
}

void QXTweenTransform::StopCurrent(Target on) {
  // Get adds nothing, so stopping an object that never had a tween has no effect.
  if (auto* manager = on.object->Get<QXTweenObjManager>()) manager->StopCurrent(false);
}
void QXTweenTransform::StopAll(Target on) {
  if (auto* manager = on.object->Get<QXTweenObjManager>()) manager->StopAll(false);
}

}  // namespace QX::Base::Tween
