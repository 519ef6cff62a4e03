#pragma once
#include <functional>

namespace engine {

/// The heart of the program. One step is:
/// input events; fixed updates and bodies; pending Starts; Updates; tweens; routines and delayed
/// calls; LateUpdates; end-of-frame waits; scenes that finished loading; deferred destruction.
/// Drawing happens apart, once a display frame.
class Loop {
 public:
  static void Step();
  /// Runs as many steps as real time asks for, at most 4 at once after a stall, then draws. A paused game rests.
  static void RunFrame();
  /// Until the platform or the game asks to quit. Then every component hears OnQuit.
  static int Run();
  static void Quit(int exitCode = 0);
  static bool Quitting();
  /// At the end of this step all ends as at Quit, and is reset. Then `begin` makes what is played next, on the same device.
  static void Restart(std::function<void()> begin);
  /// For when the program is about to be ended from outside: components hear OnQuit at once. Never returns.
  [[noreturn]] static void QuitNow();
  // From the platform, heard by all components in the next step. Only real changes are told.
  static void SetPaused(bool paused);
  static void SetFocused(bool focused);

  /// Where an engine module does its share of a step. Modules hook in once, in Engine.cpp's order.
  enum class Phase { Input, Physics, Tweens, Routines, EndOfFrame, Scenes, After, Count };
  static void Hook(Phase phase, void (*call)());

  /// Everything the engine holds, back to how it was at program start.
  static void Reset();
  /// Called by Reset, last hooked first.
  static void HookReset(void (*call)());
};

}  // namespace engine
