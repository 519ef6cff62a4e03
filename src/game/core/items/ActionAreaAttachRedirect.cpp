#include "game/core/items/ActionAreaAttachRedirect.h"

#include <algorithm>
#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"

namespace QX::Vesk::Core {
namespace {

constexpr float LooksOut = 0.45f;  // how much of a thing must show above the front, in units
constexpr float MostLifted = 1.01f;
// A container takes what is dropped up to `JustAbove` units above its edge or `JustBelow` units below its bottom.
constexpr float JustAbove = 0.4f, JustBelow = 0.05f;
constexpr float OverEdge = 0.2f;    // units from a basket's front edge up to its handle
// In units. Each thing in a basket should show a width of `WellSeen`. A new thing is only moved aside if the widths shown then add
// up to `WorthMoving` more.
constexpr float WellSeen = 0.25f, WorthMoving = 0.05f;
// For goods in a trolley, in units. Goods less than `HeapWidth` apart are piled up, each `HeapStep` above the last. When one is
// taken, those above it sink, but not by less than `Sunk`. `AboveAll` is above all piles.
constexpr float HeapWidth = 0.3f, HeapStep = 0.3f, AboveAll = 1e6f, Sunk = 0.1f;
constexpr float PartInside = 0.3f;  // at least this share of a thing is behind a basket's front, or it would seem to float
constexpr Vec2 OverTheEdge{0, -0.35f};  // moves a stain down onto the table's front edge, so that it doesn't hang in the air

/// Returns the nearest x at which the whole stain is on the table. A stain that is wider than the table is centred.
float WithinEnds(const ItemDraggable& stain, float x, const Bounds& table) {
  const Bounds own = stain.EffectManager() ? stain.EffectManager()->ItemBounds() : Bounds{{}, {}};
  const float lowest = table.min.x - own.min.x, highest = table.max.x - own.max.x;
  return lowest < highest ? Clamp(x, lowest, highest) : (lowest + highest) / 2;
}

/// Rates the size of a thing's visible part. The width is squared: behind a smaller thing, a wide one shows on both sides, a tall
/// one only above. Rounded like the heights by which areas sort things.
float Bulk(Vec3 shown) { return std::nearbyint(shown.x * shown.x * shown.y * 1000) / 1000; }

/// Returns the width of the thing's widest visible part, in units. Things with less `Bulk` are drawn in front of it.
float SeenBeside(size_t thing, const std::vector<Bounds>& shown) {
  constexpr int Columns = 12;
  const float column = shown[thing].Size().x / Columns;
  float seen = 0, widest = 0;
  for (int i = 0; i < Columns; ++i) {
    const float x = shown[thing].min.x + column * (float(i) + 0.5f);
    bool isHidden = false;
    for (size_t other = 0; other < shown.size(); ++other)
      if (other != thing && x > shown[other].min.x && x < shown[other].max.x)
        isHidden |= std::pair(Bulk(shown[thing].Size()), other) > std::pair(Bulk(shown[other].Size()), thing);
    seen = isHidden ? 0 : seen + column;
    widest = std::max(widest, seen);
  }
  return widest;
}

}  // namespace

void ActionAreaAttachRedirect::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("redirectArea", redirectArea)("edge", edge)("rim", rim)("deep", deep)("onlySlim", onlySlim);
  d("keepsFoodsApart", keepsFoodsApart);
}

bool ActionAreaAttachRedirect::FitsIn(const ItemDraggable& item) const {
  if (!onlySlim || !item.EffectManager()) return true;
  const Vec3 size = item.EffectManager()->ItemBounds().Size();
  return size.x < size.y && !item.IsWrapped();  // every parcel is too wide
}

bool ActionAreaAttachRedirect::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return (ignoreActiveStatus || FitsIn(*item)) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ActionAreaAttachRedirect::IsOpenAt(Vec2 foot) const {
  const auto heightOf = [&](Vec2 point) { return Transform().ToLocal(Vec3(point)).y; };
  const Bounds box = AreaCollider()->WorldBounds();
  const float line = heightOf(redirectArea->WorldBounds().Center().XY()), at = heightOf(foot);
  return foot.x > box.min.x && foot.x < box.max.x && at > line - JustBelow && at < std::max({line, edge, rim}) + JustAbove;
}

bool ActionAreaAttachRedirect::IsHandleAt(Vec2 point) const {
  return HidesLowerEnds() && Transform().ToLocal(Vec3(point)).y > edge + OverEdge;
}

Vec2 ActionAreaAttachRedirect::RaiseAboveFront(const ItemDraggable& item, Vec2 point) const {
  if (!item.EffectManager()) return point;
  Vec3 at = Transform().ToLocal(Vec3(point));
  const float height = item.EffectManager()->ItemBounds().max.y;
  at.y = std::max(at.y, edge - std::max(height * PartInside, height - LooksOut));
  return Transform().ToWorld(at).XY();
}

