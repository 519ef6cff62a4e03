#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

class HatchableEgg;

/// The tea cosy that warms the eggs in her nest. Each time the cracks grow, and at last the pets come out.
class CafeHen : public Component {
  DESCRIBED(CafeHen, Component, "QX.Vesk.Lurra.CafeHen")
 public:
  static constexpr float LookOutTime = 0.6f;  ///< a pet peeps before it comes out
  void Warm();

 private:
  bool HasInNest(const HatchableEgg* egg) const;
  void Hatch(HatchableEgg* egg);
  std::vector<Ref<ActionAreaAttach>> nests;
  Ref<EffectController> hatchEffect;  ///< moves to where it is needed
  float warmth = 0.25f;               ///< how far an egg gets each time
};

}  // namespace QX::Vesk::Lurra
