#pragma once
#include <vector>

#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

/// The tea cosy that warms the eggs in her nest. Each time the cracks grow, and at last the pets come out.
class CafeHen : public Component {
  DESCRIBED(CafeHen, Component, "QX.Vesk.Lurra.CafeHen")
 public:
  void Warm();

 private:
  bool HasInNest(const HatchableEgg* egg) const;
  void Hatch(HatchableEgg* egg);
  std::vector<Ref<ActionAreaAttach>> nests;
  Ref<EffectController> hatchEffect;  ///< moves to where it is needed
  float warmth = HatchableEgg::Step;               ///< how far an egg gets each time
};

}  // namespace QX::Vesk::Lurra
