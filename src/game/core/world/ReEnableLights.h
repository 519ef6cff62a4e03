#pragma once
#include <vector>

#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

/// Plays its effects again whenever its object becomes active.
class ReEnableLights : public Component {
  DESCRIBED(ReEnableLights, Component, "QX.Vesk.Core.ReEnableLights")
 public:
  void OnEnable() override {
    for (auto& effect : effects) if (effect) effect->Play();
  }

 private:
  std::vector<Ref<EffectController>> effects;
};
inline void ReEnableLights::Describe(Description& d) {
  Component::Describe(d);
  d("effects", effects);
}

}  // namespace QX::Vesk::Core
