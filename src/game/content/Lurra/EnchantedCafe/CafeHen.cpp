/*
 * Turns each call of Warm into cracks in the eggs of the hen's nests. One egg per nest gains
 * progress, and when it is fully cracked, Hatch follows after LookOutTime. By then the child may
 * have moved the egg, so Hatch looks for it in the nests again before it plays the effects and
 * lets the pet out.
 */
#include "game/content/Lurra/EnchantedCafe/CafeHen.h"

#include <algorithm>

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {

void CafeHen::Describe(Description& d) {
  Component::Describe(d);
  d("nests", nests)("hatchEffect", hatchEffect)("warmth", warmth)("Warm", &CafeHen::Warm);
}

void CafeHen::Warm() {
  for (auto& nest : nests) {
    auto* egg = nest ? FirstHeld<HatchableEgg>(nest) : nullptr;
    if (!egg || !egg->HasPet()) continue;
    egg->Warm(warmth);
    // CanHatch is true until the egg is fully cracked, so its negation picks the warming that
    // completes the cracks: from 0 with a warmth of 0.25, the fourth.
    if (!egg->CanHatch()) InvokeHelper::Invoke(this, &CafeHen::Hatch, egg, HatchableEgg::LookOutTime);
  }
}

bool CafeHen::HasInNest(const HatchableEgg* egg) const {
  return std::ranges::any_of(nests, [egg](auto& nest) { return nest && nest->Holds(egg); });
}

void CafeHen::Hatch(HatchableEgg* egg) {
  // If the child has taken the egg away meanwhile, it hatches at a later tap.
  if (!HasInNest(egg) || !egg->HasPet()) return;
  if (hatchEffect) {
    hatchEffect->Owner().SetPosition(egg->Position() + Vec3{0, 0.7f, 0});
    hatchEffect->Play();
  }
  PlaceSounds::Play("Cafe_EggHatch", Owner());
  egg->ChangeToPet();
}

}  // namespace QX::Vesk::Lurra
