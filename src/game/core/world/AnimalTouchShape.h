#pragma once
#include "common/Prelude.h"
#include "engine/physics/Collider2D.h"

namespace QX::Vesk::Core {

class Animal;

/// Where fingers feel a character: in its box, between its ears, and wherever it is drawn, with hair, ears and arms as they
/// are now. What furniture hides of it belongs to the furniture.
class AnimalTouchShape : public BoxCollider2D {
  DESCRIBED(AnimalTouchShape, BoxCollider2D, "QX.Vesk.Core.AnimalTouchShape")
 public:
  bool Contains(Vec2 world) const override;

 private:
  bool IsDrawnAt(Vec2 world) const;
  bool IsBetweenEars(Vec2 world) const;
  Ref<Animal> parentAnimal;
};

}  // namespace QX::Vesk::Core
