#pragma once
#include "engine/math/Color.h"

namespace QX::Vesk::Core {

/// Implemented by areas that can drink from a bottle, such as a pet's mouth. Friends drink through ActionAreaAnimalMouth instead.
struct IDrinksFromBottle {
  virtual ~IDrinksFromBottle() = default;
  /// Called in each step in which a bottle is held over the area. Does nothing while the effect of the last gulp is still visible.
  virtual void Drink(engine::Color color) = 0;
};

}  // namespace QX::Vesk::Core
