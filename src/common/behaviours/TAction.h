#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// An action that takes several steps. It doesn't run by itself: call CustomUpdate of the outermost action once in each step.
/// Subclasses override the virtual functions, and call ActionEnd when they are done.
class TAction : public Component {
  NAMED(TAction, Component, "QXCommon.TAction")
 public:
  using TActionHandler = Event<>;
  TActionHandler actionStartEvent, actionEndEvent;

  void Init();
  void StartAction();
  void ActionEnd();
  void InterruptAction();
  void Reset();  ///< lets the action be started again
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
