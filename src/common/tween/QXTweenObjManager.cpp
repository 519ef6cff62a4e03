/*
 * Keeps a queue of motions for one object and runs them one at a time. RunMotion appends, RunStack
 * starts the front entry, and the motion's callback leads to OnMotionFinished, which removes that
 * entry and starts the next. The running motion's entry stays at the front until it ends, and the
 * other methods rely on this.
 */
#include "common/tween/QXTweenObjManager.h"

#include "engine/objects/World.h"

namespace QX::Base::Tween {

void QXTweenObjManager::RunMotion(QXTweenMotionParams motionParams) {
  tweenMotionStack.push_back(std::move(motionParams));
  RunStack();
}

void QXTweenObjManager::RunStack() {
  if (tweenMotionStack.empty() || isRunning || !IsActive()) return;
  switch (tweenMotionStack.front().motionType) {
    case QXTweenMotionType::MOVE: motion = Owner().Add<QXTweenMoveMotion>(); break;
    case QXTweenMotionType::SCALE: motion = Owner().Add<QXTweenScaleMotion>(); break;
    case QXTweenMotionType::ROTATE: motion = Owner().Add<QXTweenRotateMotion>(); break;
    case QXTweenMotionType::SHAKE: motion = Owner().Add<QXTweenShakeMotion>(); break;
    case QXTweenMotionType::NONE: return tweenMotionStack.pop_front();
  }
  // Set before Run, so that a motion that finished within this call wouldn't have its reset of the
  // flag overwritten.
  isRunning = true;
  motion->Run(tweenMotionStack.front(), [this](QXTweenMotion* finished) { OnMotionFinished(finished); });
}

void QXTweenObjManager::OnMotionFinished(QXTweenMotion* motionToDestroy) {
  isRunning = false;
  // The entry leaves the queue before its callback runs, so the callback can already queue or
  // start other motions.
  const auto finished = std::move(tweenMotionStack.front());
  tweenMotionStack.pop_front();
  Destroy(motionToDestroy);
  if (finished.onMotionFinished) World::Guard(*this, "onMotionFinished", finished.onMotionFinished);
  RunStack();
}

void QXTweenObjManager::Stop(bool fireOnFinishedEvent) {
  if (tweenMotionStack.empty()) return;
  if (motion) motion->Stop();
  Destroy(motion);
  // A copy, as the callback may clear the queue that holds the original.
  const auto done = tweenMotionStack.front().onMotionFinished;
  if (fireOnFinishedEvent && done) done();
  isRunning = motion != nullptr;  // the callback may have stopped everything and begun a new motion
}

void QXTweenObjManager::StopCurrent(bool fireOnFinishedEvent) {
  if (tweenMotionStack.empty()) return;
  Stop(fireOnFinishedEvent);
  // The callback began a new motion, whose entry is now at the front and must not be removed.
  if (isRunning) return;
  if (!tweenMotionStack.empty()) tweenMotionStack.pop_front();
  RunStack();
}

void QXTweenObjManager::StopAll(bool fireOnFinishedEvent) {
  Stop(fireOnFinishedEvent);
  if (!isRunning) tweenMotionStack.clear();
}

}  // namespace QX::Base::Tween
