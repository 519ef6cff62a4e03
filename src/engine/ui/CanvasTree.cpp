/*
 * Lays out, draws and searches the objects of a canvas. Place works from parents to children,
 * since each area depends on the one above, and stores the results in the rectangles. Draw
 * refreshes this layout before it paints, while Find only reads it and so relies on an earlier
 * Place. Both walk the same tree with the rules from RulesOf, but in opposite orders: what is
 * painted last is found first.
 */
#include "engine/ui/CanvasTree.h"

#include <algorithm>
#include <ranges>

#include "engine/drawing/DrawList.h"
#include "engine/objects/World.h"
#include "engine/ui/Controls.h"

namespace engine {
namespace {

/// Settings from an object's components, for the object and all its children.
struct Rules {
  UIRect* rect = nullptr;
  float alpha = 1;
  bool masks = false, catches = true;
};
Rules RulesOf(const SceneObject& o) {
  Rules rules;
  for (auto* c : o.Components()) {
    if (!c->Exists()) continue;
    const ClassInfo& info = c->GetClass();
    // Taken before the check for activity, so an inactive rectangle still counts, unlike inactive
    // masks and groups.
    if (info.IsKindOf(UIRect::Info())) rules.rect = static_cast<UIRect*>(c);
    if (!c->IsActive()) continue;
    if (info.IsKindOf(RectMask::Info())) rules.masks = true;
    if (info.IsKindOf(CanvasGroup::Info())) {
      auto* group = static_cast<CanvasGroup*>(c);
      rules.alpha *= group->alpha;
      rules.catches &= group->blocksTouches;
    }
  }
  // Without a rectangle there is no area to clip to.
  rules.masks &= rules.rect != nullptr;
  return rules;
}

template <class T, class F> void Each(const SceneObject& o, F&& f) {
  for (auto* c : o.Components())
    if (c->IsActive() && c->Exists() && c->GetClass().IsKindOf(T::Info())) f(static_cast<T&>(*c));
}

// Rectangles that don't meet give a size of zero, never a negative one: 0 to 10 and 20 to 30 give
// a width of 0.
Rect Intersection(const Rect& a, const Rect& b) {
  const float left = std::max(a.x, b.x), bottom = std::max(a.y, b.y);
  return {left, bottom, std::max(0.0f, std::min(a.Max().x, b.Max().x) - left), std::max(0.0f, std::min(a.Max().y, b.Max().y) - bottom)};
}

// Returns the upright box around the four corners. For a rotated rectangle it is larger than the
// rectangle itself, which is why Find also tests in local space.
Rect OnScreen(const Rect& local, const Affine& world) {
  Bounds box;
  for (Vec3 p : {Vec3{local.x, local.y}, Vec3{local.Max().x, local.y}, Vec3{local.x, local.Max().y}, Vec3{local.Max()}})
    box.Add(world.Point(p));
  return {box.min.x, box.min.y, box.max.x - box.min.x, box.max.y - box.min.y};
}

}  // namespace

void CanvasTree::PlaceBelow(SceneObject& parent, const Rect& area, std::vector<UIRect*>& resized) {
  for (auto* child : parent.Children()) {
    if (!child->IsActive()) continue;
    auto* rect = child->Get<UIRect>();
    if (rect) {
      rect->PlaceIn(area);
      const Vec2 now = rect->placed.local.Size();
      // The first layout only records the size; listeners hear about later changes.
      if (rect->placed.sized && now != rect->placed.size) resized.push_back(rect);
      rect->placed.size = now;
      rect->placed.sized = true;
    }
    // Below an object without a rectangle, children are laid out in an empty area at its origin.
    PlaceBelow(*child, rect ? rect->placed.local : Rect{}, resized);
  }
}

void CanvasTree::Place(Canvas& canvas) {
  canvas.Place();
  const Vec2 size = canvas.Size();
  // The origin is in the middle: a width of 800 reaches from -400 to 400.
  const Rect area{size.x / -2, size.y / -2, size.x, size.y};
  // PlaceBelow sets only the children, so the canvas's own rectangle is filled here.
  if (auto* rect = canvas.Get<UIRect>()) rect->placed.local = area;
  std::vector<UIRect*> resized;
  PlaceBelow(canvas.Owner(), area, resized);
  // Notifies the listeners last, as they may change the tree.
  for (auto* rect : resized)
    for (auto* c : std::vector(rect->Owner().Components()))
      if (auto* listener = dynamic_cast<IRectListener*>(c); listener && c->Exists())
        World::Guard(*c, "OnRectChanged", [&] { listener->OnRectChanged(); });
}

struct CanvasTree::Painter {
  DrawList& list;
  Rect visible;  // the part of the screen that masks don't hide, in pixels

