#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/PortalData.h"

namespace QX::Vesk::Core {

/// The opening of a door. The door that owns this area sends friends who are put here to another place.
class ActionAreaDoorPortal : public ActionAreaAttachSlot {
  NAMED(ActionAreaDoorPortal, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaDoorPortal")
 public:
  using PortalData = Core::PortalData;
  bool Invites(const Animal& animal) const override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Core
