/*
 * Switches a picture between two looks whenever something is attached to or detached from one of
 * the stocks.
 */
#include "game/core/items/kinds/StockLook.h"

#include <algorithm>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

void StockLook::Describe(Description& d) {
  Component::Describe(d);
  d("stocks", stocks)("empty", empty);
}

void StockLook::Start() {
  // Must be read before the first Show, which may replace the picture and so lose the full look.
  full = Get<PictureRenderer>()->picture;
  for (auto& stock : stocks) {
    stock->OnItemAttached.AddOnce(this, &StockLook::Show);
    stock->OnItemDetached.AddOnce(this, &StockLook::Show);
  }
  Show();
}

void StockLook::Show() {
  const bool isEmpty = std::ranges::all_of(stocks, [](auto& stock) { return !stock || stock->PossessedObjects().empty(); });
  Get<PictureRenderer>()->picture = isEmpty ? empty : full;
}

}  // namespace QX::Vesk::Core
