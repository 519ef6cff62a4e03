#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// One step of something that runs by a script. Nothing drives it by itself: its owner calls CustomUpdate of the
/// outermost action once a frame. Subclasses fill in the hooks and call ActionEnd when their step is done.
class TAction : public Component {
  NAMED(TAction, Component, "QXCommon.TAction")
 public:
  using TActionHandler = Event<>;
  TActionHandler actionStartEvent, actionEndEvent;

  void Init();
  void StartAction();
  void ActionEnd();
  void InterruptAction();
  void Reset();  ///< can be started again
  bool IsActionEnd() const { return isActionEnd; }
  bool IsActionRunning() const { return isActionRunning; }
  static void CallEvent(const TActionHandler& handler) { handler(); }

  virtual void InitImplementation() {}
  virtual void StartActionImplementation() {}
  virtual void InterruptActionImplementation() {}
  virtual void ActionEndImplementation() {}
  virtual void ResetImplementation() {}
  virtual void CustomUpdate() {}

 private:
  bool isActionEnd = false, isActionRunning = false, initialized = false;
};

}  // namespace QXCommon
