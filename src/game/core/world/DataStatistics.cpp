/*
 * A sliding window of numbers: each new one pushes out the oldest once the window is full.
 */
#include "game/core/world/DataStatistics.h"

#include <numeric>

namespace QX::Vesk::Core {

void DataStatistics::Append(float value) {
  // With queueLength 3 and 1, 2, 3 stored, appending 4 leaves 2, 3, 4, so Average() gives 3.
  if (!floatQueue.empty() && static_cast<int>(floatQueue.size()) >= queueLength) floatQueue.pop_front();
  floatQueue.push_back(value);
}

float DataStatistics::Average() const {
  if (floatQueue.empty()) return 0;
  return std::accumulate(floatQueue.begin(), floatQueue.end(), 0.0f) / static_cast<float>(floatQueue.size());
}

}  // namespace QX::Vesk::Core
