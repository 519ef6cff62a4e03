#pragma once
#include <functional>
#include <map>
#include <optional>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Calls functions after a countdown. Timers continue when the scene changes, and while the program is in the background.
///
///     const int id = VeskTimer::StartTimer(30, [] { ... }, true);
///     const float left = VeskTimer::StopTimer(id);
class VeskTimer : public Component {
  NAMED(VeskTimer, Component, "QX.Vesk.Core.VeskTimer")
 public:
  static constexpr int MostTimers = 10000;
  class Timer {
   public:
    Timer(float countdown, std::function<void()> callback) : Countdown(countdown), Callback(std::move(callback)) {}
    float Countdown;  ///< seconds left
    std::function<void()> Callback;
  };

  static VeskTimer* Instance();
  /// Returns the timer's id, or -1 if there are too many. If `autoStart` is false, the countdown waits for ResumeTimer.
  static int StartTimer(float time, std::function<void()> callback, bool autoStart) {
    return Instance()->_Start(time, std::move(callback), autoStart);
  }
  /// Returns the seconds left, or 0 if the id is unknown.
  static float StopTimer(int id) { return Instance()->_Stop(id); }
  static void PauseTimer(int id) { Instance()->_Pause(id); }
  static void ResumeTimer(int id) { Instance()->_Resume(id); }

  void Update() override;
  void OnPause(bool paused) override;

 private:
  using Timers = std::map<int, Timer>;
  int _Start(float time, std::function<void()> callback, bool autoStart);
  float _Stop(int id);
  void _Pause(int id) { Move(id, runningTimers, onHoldTimers); }
  void _Resume(int id) { Move(id, onHoldTimers, runningTimers); }
  int GetNewID() const;
  static void Move(int id, Timers& from, Timers& to);

  static inline Ref<VeskTimer> _instance;
  Timers runningTimers, onHoldTimers;  // by id; each timer is in one of the two
  std::optional<double> holdOnTime;    // real time when the program went to the background
};

}  // namespace QX::Vesk::Core
