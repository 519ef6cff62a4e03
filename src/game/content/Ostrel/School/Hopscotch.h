#pragma once
#include <map>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core {
class Animal;
class EffectController;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

/// Hopscotch squares on the floor. Each plays its own note when a finger lets a friend hop onto it.
class Hopscotch : public Component {
  DESCRIBED(Hopscotch, Component, "QX.Vesk.Ostrel.Hopscotch")
 public:
  static constexpr int Nowhere = -1;
  void Update() override;
  int SquareAt(Vec2 feet) const;  ///< index of the square, or Nowhere; squares with the same x count as one

 private:
  void Sound(Animal& who, int square);

  float first = 0;                ///< x of the first square's middle, relative to this object
  float apart = 1;                ///< distance from one square to the next, in units
  std::vector<float> semitones;   ///< each square's note, relative to the recorded sound
  Ref<EffectController> effect;
  std::map<const Animal*, int> under;  // the squares below the friends who are carried
};

}  // namespace QX::Vesk::Ostrel
