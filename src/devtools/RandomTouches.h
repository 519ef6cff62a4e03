#pragma once
#include "devtools/RandomRounds.h"

namespace QX::Vesk::Core {

/// Taps whatever can be touched, here and there in view, and looks on after a while: a child who tries things out.
class RandomTouches : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override {}
  int round = 0;
};

}  // namespace QX::Vesk::Core
