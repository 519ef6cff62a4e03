#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Ostrel {

/// Holds a rocket or a sparkler, and lights it as it would be by a tap.
class RocketTube : public ActionAreaAttachSlot {
  DESCRIBED(RocketTube, ActionAreaAttachSlot, "QX.Vesk.Ostrel.RocketTube")
 public:
  void Fire();
};

}  // namespace QX::Vesk::Ostrel
