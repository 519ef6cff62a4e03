#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// How durations are counted: up to 45 seconds, and by segment.
class QXBaseConnectionUtilities {
 public:
  static int GetClampedDuration(int seconds);
  static std::string GetDurationSegment(int seconds);  ///< "3s - 6s"
};

}  // namespace QX::Base
