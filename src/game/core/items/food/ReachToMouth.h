#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ActionAreaAnimalMouth;

/// Calculates how the picture of a jug or toothbrush glides to the mouth where it is used, and back. The thing itself stays under
/// the finger.
class ReachToMouth {
 public:
  /// Makes the picture glide to this mouth. Must be called in each step of the thing's use.
  void To(ActionAreaAnimalMouth& mouth);
  /// True while the picture is in its usual place and the thing isn't used.
  bool Rests() const { return !works && part == 0; }
  /// Returns the vector by which the picture must be moved now, so that `tip` gets to a point `above` units over the lips. Must be
  /// called once in each step.
  Vec3 Step(Vec3 tip, float above);

 private:
  Ref<ActionAreaAnimalMouth> mouth;
  bool works = false;
  float part = 0;  // 0: the thing's picture is in its usual place; 1: it has reached the mouth
};

/// Moves the picture of a toothbrush so that its bristles rub the teeth.
class BristlesOnTeeth : public Component {
  DESCRIBED(BristlesOnTeeth, Component, "QX.Vesk.Core.BristlesOnTeeth")
 public:
  Vec3 bristles;  ///< position of the bristles, relative to the object
  /// Must be called in each step in which the teeth are brushed.
  void Brush(ActionAreaAnimalMouth& mouth) { reach.To(mouth); }
  void LateUpdate() override;

 private:
  ReachToMouth reach;
};

}  // namespace QX::Vesk::Core
