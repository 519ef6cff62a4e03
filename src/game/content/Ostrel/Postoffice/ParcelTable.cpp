#include "game/content/Ostrel/Postoffice/ParcelTable.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float Width = 0.9f;  // in units; things that are closer to each other are stacked
constexpr float Bow = 0.2f;    // in units: height of the bow on a parcel, which the parcel on top covers
constexpr float AboveAll = 1e6f, Hanging = 0.1f;

}  // namespace

float ParcelTable::HeightBelow(const ItemDraggable& item, Vec2 at) const {
  float top = redirectArea->WorldBounds().max.y;
  for (auto* other : PossessedObjects()) {
    const Vec2 there = other->Position().XY();
    const auto* box = other->Get<Collider2D>();
    if (other != &item && box && std::abs(there.x - at.x) < Width && there.y < at.y - Hanging) top = std::max(top, box->WorldBounds().max.y - Bow);
  }
  return top;
}

Vec2 ParcelTable::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const bool isCarried = item.Drag() && (item.Drag()->IsTouched() || item.Drag()->IsLettingGo());
  if (isCarried || IsRestoring() || isUnwrapping) return ActionAreaAttachRedirect::RestingPointOf(item, letGo);
  const float end = redirectArea->WorldBounds().max.x;
  return {end, HeightBelow(item, {end, AboveAll})};
}

/// Returns a spot on the table. While a thing is restored, wrapped or unwrapped, it isn't lowered, as it may stand on others.
Vec2 ParcelTable::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  const Vec2 spot = ActionAreaAttachRedirect::GetItemTargetPosition(itemPosition, desiredPosition);
  return IsRestoring() || isUnwrapping ? Vec2{spot.x, std::max(spot.y, desiredPosition.value_or(itemPosition).y)} : spot;
}

void ParcelTable::OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) {
  Busy busy(isUnwrapping);
  ActionAreaAttachRedirect::OnItemWrapped(item, wrapped, fromSaveData);
}

void ParcelTable::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnActionInterrupted(item);
  mayHang = true;
}

/// Lets things that hang in the air fall, one after the other.
void ParcelTable::Update() {
  const auto others = PossessedObjects();
  if (!mayHang || std::ranges::any_of(others, [&](auto* object) { return IsPlacing(dynamic_cast<ItemDraggable*>(object)); })) return;
  mayHang = false;
  for (auto* object : others) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    const Vec2 at = object->Position().XY();
    const float height = item ? HeightBelow(*item, at) : at.y;
    if (at.y < height + Hanging) continue;
    mayHang = true;
    return SettleAt(item, {GetClampPositionInArea(redirectArea, at).x, height}, true);
  }
}

}  // namespace QX::Vesk::Ostrel
