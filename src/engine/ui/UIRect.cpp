/*
 * Computes a rectangle's size and position from its anchors, pivot and offset, and writes the
 * position to its object. Sizes are worked out anew from the parents on each request, while
 * positions are only updated by Place(), which the conversions to and from the screen therefore
 * call first. `placed` remembers the last result, which tells a move by other code from a changed
 * offset.
 */
#include "engine/ui/UIRect.h"

#include <algorithm>

#include "engine/objects/Description.h"

namespace engine {
namespace {

/// Returns the rectangle in which an object's children are placed. Empty if the object has neither UIRect nor Canvas.
Rect RectOf(const SceneObject* o) {
  if (!o) return {};
  if (auto* rect = o->Get<UIRect>()) return rect->LocalRect();
  if (auto* canvas = o->Get<Canvas>()) return {canvas->Size().x / -2, canvas->Size().y / -2, canvas->Size().x, canvas->Size().y};
  return {};
}

/// Returns the canvas on this object, which determines the object's rectangle. Returns null if there is none, or if it lies within
/// another canvas.
Canvas* RootCanvas(const SceneObject& o) {
  auto* canvas = o.Get<Canvas>();
  return canvas && !(o.Parent() && o.Parent()->GetAbove<Canvas>()) ? canvas : nullptr;
}

}  // namespace

void UIRect::Describe(Description& d) {
  Component::Describe(d);
  d("anchorMin", anchorMin)("anchorMax", anchorMax)("pivot", pivot)("anchoredPosition", anchoredPosition)("sizeDelta", sizeDelta);
}

// Climbs the tree through RectOf(), which asks the parent's UIRect, until it meets a root canvas
// or an object with neither component. Without a parent rectangle, the size is `sizeDelta` alone.
Rect UIRect::LocalRect() const {
  if (auto* canvas = RootCanvas(Owner())) {
    const Vec2 size = canvas->Size();
    return {size.x / -2, size.y / -2, size.x, size.y};
  }
  return RectIn(RectOf(Parent()).Size());
}

Rect UIRect::RectIn(Vec2 parentSize) const {
  // With a parent 400 wide, anchors at 0.25 and 0.75 and a `sizeDelta` of 20, the width is 220. A
  // pivot of 0.5 then puts the left edge at -110.
  const Vec2 size = parentSize * (anchorMax - anchorMin) + sizeDelta;
  return {-size.x * pivot.x, -size.y * pivot.y, size.x, size.y};
}

// Solves the formula in RectIn() for `sizeDelta`, so the result holds for the parent's present
// size.
void UIRect::SetSize(Vec2 size) { sizeDelta = size - RectOf(Parent()).Size() * (anchorMax - anchorMin); }

// Places everything above first, as this object's world position depends on it. A root canvas sets
// its own position, so its anchors are ignored.
void UIRect::Place() {
  if (auto* canvas = RootCanvas(Owner())) return canvas->Place();
  if (Parent()) {
    if (auto* above = Parent()->GetAbove<UIRect>()) above->Place();
    else if (auto* canvas = Parent()->GetAbove<Canvas>()) canvas->Place();
  }
  PlaceIn(RectOf(Parent()));
}

void UIRect::PlaceIn(const Rect& parent) {
  // The pivot picks a point between the anchors: 0.2 and 0.6 with pivot 0.5 give 0.4 of the
  // parent.
  const Vec2 share = anchorMin + (anchorMax - anchorMin) * pivot;
  const Vec2 from = parent.Min() + parent.Size() * share;
  const Vec3 now = Owner().LocalPosition();
  // If the offset is unchanged but the object isn't where it was put, other code has moved it.
  // With `from` at 100, a move to 150 makes the offset 50. If the offset has changed too, the
  // offset wins, and so it does on the first placement.
  if (placed.valid && anchoredPosition == placed.anchored && now.XY() != placed.position) anchoredPosition = now.XY() - from;
  const Vec2 to = from + anchoredPosition;
  if (now.XY() != to) Owner().SetLocalPosition({to, now.z});
  placed.valid = true;
  placed.anchored = anchoredPosition;
  placed.position = to;
  placed.local = RectIn(parent.Size());
}

void UIRect::WorldCorners(Vec3 (&corners)[4]) const {
  const_cast<UIRect*>(this)->Place();  // updates the position first, as values may have changed
  const Rect r = LocalRect();
  const auto& world = Owner().World();
  corners[0] = world.Point({r.x, r.y});
  corners[1] = world.Point({r.x, r.y + r.height});
  corners[2] = world.Point({r.x + r.width, r.y + r.height});
  corners[3] = world.Point({r.x + r.width, r.y});
}

Rect UIRect::ScreenRect() const {
  Vec3 corners[4];
  WorldCorners(corners);
  Bounds box;
  for (auto& c : corners) box.Add(c);
  return {box.min.x, box.min.y, box.max.x - box.min.x, box.max.y - box.min.y};
}

Vec2 UIRect::ScreenToLocal(Vec2 screen) const {
  const_cast<UIRect*>(this)->Place();
  return Owner().ToLocal({screen, Owner().Position().z}).XY();
}

bool UIRect::ContainsScreenPoint(Vec2 screen) const {
  const Vec3 scale = Owner().WorldScale();
  // The scale is checked first, as a transform scaled to zero can't be reversed.
  return scale.x != 0 && scale.y != 0 && LocalRect().Contains(ScreenToLocal(screen));
}

Canvas* UIRect::InCanvas() const {
  Canvas* found = nullptr;
  // Doesn't stop at the first canvas, so the outermost one is returned.
  for (auto* o = &Owner(); o; o = o->Parent()) if (auto* canvas = o->Get<Canvas>()) found = canvas;
  return found;
}

}  // namespace engine
