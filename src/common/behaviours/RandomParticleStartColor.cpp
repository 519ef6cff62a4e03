/*
 * Draws a new hue from the whole colour circle in each step, with full opacity and fixed
 * saturation and brightness; without a ParticleSystem nothing happens.
 */
#include "common/behaviours/RandomParticleStartColor.h"

#include "common/maths/HSBColorModel.h"
#include "engine/drawing/Particles.h"
#include "engine/math/Random.h"

namespace QXCommon {

void RandomParticleStartColor::Describe(Description& d) {
  Component::Describe(d);
  d("saturation", saturation)("brightness", brightness);
}

void RandomParticleStartColor::Update() {
  if (auto* particles = Get<ParticleSystem>())
    particles->startColor = HSBColorModel::FromAhsb(255, Random::Range(0.0f, 360.0f), saturation, brightness);
}

}  // namespace QXCommon
