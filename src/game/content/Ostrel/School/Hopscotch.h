#pragma once
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Ostrel {

/// Squares on the floor. Each has a note of its own, for the friend whom a finger lets hop onto it.
class Hopscotch : public Component {
  DESCRIBED(Hopscotch, Component, "QX.Vesk.Ostrel.Hopscotch")
 public:
  static constexpr int Nowhere = -1;
  void Update() override;
  int SquareAt(Vec2 feet) const;  ///< two that lie side by side count as one

 private:
  float first = 0;                ///< the middle of the first one, from here
  float apart = 1;
  std::vector<float> semitones;   ///< of each, higher than the sound is
  Ref<EffectController> effect;
  int under = Nowhere;            // the feet of who is carried
};

}  // namespace QX::Vesk::Ostrel
