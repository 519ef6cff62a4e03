#pragma once
#include <functional>

namespace engine {

/// The main loop. One step is: input events; fixed updates and physics; pending Starts; Updates; tweens; routines and delayed
/// calls; LateUpdates; routines that wait for the end of the frame; opening of loaded scenes; destruction of objects. Drawing
/// happens separately, once per frame of the display.
class Loop {
 public:
  static void Step();
  /// Runs all steps that are due in real time, but at most 4 after a delay. Then draws. Sleeps while the game is paused.
  static void RunFrame();
  /// Runs the game until Quit is called. Then calls OnQuit of all components, and returns the exit code.
  static int Run();
  static void Quit(int exitCode = 0);
  static bool Quitting();
  /// After this step, ends the game as Quit does and resets the engine. Then `begin` starts another game in the same window.
  static void Restart(std::function<void()> begin);
  /// Calls OnQuit of all components and ends the program immediately, for example if the connection to the display is lost.
  [[noreturn]] static void QuitNow();
  // Called by the platform. Components are notified in the next step, and only of real changes.
  static void SetPaused(bool paused);
  static void SetFocused(bool focused);

  /// The phases of a step. Each calls functions of engine modules, in the order in which they were registered.
  enum class Phase { Input, Physics, Tweens, Routines, EndOfFrame, Scenes, After, Count };
  static void Hook(Phase phase, void (*call)());

  /// Returns the whole engine to its state at program start.
  static void Reset();
  /// Registers a function that Reset calls. The function that was registered last is called first.
  static void HookReset(void (*call)());
};

}  // namespace engine
