#pragma once
#include <deque>

#include "common/tween/QXTweenMotion.h"

namespace QX::Base::Tween {

/// Runs the motions of its object one after another. If the object is deactivated, they end without calling back. Motions that are
/// added while it is inactive begin when it is activated.
class QXTweenObjManager : public Component {
  NAMED(QXTweenObjManager, Component, "QX.Base.Tween.QXTweenObjManager")
 public:
  bool IsRunning() const { return isRunning; }

  void RunMotion(QXTweenMotionParams motionParams);
  void RunStack();  ///< begins the first motion, unless one is running
  void OnMotionFinished(QXTweenMotion* motionToDestroy);
  // These stop the running motion halfway. With `fireOnFinishedEvent`, it still calls back, as if it had finished.
  void Stop(bool fireOnFinishedEvent);         ///< the motion stays in the list, and begins again with the next RunMotion
  void StopCurrent(bool fireOnFinishedEvent);  ///< also begins the next motion
  void StopAll(bool fireOnFinishedEvent);

  void OnEnable() override { RunStack(); }
  void OnDisable() override { StopAll(false); }

 private:
  std::deque<QXTweenMotionParams> tweenMotionStack;
  Ref<QXTweenMotion> motion;
  bool isRunning = false;
};

}  // namespace QX::Base::Tween
