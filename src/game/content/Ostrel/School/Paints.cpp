/*
 * Carries paint from a held pot or pen to what is below it. A pot looks for plaster figures
 * itself, while the area over a mural finds the field under the item and has the mural paint it.
 * Both identify the paint by its tin index.
 */
#include "game/content/Ostrel/School/Paints.h"

#include "engine/physics/Collider2D.h"
#include "game/content/Ostrel/House2/Mural.h"
#include "game/content/Ostrel/School/Plaster.h"
#include "game/content/Ostrel/School/SchoolThings.h"

namespace QX::Vesk::Ostrel {

void SchoolPaint::Describe(Description& d) {
  ItemShaker::Describe(d);
  d("tin", tin);
}

void SchoolPaint::TriggerHooverAreas() {
  ItemShaker::TriggerHooverAreas();
  SchoolPlaster::PaintFrom(*this, tin);
}

void SchoolPaintArea::Describe(Description& d) {
  ActionArea::Describe(d);
  d("picture", picture)("fields", fields);
}

int SchoolPaintArea::TinOf(const ItemDraggable* item) {
  if (auto* pot = ThingAs<const SchoolPaint>(item)) return pot->tin;
  auto* pen = ThingAs<const SchoolPenItem>(item);
  return pen ? pen->tin : -1;
}

bool SchoolPaintArea::CanItemTriggerHooverArea(ItemDraggable* item) { return TinOf(item) >= 0; }

void SchoolPaintArea::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  const int tin = TinOf(item);
  if (!picture || tin < 0) return;
  // Searches from the last field to the first, so that the front one wins where fields overlap. It
  // ends at -1 if none is hit or the list is empty.
  int field = static_cast<int>(fields.size()) - 1;
  const auto isUnder = [&](int i) {
    const auto* shape = fields[i] ? fields[i]->Get<Collider2D>() : nullptr;
    return shape && shape->Contains(item->Position().XY());
  };
  while (field >= 0 && !isUnder(field)) --field;
  // A field that already has this paint is left alone, so hovering on doesn't paint it again and
  // again.
  if (field < 0 || !item->CheckIfMeantFor(*fields[field]) || picture->PaintOf(field) == tin) return;
  // Paint is given only the field, so the tin must be chosen first.
  if (picture->Chosen() != tin) picture->Choose(tin);
  picture->Paint(field);
}

}  // namespace QX::Vesk::Ostrel
