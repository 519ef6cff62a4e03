#pragma once
#include "engine/math/Color.h"

namespace QX::Vesk::Core {

/// What else than a character's mouth can drink from a bottle that is held over it: the mouth of a pet.
struct IDrinksFromBottle {
  virtual ~IDrinksFromBottle() = default;
  virtual void Drink(engine::Color color) = 0;  ///< each step; nothing while the last gulp still shows
};

}  // namespace QX::Vesk::Core
