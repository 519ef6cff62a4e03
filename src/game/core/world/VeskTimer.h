#pragma once
#include <functional>
#include <map>
#include <optional>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Countdowns that go on through scene changes, and count the time for which the program was in the background.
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
  /// Not started by itself, it waits for ResumeTimer. The id is -1 when there are too many.
  static int StartTimer(float time, std::function<void()> callback, bool autoStart) {
    return Instance()->_Start(time, std::move(callback), autoStart);
  }
  static float StopTimer(int id) { return Instance()->_Stop(id); }  ///< the seconds left; 0 for an unknown one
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
  Timers runningTimers, onHoldTimers;  // every id is in one of them only
  std::optional<double> holdOnTime;    // when the program went to the background
};

}  // namespace QX::Vesk::Core
