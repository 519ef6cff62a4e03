#pragma once
#include "devtools/RandomRounds.h"

namespace QX::Vesk::Core {

/// Carries things about and lets go of them.
class RandomDrops : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override;
};

}  // namespace QX::Vesk::Core