  void Draw(SceneObject& o, float alpha) {
    if (!o.IsActive()) return;
    const Rules rules = RulesOf(o);
    alpha *= rules.alpha;
    if (alpha <= 0) return;
    // Kept so that the mask ends with this subtree and doesn't affect the siblings.
    const Rect outside = visible;
    if (rules.masks) {
      const Rect mask = OnScreen(rules.rect->placed.local, o.World());
      visible = Intersection(visible, mask);
      list.PushClip(mask);
    }
    if (visible.width > 0 && visible.height > 0) {
      // An object's own graphics come before its children, so the children cover them.
      if (rules.rect) DrawGraphics(o, *rules.rect, alpha);
      for (auto* child : o.Children()) Draw(*child, alpha);
    }
    // Must match the PushClip above; the early returns come before it for this reason.
    if (rules.masks) list.PopClip();
    visible = outside;
  }

  void DrawGraphics(const SceneObject& o, const UIRect& rect, float alpha) {
    // Controls go first because they set the tints that the graphics below read.
    Each<Control>(o, [](Control& control) {
      if (Graphic* graphic = control.Target()) graphic->controlTint = control.Tint();
      if (control.edge) control.edge->controlTint = control.tints && !control.IsInteractable() ? Clear : White;
    });
    Each<Graphic>(o, [&](Graphic& graphic) {
      Color tint = graphic.color * graphic.controlTint;
      tint.a *= alpha * graphic.fade;
      if (tint.a <= 0 || !OnScreen(graphic.DrawnArea(rect), o.World()).Overlaps(visible)) return;
      list.BeginPiece();
      World::Guard(graphic, "Draw", [&] { graphic.Draw(list, rect, tint); });
    });
  }
};

void CanvasTree::Draw(Canvas& canvas, DrawList& list) {
  Place(canvas);
  // Large enough to hide nothing until a mask narrows it.
  constexpr float far = 1e6f;
  Painter{list, {-far, -far, 2 * far, 2 * far}}.Draw(canvas.Owner(), 1);
}

// Returns the frontmost object that catches touches at this point, or null. Alpha plays no part,
// so a faded object can still be found.
SceneObject* CanvasTree::Find(SceneObject& o, Vec2 screen) {
  if (!o.IsActive() || !o.Exists()) return nullptr;
  const Rules rules = RulesOf(o);
  const bool inside = rules.rect && OnScreen(rules.rect->placed.local, o.World()).Contains(screen) &&
                      rules.rect->placed.local.Contains(o.ToLocal({screen, o.Position().z}).XY());
  // Ends the search for the whole subtree if a group lets touches through or the point is outside
  // a mask.
  if (!rules.catches || (rules.masks && !inside)) return nullptr;
  for (auto* child : o.Children() | std::views::reverse)
    if (auto* found = Find(*child, screen)) return found;
  // Checked only after the children, as they may reach beyond this rectangle when it doesn't mask.
  if (!inside) return nullptr;
  bool catches = false;
  Each<Graphic>(o, [&](Graphic& graphic) { catches |= graphic.catchesTouches; });
  return catches ? &o : nullptr;
}

SceneObject* CanvasTree::ElementAt(const Canvas& canvas, Vec2 screen) { return Find(canvas.Owner(), screen); }

}  // namespace engine
