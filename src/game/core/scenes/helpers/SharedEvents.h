#pragma once
#include "common/Prelude.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/WiredEvent.h"

namespace QX::Vesk::Core {

class ItemDraggable;

// Events that scene files can connect to methods.
using QXRaycastHitEvent = WiredEvent<QXRaycastHit>;
using QXTouchEvent = WiredEvent<QXTouch*>;
using ItemDraggableEvent = WiredEvent<ItemDraggable*>;

}  // namespace QX::Vesk::Core
