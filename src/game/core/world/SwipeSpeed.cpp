#include "game/core/world/SwipeSpeed.h"

#include <algorithm>

#include "engine/time/Time.h"

namespace QX::Vesk::Core {

void SwipeSpeed::Begin() {
  steps.clear();
  last = Time::Now();
}

void SwipeSpeed::Move(Vec3 way) {
  const double now = Time::Now();
  std::erase_if(steps, [=](auto& step) { return now - step.time > Looks; });
  // Each move is stored with its duration, as a finger moves further in a long frame.
  steps.push_back({now, std::min(static_cast<float>(now - last), Looks), way});
  last = now;
}

Vec3 SwipeSpeed::AtEnd() const {
  if (Time::Now() - last > Looks) return {};
  float seconds = 0;
  Vec3 way;
  for (auto& step : steps) seconds += step.seconds, way += step.way;
  return seconds > 0 ? way / seconds : Vec3{};
}

}  // namespace QX::Vesk::Core
