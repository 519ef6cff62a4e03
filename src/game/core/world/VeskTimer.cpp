/*
 * Counts timers down in Update, on an object that outlives scene changes. An id is the key in one
 * of two maps, and pausing or resuming moves the entry with its remaining time to the other map.
 */
#include "game/core/world/VeskTimer.h"

#include <vector>

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/objects/World.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {

VeskTimer* VeskTimer::Instance() {
  if (_instance) return _instance;
  auto* object = SceneObject::Create("VeskTimer");
  _instance = object->Add<VeskTimer>();
  object->KeepAcrossScenes();
  return _instance;
}

int VeskTimer::GetNewID() const {
  // Below this limit at least one id is free, so the random search can find one.
  if (runningTimers.size() + onHoldTimers.size() >= MostTimers) return -1;
  int id = 0;
  do id = Random::Range(0, MostTimers);
  while (runningTimers.contains(id) || onHoldTimers.contains(id));
  return id;
}

int VeskTimer::_Start(float time, std::function<void()> callback, bool autoStart) {
  const int id = GetNewID();
  if (id < 0) Log::Error("VeskTimer: too many timers");
  else (autoStart ? runningTimers : onHoldTimers).emplace(id, Timer(time, std::move(callback)));
  return id;
}

float VeskTimer::_Stop(int id) {
  for (auto* timers : {&runningTimers, &onHoldTimers})
    if (const auto timer = timers->extract(id)) return timer.mapped().Countdown;
  return 0;
}

void VeskTimer::Move(int id, Timers& from, Timers& to) {
  if (auto timer = from.extract(id)) to.insert(std::move(timer));
}

void VeskTimer::Update() {
  std::vector<int> ids;  // copied, as callbacks may start and stop timers
  for (auto& [id, timer] : runningTimers) ids.push_back(id);
  for (const int id : ids) {
    const auto at = runningTimers.find(id);
    // A callback earlier in this loop may have stopped or paused this timer.
    if (at == runningTimers.end()) continue;
    // Checked before time is subtracted, so a timer that reaches 0 now fires in the next Update.
    if (at->second.Countdown > 0) {
      at->second.Countdown -= Time::Delta();
      continue;
    }
    // Taken out before the call, so that the function stays alive while it runs, whatever it does
    // to the timers.
    const auto over = runningTimers.extract(at);
    if (over.mapped().Callback) World::Guard(*this, "Callback", over.mapped().Callback);
  }
}

void VeskTimer::OnPause(bool paused) {
  if (paused) {
    holdOnTime = Time::Real();
  } else if (holdOnTime) {
    // After 10 seconds away, a timer with 4 seconds left has -6 and fires in the next Update.
    for (auto& [id, timer] : runningTimers) timer.Countdown -= static_cast<float>(Time::Real() - *holdOnTime);
    holdOnTime.reset();
  }
}

}  // namespace QX::Vesk::Core
