#include "game/content/Ostrel/School/Paints.h"

#include "engine/physics/Collider2D.h"
#include "game/content/Ostrel/House2/Mural.h"

namespace QX::Vesk::Ostrel {

void SchoolPaint::Describe(Description& d) {
  ItemShaker::Describe(d);
  d("tin", tin);
}

void SchoolPaintArea::Describe(Description& d) {
  ActionArea::Describe(d);
  d("picture", picture)("fields", fields);
}

bool SchoolPaintArea::CanItemTriggerHooverArea(ItemDraggable* item) { return dynamic_cast<SchoolPaint*>(item); }

void SchoolPaintArea::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  const auto* paint = dynamic_cast<SchoolPaint*>(item);
  if (!picture || !paint || paint->IsWrapped()) return;
  int field = static_cast<int>(fields.size()) - 1;
  const auto isUnder = [&](int i) {
    const auto* shape = fields[i] ? fields[i]->Get<Collider2D>() : nullptr;
    return shape && shape->Contains(paint->Position().XY());
  };
  while (field >= 0 && !isUnder(field)) --field;
  if (field < 0 || picture->PaintOf(field) == paint->tin) return;
  if (picture->Chosen() != paint->tin) picture->Choose(paint->tin);
  picture->Paint(field);
}

}  // namespace QX::Vesk::Ostrel
