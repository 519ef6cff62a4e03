#pragma once
#include "devtools/RandomRounds.h"

namespace QX::Vesk::Core {

/// Long swipes from anywhere but a thing that can be carried: they move the view, and nothing else.
class RandomSwipes : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override;
};

}  // namespace QX::Vesk::Core
