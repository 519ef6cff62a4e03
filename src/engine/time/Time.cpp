/*
 * Keeps game time, a sum of fixed steps multiplied by the scale, and real time, taken from the
 * platform or from the number of steps. Clock::Advance moves both the step number and game time
 * on.
 */
#include "engine/time/Time.h"

#include "engine/platform/Platform.h"
#include "engine/time/Clock.h"

namespace engine {
namespace {
struct ClockState {
  // A negative `started` means that real time hasn't begun. The first Advance or Real sets it.
  double now = 0, started = -1;
  long long frame = 0;
  float scale = 1, smooth = Time::Step;
} clock;
// Kept outside ClockState, so that Reset doesn't change it.
bool countSteps = false;

void StartRealClock() {
  if (clock.started < 0) clock.started = Platform::Current().Seconds();
}
}  // namespace

float Time::Delta() { return Step * clock.scale; }
float Time::RealDelta() { return Step; }
float Time::SmoothDelta() { return clock.smooth; }
double Time::Now() { return clock.now; }
long long Time::Frame() { return clock.frame; }
float Time::Scale() { return clock.scale; }
void Time::SetScale(float scale) { clock.scale = scale < 0 ? 0 : scale; }
double Time::Real() {
  if (countSteps) return static_cast<double>(clock.frame) * Step;
  StartRealClock();
  return Platform::Current().Seconds() - clock.started;
}

void Clock::Advance() {
  StartRealClock();
  ++clock.frame;
  clock.now += Time::Delta();
  clock.smooth += (Time::Delta() - clock.smooth) * 0.2f;
}
void Clock::Reset() { clock = {}; }
void Clock::UseStepTime(bool on) { countSteps = on; }
bool Clock::UsesStepTime() { return countSteps; }

}  // namespace engine
