#pragma once
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Lets the upper body rise and sink a little, slower in sleep. Stands on an object that holds all that
/// breathes and whose parent stands on the ground.
class AnimalBreathing : public Component {
  DESCRIBED(AnimalBreathing, Component, "QX.Vesk.Core.AnimalBreathing")
 public:
  void OnEnable() override;
  void Update() override;

 private:
  float depth = 0.012f;     ///< of its height
  float seconds = 3.2f;     ///< a breath
  float foot = 0.66f;       ///< this height stays where it is
  float phase = 0;
};

}  // namespace QX::Vesk::Core
