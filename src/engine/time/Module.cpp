#include "engine/Modules.h"
#include "engine/time/Loop.h"
#include "engine/time/Routines.h"

namespace engine {

void StartTime() {
  Loop::Hook(Loop::Phase::Routines, &Routines::Update);
  Loop::Hook(Loop::Phase::EndOfFrame, &Routines::EndOfFrame);
  Loop::HookReset(&Routines::Reset);
}

}  // namespace engine
