#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ActionAreaAnimalMouth;

/// A finger is seldom quite right: what works at a mouth is drawn there while the thing itself stays under the finger. It glides
/// there and, soon after its last work, back.
class ReachToMouth {
 public:
  /// To be called in each step in which it works there.
  void To(ActionAreaAnimalMouth& mouth);
  /// Neither at work nor on its way.
  bool Rests() const { return !works && part == 0; }
  /// The way from the tip to a point so far above the lips, as far as it has come. To be asked once in each step.
  Vec3 Step(Vec3 tip, float above);

 private:
  Ref<ActionAreaAnimalMouth> mouth;
  bool works = false;
  float part = 0;  // of the way
};

/// On a toothbrush's picture: its bristles rub the teeth.
class BristlesOnTeeth : public Component {
  DESCRIBED(BristlesOnTeeth, Component, "QX.Vesk.Core.BristlesOnTeeth")
 public:
  Vec3 bristles;  ///< where the picture has them
  /// To be called in each step in which it brushes.
  void Brush(ActionAreaAnimalMouth& mouth) { reach.To(mouth); }
  void LateUpdate() override;

 private:
  ReachToMouth reach;
};

}  // namespace QX::Vesk::Core
