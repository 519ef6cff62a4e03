#pragma once
#include "devtools/RandomRounds.h"

namespace QX::Vesk::Core {

/// Taps here and there.
class RandomTaps : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override;
};

}  // namespace QX::Vesk::Core
