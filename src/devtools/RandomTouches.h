#pragma once
#include "devtools/RandomRounds.h"

namespace QX::Vesk::Core {

/// Taps random objects in view and sometimes moves the view, like a child who explores. Only errors in the log count as faults.
class RandomTouches : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override {}
  int round = 0;
};

}  // namespace QX::Vesk::Core
