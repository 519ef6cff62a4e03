/*
 * Connects tweens and routines to the phases of the loop, and has tweens reset before routines, in
 * reverse order of registration.
 */
#include "engine/Modules.h"
#include "engine/time/Loop.h"
#include "engine/time/Routines.h"
#include "engine/time/TweenEngine.h"

namespace engine {

void StartTime() {
  Loop::Hook(Loop::Phase::Tweens, &TweenEngine::Update);
  Loop::Hook(Loop::Phase::Routines, &Routines::Update);
  Loop::Hook(Loop::Phase::EndOfFrame, &Routines::EndOfFrame);
  Loop::HookReset(&Routines::Reset);
  Loop::HookReset(&TweenEngine::Reset);
}

}  // namespace engine
