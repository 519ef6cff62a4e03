#pragma once
#include "common/Prelude.h"
#include "engine/physics/Collider2D.h"

namespace QX::Vesk::Core {

class Animal;

/// Where a touch hits a friend: in his touch box, on everything that is drawn of him now, and between long ears, but not where
/// furniture hides him.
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
