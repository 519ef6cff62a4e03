#pragma once
#include "engine/math/Color.h"

namespace QX::Vesk::Core {

/// Implemented by areas other than a friend's mouth that can drink from a bottle held over them, such as the mouth of a pet.
struct IDrinksFromBottle {
  virtual ~IDrinksFromBottle() = default;
  /// Called in each step. Does nothing while the effect of the last gulp is still visible.
  virtual void Drink(engine::Color color) = 0;
};

}  // namespace QX::Vesk::Core
