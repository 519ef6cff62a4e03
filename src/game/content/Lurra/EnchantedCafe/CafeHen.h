#pragma once
#include <vector>

#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

/// The hen of the café. Each tap on her warms the eggs in her nest, until the pets hatch.
class CafeHen : public Component {
  DESCRIBED(CafeHen, Component, "QX.Vesk.Lurra.CafeHen")
 public:
  void Warm();

 private:
  bool HasInNest(const HatchableEgg* egg) const;
  void Hatch(HatchableEgg* egg);
  std::vector<Ref<ActionAreaAttach>> nests;
  Ref<EffectController> hatchEffect;
  float warmth = HatchableEgg::Step;  ///< added to HatchProgress at each tap on the hen
};

}  // namespace QX::Vesk::Lurra
