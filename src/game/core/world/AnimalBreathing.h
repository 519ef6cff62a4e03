#pragma once
#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class AnimalLimpManager;

/// Stretches its object, the upper body of a friend, a little with each breath. In sleep, breaths are deeper and slower.
class AnimalBreathing : public Component {
  DESCRIBED(AnimalBreathing, Component, "QX.Vesk.Core.AnimalBreathing")
 public:
  void OnEnable() override;
  void Update() override;

 private:
  void Stretch(float height);
  float depth = 0.014f;   ///< share of the height that a breath adds
  float seconds = 3.2f;   ///< duration of a breath while awake
  float foot = 0.66f;     ///< y of the upper body's lower end, which breathing doesn't move, in units
  Ref<AnimalLimpManager> limpManager;
  float phase = 0, sleep = 0;
};

}  // namespace QX::Vesk::Core
