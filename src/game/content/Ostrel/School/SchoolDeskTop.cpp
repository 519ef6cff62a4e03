#include "game/content/Ostrel/School/SchoolDeskTop.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float BelowHerChin = 0.9f;
constexpr float FromEnd = 0.18f;

bool HidesFace(const ItemDraggable& item) {
  return !item.IsBlot() && item.EffectManager() && item.EffectManager()->ItemBounds().Size().y > BelowHerChin;
}

}  // namespace

void SchoolDeskTop::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  isForSatchel = useTween && HidesFace(*item);  // from a save it comes to where it was
  ActionAreaAttachRedirect::PositionItem(item, useTween, desiredPosition);
  isForSatchel = false;
}

Vec2 SchoolDeskTop::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  Vec2 spot = ActionAreaAttachRedirect::RestingPointOf(item, letGo);
  const Bounds lid = redirectArea->WorldBounds();
  if (isForSatchel) spot.x = letGo.x < lid.Center().x ? lid.min.x + FromEnd : lid.max.x - FromEnd;
  return spot;
}

}  // namespace QX::Vesk::Ostrel
