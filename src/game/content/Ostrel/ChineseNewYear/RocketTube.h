#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Ostrel {

/// A slot for a firework or a sparkler. Fire() lights it.
class RocketTube : public ActionAreaAttachSlot {
  DESCRIBED(RocketTube, ActionAreaAttachSlot, "QX.Vesk.Ostrel.RocketTube")
 public:
  void Fire();
};

}  // namespace QX::Vesk::Ostrel
