/*
 * Limits durations for analytics or sorts them into ranges.
 */
#include "QXBase/connection/QXBaseConnectionUtilities.h"

#include <algorithm>

namespace QX::Base {

int QXBaseConnectionUtilities::GetClampedDuration(int seconds) { return std::min(seconds, 45); }

std::string QXBaseConnectionUtilities::GetDurationSegment(int seconds) {
  int from = 0;
  // Upper limits are inclusive: 6 gives "3s - 6s", 7 gives "6s - 10s" and 46 gives "45s+".
  for (const int to : {3, 6, 10, 15, 20, 30, 45}) {
    if (seconds <= to) return std::to_string(from) + "s - " + std::to_string(to) + "s";
    from = to;
  }
  return "45s+";
}

}  // namespace QX::Base
