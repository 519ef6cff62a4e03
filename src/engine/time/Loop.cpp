#include "engine/time/Loop.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <optional>
#include <utility>
#include <vector>

#include "engine/data/Preferences.h"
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
  double lastStep = 0;                // real time of the last frame with a step, in seconds
  std::optional<double> due;          // real time of the next step; empty at the beginning
  // Running average of the seconds between two frames. A frame counts as 0 if the loop had to wait, or a faster display would
  // seem to have 60 frames per second.
  double pace = Time::Step;
  bool waited = false;                // true if the loop has waited since the last step
  std::function<void()> next;         // set by Restart
} state;

void RunHooks(Loop::Phase phase) {
  for (auto* call : hooks.phases[static_cast<int>(phase)]) call();
}

void BeginNextGame() {
  const LoopState before = state;
  World::Run(Component::HasQuit);
  Loop::Reset();
  state.paused = before.paused;  // restores the window's state, which Reset has cleared
  state.focused = before.focused;
  before.next();
}
}  // namespace

void Loop::Hook(Phase phase, void (*call)()) { hooks.phases[static_cast<int>(phase)].push_back(call); }
void Loop::HookReset(void (*call)()) { hooks.resets.push_back(call); }

void Loop::SetPaused(bool paused) { state.paused = paused; }
void Loop::SetFocused(bool focused) { state.focused = focused; }

void Loop::Step() {
  Clock::Advance();
  ++World::changes;
  RunHooks(Phase::Input);
  if (state.focused != state.toldFocused) World::Tell(Component::HasFocus, state.toldFocused = state.focused);
  if (state.paused != state.toldPaused) {
    World::Tell(Component::HasPause, state.toldPaused = state.paused);
    if (state.paused) Preferences::Flush();  // a paused game may be ended by the system
  }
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
  if (state.next && !state.quitting) BeginNextGame();
}

void Loop::RunFrame() {
  auto& platform = Platform::Current();
  platform.PollEvents();
  if (state.paused && state.toldPaused && !state.quitting) return platform.Rest();
  constexpr double step = Time::Step;
  const double now = platform.Seconds(), passed = now - state.lastStep;
  // On a display with 60 frames per second, each frame gets exactly one step. Small irregularities must not skip or double one.
  const bool sameRate = std::abs(state.pace / step - 1) < 0.03 && std::abs(passed / step - 1) < 0.4;
  if (sameRate || !state.due) state.due = now - step / 4;
  if (now < *state.due && !state.quitting) {
    state.waited = true;
    return platform.WaitUntil(*state.due);
  }
  state.pace += ((std::exchange(state.waited, false) ? 0 : std::min(passed, 4 * step)) - state.pace) * 0.05;
  state.lastStep = now;
  state.due = std::max(*state.due, now - 3.5 * step);
  while (state.due && *state.due <= now && !state.quitting) {
    *state.due += step;
    Step();  // also clears `due` if Restart() has requested another game
  }
  if (DrawEngine::DrawFrame()) platform.Present();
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
void Loop::Restart(std::function<void()> begin) { state.next = std::move(begin); }
void Loop::QuitNow() {
  if (!std::exchange(state.quitting, true)) World::Run(Component::HasQuit);
  Preferences::Flush();
  std::fflush(nullptr);
  std::_Exit(1);  // skips destructors, as the objects that they need may no longer work
}
bool Loop::Quitting() { return state.quitting; }

void Loop::Reset() {
  do {  // repeated, as objects that are destroyed may create others
    World::Reset();
    for (auto it = hooks.resets.rbegin(); it != hooks.resets.rend(); ++it) (*it)();
  } while (!World::IsEmpty());
  Clock::Reset();
  state = {};
}

}  // namespace engine
