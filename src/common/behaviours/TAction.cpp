/*
 * Leads an action through its life. StartAction and ActionEnd call the subclass's hook first, then
 * set the flags and raise the event last, so listeners already see the new state.
 */
#include "common/behaviours/TAction.h"

#include "engine/data/Log.h"

namespace QXCommon {

void TAction::Init() {
  initialized = true;
  InitImplementation();
  isActionEnd = isActionRunning = false;
}

void TAction::StartAction() {
  if (!initialized) Log::Warning("Are you sure you started the action before to initialize it on purpose ?");
  StartActionImplementation();
  isActionRunning = true;
  CallEvent(actionStartEvent);
}

void TAction::ActionEnd() {
  ActionEndImplementation();
  isActionEnd = true;
  isActionRunning = false;
  CallEvent(actionEndEvent);
}

void TAction::InterruptAction() {
  // Goes on to ActionEnd, so an interrupted action also runs the end hook and raises
  // actionEndEvent.
  InterruptActionImplementation();
  ActionEnd();
}

void TAction::Reset() {
  ResetImplementation();
  isActionEnd = false;
}

}  // namespace QXCommon
