/*
 * Lights the first OstrelSparkler held in the slot; a firework runs its own ToggleLight override.
 * An empty tube does nothing.
 */
#include "game/content/Ostrel/ChineseNewYear/RocketTube.h"

#include "game/content/Ostrel/ChineseNewYear/Festive.h"
#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Ostrel {

void RocketTube::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("Fire", &RocketTube::Fire);
}

void RocketTube::Fire() {
  if (auto* rocket = FirstHeld<OstrelSparkler>(this)) rocket->ToggleLight(true);
}

}  // namespace QX::Vesk::Ostrel
