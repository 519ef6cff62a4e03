#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Prepares durations for analytics: limits them to 45 seconds, or replaces them by a range.
class QXBaseConnectionUtilities {
 public:
  static int GetClampedDuration(int seconds);
  static std::string GetDurationSegment(int seconds);  ///< returns a range such as "3s - 6s"
};

}  // namespace QX::Base