Vec2 ActionAreaAttachRedirect::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const Vec2 spot = ActionAreaAttach::RestingPointOf(item, letGo);
  if (item.IsBlot()) return Vec2{WithinEnds(item, spot.x, redirectArea->WorldBounds()), spot.y} + OverTheEdge;
  if (edge > 0) return RaiseAboveFront(item, spot);
  return rim > 0 && !isRestoring ? spot + Vec2{0, HeapBelow(item, {spot.x, AboveAll})} : spot;
}

/// Returns the height of the pile of goods below `at`, but at most the rim's height.
float ActionAreaAttachRedirect::HeapBelow(const ItemDraggable& item, Vec2 at) const {
  const auto isBelow = [&](auto* object) {
    const Vec2 other = object->Position().XY();
    return object != &item && std::abs(other.x - at.x) < HeapWidth && other.y < at.y;
  };
  return std::min(float(std::ranges::count_if(PossessedObjects(), isBelow)) * HeapStep, rim);
}

void ActionAreaAttachRedirect::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  if (rim > 0 && item->Drag() && item->Drag()->IsTouched()) LetHeapSink();
}

/// Lowers the goods that lay on a thing which a finger has just taken.
void ActionAreaAttachRedirect::LetHeapSink() {
  auto goods = PossessedObjects();
  std::ranges::stable_sort(goods, {}, [](auto* object) { return object->Position().y; });
  for (auto* object : goods) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!item || IsPlacing(item)) continue;
    const Vec2 now = item->Position().XY(), bottom = GetClampPositionInArea(redirectArea, now);
    const Vec2 lower = bottom + Vec2{0, HeapBelow(*item, now)};
    if (lower.y < now.y - Sunk) SettleAt(item, lower, true);
  }
}

bool ActionAreaAttachRedirect::IsBasket() const { return HidesLowerEnds() && dynamic_cast<ItemDraggable*>(Owner()); }

/// Returns the part of the thing that shows above the basket's front if the thing stands at `at`.
Bounds ActionAreaAttachRedirect::ShownOf(const ItemDraggable& item, Vec2 at) const {
  const Bounds own = item.EffectManager() ? item.EffectManager()->ItemBounds() : Bounds{{}, {}};
  const Vec3 foot = Transform().ToLocal(Vec3(at));
  return {{foot.x + own.min.x, edge}, {foot.x + own.max.x, std::max(edge, foot.y + own.max.y)}};
}

/// In a basket, draws things with a large visible part behind those with a small one, so that all can be seen.
void ActionAreaAttachRedirect::SortInArea(ISortingProxy* proxy, Vec2 position) {
  if (const auto* item = IsBasket() ? dynamic_cast<ItemDraggable*>(proxy) : nullptr)
    position = Transform().ToWorld({0, Bulk(ShownOf(*item, position).Size()), 0}).XY();
  ActionAreaAttach::SortInArea(proxy, position);
}

/// Returns the spot in a basket where all things are seen best: `letGo`, unless another spot is clearly better.
Vec2 ActionAreaAttachRedirect::BesideOthers(ItemDraggable& item, Vec2 letGo) {
  std::vector<Bounds> shown;
  for (auto* object : PossessedObjects())
    if (auto* other = dynamic_cast<ItemDraggable*>(object); other && other != &item) shown.push_back(ShownOf(*other, other->Position().XY()));
  shown.emplace_back();
  const auto seenOfAll = [&](Vec2 at) {
    shown.back() = ShownOf(item, RestingPointOf(item, at));
    float sum = 0;
    for (size_t thing = 0; thing < shown.size(); ++thing) sum += std::min(SeenBeside(thing, shown), WellSeen);
    return sum;
  };
  const Bounds line = redirectArea->WorldBounds();
  Vec2 best = letGo;
  float most = seenOfAll(letGo) + WorthMoving;
  for (const float part : {0.0f, 0.25f, 0.5f, 0.75f, 1.0f}) {
    const Vec2 at{Lerp(line.min.x, line.max.x, part), letGo.y};
    if (const float seen = seenOfAll(at); seen > most) most = seen, best = at;
  }
  return best;
}

void ActionAreaAttachRedirect::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (useTween && IsBasket() && !item->IsBlot())
    desiredPosition = BesideOthers(*item, desiredPosition.value_or(item->Position().XY()));
  ActionAreaAttach::PositionItem(item, useTween, desiredPosition);
}

bool ActionAreaAttachRedirect::RestoreFromSave(ItemDraggable* item, Vec2 at) {
  Busy busy(isRestoring);
  return ForceTriggerAction(item, at);
}

Vec2 ActionAreaAttachRedirect::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  if (!isRestoring) return GetClampPositionInArea(redirectArea, ActionAreaAttach::GetItemTargetPosition(itemPosition, desiredPosition));
  const Vec2 left = desiredPosition.value_or(itemPosition), spot = GetClampPositionInArea(redirectArea, left);
  // A saved thing may have been raised above `redirectArea` to be visible. It keeps that height, except in a basket.
  const float front = std::max(edge, rim);
  const float highest = std::max(spot.y, front > 0 ? Transform().ToWorld({0, front, 0}).y : spot.y) + MostLifted;
  const bool isLifted = left.y > spot.y && left.y < highest && !IsBasket();
  return {spot.x, isLifted ? left.y : spot.y};
}

}  // namespace QX::Vesk::Core
