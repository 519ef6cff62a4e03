#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// Beside particles: those of every frame get a colour of their own.
class RandomParticleStartColor : public Component {
  DESCRIBED(RandomParticleStartColor, Component, "QXCommon.RandomParticleStartColor")
 public:
  float saturation = 0.8f, brightness = 0.8f;  ///< 0 to 1
  void Update() override;
};

}  // namespace QXCommon
