/*
 * Switches all listed lights together on each call, skipping empty entries.
 */
#include "game/content/Quorra/Arcade/ArcadePrizeFlashAnimation.h"

namespace QX::Vesk::Quorra {

void ArcadePrizeFlashAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("intervalTime", intervalTime)("falshSVGs", falshSVGs)("bShow", bShow);
}

void ArcadePrizeFlashAnimation::PlayAnimation() {
  // Flipped first, so with the default `true` the first call turns the lights off.
  bShow = !bShow;
  for (auto& light : falshSVGs) if (light) light->SetEnabled(bShow);
}

}  // namespace QX::Vesk::Quorra
