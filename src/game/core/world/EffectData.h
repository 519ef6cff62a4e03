#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Particles.h"

namespace QX::Vesk::Core {

/// The particle systems of one effect, the main one first.
struct FX {
  std::vector<Ref<ParticleSystem>> particles;
  void Describe(Description& d);
};

/// Lists the particle systems of an effect. This component is on the root of the effect's template.
class EffectData : public Component {
  DESCRIBED(EffectData, Component, "QX.Vesk.Core.EffectData")
 public:
  FX fx;
  const FX& GetFxData() const { return fx; }
};

}  // namespace QX::Vesk::Core
