#pragma once
#include <optional>
#include <string>
#include <vector>

#include "devtools/TestFinger.h"

namespace QX::Vesk::Core {

/// Does one thing that children do, over and over, with everything in the loaded place, and counts how often it goes as
/// they mean it. The script command "putbacks" runs all of them.
class Trial {
 public:
  virtual ~Trial() = default;
  /// Before each step of the game; true when it is over.
  virtual bool Step() = 0;
  /// "things, 0.25 too low: 46 of 47", and what went wrong, a line each.
  virtual std::vector<std::string> Report() const = 0;

 protected:
  /// Whether the finger still holds what it has carried to its goal. It lets go by itself.
  bool FingerRests() {
    if (finger && !finger->Rests()) finger.reset();
    return finger.has_value();
  }
  std::optional<TestFinger> finger;
};

}  // namespace QX::Vesk::Core
