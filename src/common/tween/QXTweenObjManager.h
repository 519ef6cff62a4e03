#pragma once
#include <deque>

#include "common/tween/QXTweenMotion.h"

namespace QX::Base::Tween {

/// The motions that an object has before it, run one after the other. They end without a call when the object
/// is switched off; those asked for meanwhile begin when it is switched on.
class QXTweenObjManager : public Component {
  NAMED(QXTweenObjManager, Component, "QX.Base.Tween.QXTweenObjManager")
 public:
  bool IsRunning() const { return isRunning; }

  void RunMotion(QXTweenMotionParams motionParams);
  void RunStack();  ///< begins the first one, unless one runs
  void OnMotionFinished(QXTweenMotion* motionToDestroy);
  // The object stays where the last step put it. With `fireOnFinishedEvent` the running motion calls back.
  void Stop(bool fireOnFinishedEvent);         ///< the motion stays first, and begins again with the next RunMotion
  void StopCurrent(bool fireOnFinishedEvent);  ///< the next one begins
  void StopAll(bool fireOnFinishedEvent);

  void OnEnable() override { RunStack(); }
  void OnDisable() override { StopAll(false); }

 private:
  std::deque<QXTweenMotionParams> tweenMotionStack;
  Ref<QXTweenMotion> motion;
  bool isRunning = false;
};

}  // namespace QX::Base::Tween
