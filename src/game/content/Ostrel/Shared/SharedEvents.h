#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class ItemDraggable; }

namespace QX::Vesk::Ostrel {

// Events that scenes wire, with what they carry.
using QXRaycastHitEvent = WiredEvent<QXRaycastHit>;
using QXTouchEvent = WiredEvent<QXTouch*>;
using ItemDraggableEvent = WiredEvent<ItemDraggable*>;

}  // namespace QX::Vesk::Ostrel
