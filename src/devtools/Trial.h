#pragma once
#include <optional>
#include <string>
#include <vector>

#include "devtools/TestFinger.h"

namespace QX::Vesk::Core {

/// Base class for tests that repeat what children often do, with everything in the loaded place, and count how often it works. The
/// script command "putbacks" runs them all.
class Trial {
 public:
  virtual ~Trial() = default;
  /// Call this before each step of the game until it returns true.
  virtual bool Step() = 0;
  /// Returns results such as "gifts that friends have taken: 46 of 47", and a line for each failure.
  virtual std::vector<std::string> Report() const = 0;

 protected:
  /// Returns true while `finger` rests. Then drops its thing, and returns false.
  bool UpdateFingerRests() {
    if (finger && !finger->Rests()) finger.reset();
    return finger.has_value();
  }
  std::optional<TestFinger> finger;
};

}  // namespace QX::Vesk::Core
