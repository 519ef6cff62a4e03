#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// Gives the ParticleSystem on its object a new start colour in each step, so that the particles differ.
class RandomParticleStartColor : public Component {
  DESCRIBED(RandomParticleStartColor, Component, "QXCommon.RandomParticleStartColor")
 public:
  float saturation = 0.8f, brightness = 0.8f;  ///< 0 to 1
  void Update() override;
};

}  // namespace QXCommon
