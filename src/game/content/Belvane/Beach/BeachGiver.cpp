#include "game/content/Belvane/Beach/BeachGiver.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Belvane {

void BeachGiver::Describe(Description& d) {
  Component::Describe(d);
  d("from", from)("tray", tray)("Give", &BeachGiver::Give);
}

void BeachGiver::Give() {
  for (auto& area : from) {
    auto* thing = FirstHeld(area.Get());
    if (!thing) continue;
    area->InterruptAction(thing);
    // With a tray, things come from a hidden stock, but should appear at this object.
    if (tray) thing->Owner().SetPosition(Owner().Position());
    HandOut(*thing, tray);
    return;
  }
}

}  // namespace QX::Vesk::Belvane
