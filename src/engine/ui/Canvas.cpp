/*
 * Fits canvases to the screen and keeps the list of enabled ones. ScaleFactor compares the screen
 * with the reference size; Size and Place use the result, so layout can work in canvas units while
 * the object covers pixels. Only outermost canvases are placed and listed this way, as a nested
 * one is laid out as a rectangle in its parent.
 */
#include <algorithm>
#include <cmath>

#include "engine/drawing/Camera.h"
#include "engine/objects/Description.h"
#include "engine/ui/UIRect.h"

namespace engine {
namespace {
std::vector<Canvas*> active;  // in the order in which they were enabled
}

const EnumInfo& EnumOf(CanvasMode) {
  static const EnumInfo info("CanvasMode", {{"Overlay", 0}, {"Camera", 1}});
  return info;
}

void Canvas::Describe(Description& d) {
  Component::Describe(d);
  d("mode", mode)("depth", depth)("order", order)("referenceSize", referenceSize)("match", match)("useSafeArea", useSafeArea);
  d("leastShare", leastShare);
}

void CanvasGroup::Describe(Description& d) {
  Component::Describe(d);
  d("alpha", alpha)("interactable", interactable)("blocksTouches", blocksTouches);
}

// Returns pixels per canvas unit. The lower limits of 1 prevent a division by zero and the
// logarithm of zero.
float Canvas::ScaleFactor() const {
  const float byWidth = std::max(Screen::Width(), 1) / std::max(referenceSize.x, 1.0f);
  const float byHeight = std::max(Screen::Height(), 1) / std::max(referenceSize.y, 1.0f);
  // Mixes the logarithms: halfway between half and double size is the original size.
  const float mixed = std::exp2(Lerp(std::log2(byWidth), std::log2(byHeight), Clamp01(match)));
  // Guarantees that the whole screen shows at least `leastShare` of the reference size on both
  // axes. For a reference height of 1000, 500 pixels and a share of 0.8, the scale is at most
  // 0.625, which leaves 800 units.
  return std::min({mixed, byWidth / leastShare, byHeight / leastShare});
}

namespace {
Rect PartOfScreen(const Canvas& canvas) {
  return canvas.useSafeArea ? Screen::SafeArea()
                            : Rect{0, 0, static_cast<float>(Screen::Width()), static_cast<float>(Screen::Height())};
}
}  // namespace

Vec2 Canvas::Size() const { return PartOfScreen(*this).Size() / ScaleFactor(); }

void Canvas::Place() {
  const float scale = ScaleFactor();
  // Cancels the parent's scale: for a factor of 3 below a parent scaled by 2, the local scale is
  // 1.5.
  const Vec3 above = Parent() ? Parent()->WorldScale() : Vec3{1, 1, 1};
  auto within = [&](float by) { return by == 0 ? 0 : scale / by; };
  Owner().SetLocalScale({within(above.x), within(above.y), 1});
  Owner().SetRotation({});
  Owner().SetPosition(PartOfScreen(*this).Center());
}

const std::vector<Canvas*>& Canvas::All() {
  // Shared by all calls: the next call refills the list, so callers must not hold on to it.
  static std::vector<Canvas*> roots;
  roots.clear();
  for (auto* c : active) if (!(c->Parent() && c->Parent()->GetAbove<Canvas>())) roots.push_back(c);
  // Puts camera canvases before overlays. Equal ones stay in the order in which they were enabled,
  // as the sort is stable.
  std::ranges::stable_sort(roots, [](Canvas* a, Canvas* b) {
    if (a->mode != b->mode) return a->mode == CanvasMode::Camera;
    if (a->mode == CanvasMode::Camera && a->depth != b->depth) return a->depth < b->depth;
    return a->order < b->order;
  });
  return roots;
}

void Canvas::Awake() {
  if (!(Parent() && Parent()->GetAbove<Canvas>())) return Place();
  // A rectangle that is already there keeps its own anchors.
  if (Get<UIRect>()) return;
  auto* rect = Owner().Add<UIRect>();  // a canvas within another one fills its parent
  rect->anchorMin = {0, 0};
  rect->anchorMax = {1, 1};
  rect->sizeDelta = {};
}
void Canvas::OnEnable() { active.push_back(this); }
void Canvas::OnDisable() { std::erase(active, this); }

}  // namespace engine
