#include "game/core/items/kinds/ItemTapGenerator.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void ItemTapGenerator::Describe(Description& d) {
  ItemGenerator::Describe(d);
  d("autoStartDrag", autoStartDrag)("emptyPicture", emptyPicture);
}

void ItemTapGenerator::DoInitialize() {
  auto* receiver = Owner().GetBelow<QXRaycastReceiver>();
  if (receiver) receiver->OnTouch.AddOnce(this, &ItemTapGenerator::HandleOnTouch);
  else Log::Error(Path() + ": nothing here can be touched to generate a thing");
  auto* look = Get<PictureRenderer>();
  if (!look || !emptyPicture || !itemPool) return;
  if (!fullPicture) fullPicture = look->picture;
  itemPool->OnItemAttached.AddOnce(this, &ItemTapGenerator::ShowStock);
  itemPool->OnItemDetached.AddOnce(this, &ItemTapGenerator::ShowStock);
  ShowStock();
}

void ItemTapGenerator::ShowStock() { Get<PictureRenderer>()->picture = itemPool->PossessedObjects().empty() ? emptyPicture : fullPicture; }

void ItemTapGenerator::HandleOnTouch(QXRaycastHit touch) {
  ItemDraggable* item = nullptr;
  if (DoGenerate(item) && autoStartDrag) item->PassToFinger(touch);
}

}  // namespace QX::Vesk::Core
