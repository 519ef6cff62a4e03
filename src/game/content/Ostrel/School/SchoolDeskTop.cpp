/*
 * Keeps tall things on a desk from covering the face of whoever sits at it. When somebody takes
 * the seat, the things already on the desk are checked and moved if needed; things put down later
 * are checked as they are positioned. PositionItem notes the result in `isMakingWay`, and
 * RestingPointOf reads it to choose an end of the lid.
 */
#include "game/content/Ostrel/School/SchoolDeskTop.h"

#include <cmath>

#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/PlaceOpening.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float BelowHerChin = 0.9f, BesideHerFace = 0.8f;
constexpr float FromEnd = 0.18f;

}  // namespace

void SchoolDeskTop::Describe(Description& d) {
  ActionAreaAttachRedirect::Describe(d);
  d("seat", seat);
}

void SchoolDeskTop::Initialize() {
  ActionAreaAttachRedirect::Initialize();
  if (seat) seat->OnItemAttached.AddOnce(this, &SchoolDeskTop::MakeFaceVisible);
}

// An empty seat has no face to hide. Otherwise a thing is in the way if it is less than 0.8 units
// to either side of the seat and taller than 0.9, unless it is a blot.
bool SchoolDeskTop::HidesFace(const ItemDraggable& item, Vec2 at) const {
  return seat && !seat->PossessedObjects().empty() && std::abs(at.x - seat->Position().x) < BesideHerFace && !item.IsBlot() &&
         item.EffectManager() && item.EffectManager()->ItemBounds().Size().y > BelowHerChin;
}

void SchoolDeskTop::MakeFaceVisible(ActionAreaAttach*, ItemDraggable*) {
  if (IsPlaceOpening()) return;
  for (auto* object : PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object); item && !IsPlacing(item) && HidesFace(*item, item->Position().XY()))
      PositionItem(item, true, {});
}

void SchoolDeskTop::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // Without a tween, the thing comes from a save and isn't moved away from the pupil's face.
  isMakingWay = useTween && HidesFace(*item, desiredPosition.value_or(item->Position().XY()));
  ActionAreaAttachRedirect::PositionItem(item, useTween, desiredPosition);
  // Cleared at once, so that a later call of RestingPointOf isn't affected by this item.
  isMakingWay = false;
}

Vec2 SchoolDeskTop::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  Vec2 spot = ActionAreaAttachRedirect::RestingPointOf(item, letGo);
  const Bounds lid = redirectArea->WorldBounds();
  // On a lid from x = 2 to x = 6, a thing let go at 3.5 goes to 2.18, and one at 4 or beyond goes
  // to 5.82.
  if (isMakingWay) spot.x = letGo.x < lid.Center().x ? lid.min.x + FromEnd : lid.max.x - FromEnd;
  return spot;
}

}  // namespace QX::Vesk::Ostrel
