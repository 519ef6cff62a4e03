/*
 * Registers the input and HTTP functions with Loop, for its Input phase and for its reset.
 */
#include "engine/Modules.h"
#include "engine/data/Http.h"
#include "engine/platform/Input.h"
#include "engine/time/Loop.h"

namespace engine {

void StartData() {
  Loop::Hook(Loop::Phase::Input, &Input::BeginStep);
  Loop::Hook(Loop::Phase::Input, &Http::Update);
  Loop::HookReset(&Input::Reset);
  Loop::HookReset(&Http::Stop);
}

}  // namespace engine
