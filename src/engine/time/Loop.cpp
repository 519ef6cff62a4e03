#include "engine/time/Loop.h"

#include <algorithm>
#include <vector>

#include "engine/drawing/DrawEngine.h"
#include "engine/objects/World.h"
#include "engine/platform/Platform.h"
#include "engine/time/Clock.h"
#include "engine/time/Time.h"

namespace engine {
namespace {
struct Hooks {
  std::vector<void (*)()> phases[static_cast<int>(Loop::Phase::Count)];
  std::vector<void (*)()> resets;
} hooks;

struct LoopState {
  bool quitting = false, paused = false, focused = true, toldPaused = false, toldFocused = true;
  int exitCode = 0;
  double lastReal = -1, owed = 0;
} state;

void RunHooks(Loop::Phase phase) {
  for (auto* call : hooks.phases[static_cast<int>(phase)]) call();
}
}  // namespace

void Loop::Hook(Phase phase, void (*call)()) { hooks.phases[static_cast<int>(phase)].push_back(call); }
void Loop::HookReset(void (*call)()) { hooks.resets.push_back(call); }

void Loop::SetPaused(bool paused) { state.paused = paused; }
void Loop::SetFocused(bool focused) { state.focused = focused; }

void Loop::Step() {
  Clock::Advance();
  RunHooks(Phase::Input);
  if (state.focused != state.toldFocused) World::Tell(Component::HasFocus, state.toldFocused = state.focused);
  if (state.paused != state.toldPaused) World::Tell(Component::HasPause, state.toldPaused = state.paused);
  if (Time::Scale() > 0) {
    World::Run(Component::HasFixedUpdate);
    RunHooks(Phase::Physics);
  }
  World::RunStarts();
  World::Run(Component::HasUpdate);
  RunHooks(Phase::Tweens);
  RunHooks(Phase::Routines);
  World::Run(Component::HasLateUpdate);
  RunHooks(Phase::EndOfFrame);
  RunHooks(Phase::Scenes);
  World::DestroyPending();
  World::FreeDestroyed();
  RunHooks(Phase::After);
}

void Loop::RunFrame() {
  auto& platform = Platform::Current();
  platform.PollEvents();
  const double now = platform.Seconds();
  if (state.lastReal < 0) state.lastReal = now - Time::Step;
  state.owed = std::min(state.owed + now - state.lastReal, 4.0 * Time::Step);
  state.lastReal = now;
  // A display at about our rate gets one step a frame; its small jitter must not double or skip one.
  if (state.owed > 0.8 * Time::Step && state.owed < 1.2 * Time::Step) state.owed = Time::Step;
  for (; state.owed >= Time::Step * 0.999 && !state.quitting; state.owed -= Time::Step) Step();
  if (DrawEngine::Running()) DrawEngine::DrawFrame();
  platform.Present();
}

int Loop::Run() {
  while (!state.quitting) RunFrame();
  World::Run(Component::HasQuit);
  return state.exitCode;
}

void Loop::Quit(int exitCode) {
  state.quitting = true;
  state.exitCode = exitCode;
}
bool Loop::Quitting() { return state.quitting; }

void Loop::Reset() {
  World::Reset();
  for (auto it = hooks.resets.rbegin(); it != hooks.resets.rend(); ++it) (*it)();
  Clock::Reset();
  state = {};
}

}  // namespace engine
