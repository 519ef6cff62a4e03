/*
 * Shows the kite's string while an animal's hand holds the kite, and hides it whenever the kite
 * leaves an area.
 */
#include "game/core/items/kinds/ItemKite.h"

#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

void ItemKite::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("string", string);
}

void ItemKite::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // Any other area, or a null one, hides the string.
  if (string) string->SetActive(area && area->IsAnimalHand());
}

void ItemKite::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  if (string) string->SetActive(false);
}

}  // namespace QX::Vesk::Core
