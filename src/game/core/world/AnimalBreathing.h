#pragma once
#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class AnimalLimpManager;

/// Lets the upper body rise and sink a little, deeper and slower in sleep. Stands on an object that holds all
/// that breathes.
class AnimalBreathing : public Component {
  DESCRIBED(AnimalBreathing, Component, "QX.Vesk.Core.AnimalBreathing")
 public:
  void OnEnable() override;
  void Update() override;

 private:
  void Stretch(float height);
  float depth = 0.014f;   ///< of its height
  float seconds = 3.2f;   ///< a breath
  float foot = 0.66f;     ///< this height stays where it is
  Ref<AnimalLimpManager> limpManager;
  float phase = 0, sleep = 0;
};

}  // namespace QX::Vesk::Core
