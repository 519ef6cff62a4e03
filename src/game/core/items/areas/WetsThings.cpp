/*
 * Listens to the area on its own object and starts the dripping effect when a thing is detached
 * from it during a drag.
 */
#include "game/core/items/areas/WetsThings.h"

#include "common/drag/QXDrag2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Core {

void WetsThings::Describe(Description& d) {
  Component::Describe(d);
  d("seconds", seconds);
}

void WetsThings::Awake() {
  if (auto* water = Get<ActionAreaAttach>()) water->OnItemDetached.AddOnce(this, &WetsThings::OnTakenOut);
}

void WetsThings::OnTakenOut(ActionAreaAttach*, ItemDraggable* item) {
  // Something that leaves the area without being dragged doesn't start to drip.
  if (item->Drag() && item->Drag()->IsDragging() && item->EffectManager()) item->EffectManager()->StartDrippingEffect(seconds);
}

}  // namespace QX::Vesk::Core
