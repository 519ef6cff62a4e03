/*
 * Connects touches on a raycast receiver with ItemGenerator, so that a touch brings out a thing
 * and can start dragging it. DoInitialize() runs at the end of ItemGenerator::Initialize(), when
 * `generatePosition` is already set.
 */
#include "game/core/items/kinds/ItemTapGenerator.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void ItemTapGenerator::Describe(Description& d) {
  ItemGenerator::Describe(d);
  d("autoStartDrag", autoStartDrag);
}

void ItemTapGenerator::DoInitialize() {
  auto* receiver = Get<QXRaycastReceiver>();  // unlike GetBelow, this works while the object is inactive
  if (!receiver) receiver = Owner().GetBelow<QXRaycastReceiver>();
  if (receiver) receiver->OnTouch.AddOnce(this, &ItemTapGenerator::HandleOnTouch);
  else Log::Error(Path() + ": there is no QXRaycastReceiver, so a tap can't generate a thing");
}

void ItemTapGenerator::HandleOnTouch(QXRaycastHit touch) {
  ItemDraggable* item = nullptr;
  // `item` is only valid if DoGenerate() succeeds, so that is checked first. Without
  // `autoStartDrag`, the thing still comes out but stays at `generatePosition`.
  if (DoGenerate(item) && autoStartDrag) item->PassToFinger(touch);
}

}  // namespace QX::Vesk::Core
