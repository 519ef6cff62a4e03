/*
 * Arranges the active children of an element in a row, a column or a grid, and can resize the
 * element to fit them. LateUpdate starts the work, unless the direct parent has an active layout,
 * which then does it from its own Rebuild. Rebuild collects the children and passes them to one of
 * the three Place methods. These first set sizes, then settle each child, which may rebuild a
 * nested layout, and read the child's size only after that, because positions and totals depend on
 * the settled sizes.
 */
#include <algorithm>
#include <cmath>

#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"

namespace engine {
namespace {

/// Moves the child's upper left corner to `at`, relative to the parent's upper left corner, with y down.
void PutAt(UIRect* child, Vec2 at) {
  // Read before the anchors change, since the size of a stretched element depends on them.
  const Vec2 size = child->Size();
  child->anchorMin = child->anchorMax = {0, 1};
  child->sizeDelta = size;
  // The pivot is what gets positioned, so its distance from the corner is added. A child of 100 x
  // 40 with its pivot in the middle, put at (10, 20), gets (60, -40).
  child->anchoredPosition = {at.x + size.x * child->pivot.x, -at.y - size.y * (1 - child->pivot.y)};
}

void SetSize(UIRect* child, Vec2 size) {
  child->anchorMin = child->anchorMax = {0, 1};
  child->sizeDelta = size;
}

/// Updates a child whose size depends on its own content.
void Settle(UIRect* child) {
  if (auto* text = child->Get<Label>(); text && text->fitHeight) text->LateUpdate();
  if (auto* layout = child->Get<Layout>()) layout->Rebuild();
}

// The part of the free room that goes before the content.
float Share(TextAlign align) { return align == TextAlign::Left ? 0 : align == TextAlign::Center ? 0.5f : 1; }

}  // namespace

const EnumInfo& EnumOf(LayoutKind) {
  static const EnumInfo info("LayoutKind", {{"Row", 0}, {"Column", 1}, {"Grid", 2}});
  return info;
}

void Layout::Describe(Description& d) {
  Component::Describe(d);
  d("kind", kind)("spacing", spacing)("cell", cell)("left", left)("right", right)("top", top)("bottom", bottom)("align", align)
   ("columns", columns)("stretch", stretch)("fitSelf", fitSelf)("Rebuild", &Layout::Rebuild);
}

void Layout::Awake() { Owner().GetOrAdd<UIRect>(); }

void Layout::LateUpdate() {
  if (!Exists()) return;  // it was destroyed in this step
  // A layout rebuilds the layouts within it, after it has set their size.
  auto* above = Parent() ? Parent()->Get<Layout>() : nullptr;
  if (!above || !above->IsActive()) Rebuild();
}

void Layout::Rebuild() {
  auto* own = Get<UIRect>();
  if (!own) return;  // the object was destroyed in this step
  std::vector<UIRect*> children;
  // Inactive children are left out, so they leave no gap.
  for (auto* o : Owner().Children())
    if (o->ActiveSelf() && o->Exists()) if (auto* rect = o->Get<UIRect>()) children.push_back(rect);
  const Vec2 size = own->Size();
  if (kind == LayoutKind::Row) PlaceRow(children, size);
  else if (kind == LayoutKind::Column) PlaceColumn(children, size);
  else PlaceGrid(children, size);
}

void Layout::PlaceRow(const std::vector<UIRect*>& children, Vec2 size) {
  // Starts one spacing short, because the loop adds one per child. With margins of 10, spacing 5
  // and two children of 100: 20 - 5 + 105 + 105 = 225.
  float width = left + right - spacing.x, height = 0;
  for (auto* child : children) {
    if (stretch) SetSize(child, {child->Size().x, size.y - top - bottom});
    Settle(child);
    width += child->Size().x + spacing.x;
    height = std::max(height, child->Size().y);
  }
  // Updating `size` too leaves no free room in the next line, so `align` has no effect on a row
  // that fits itself. Without children the element keeps its size.
  if (fitSelf && !children.empty()) Get<UIRect>()->SetSize(size = {width, stretch ? size.y : height + top + bottom});
  float x = left + (size.x - width) * Share(align);
  for (auto* child : children) {
    PutAt(child, {x, top + (size.y - top - bottom - child->Size().y) / 2});
    x += child->Size().x + spacing.x;
  }
}

void Layout::PlaceColumn(const std::vector<UIRect*>& children, Vec2 size) {
  float height = top + bottom - spacing.y;
  for (auto* child : children) {
    if (stretch) SetSize(child, {size.x - left - right, child->Size().y});
    Settle(child);
    height += child->Size().y + spacing.y;
  }
  if (fitSelf && !children.empty()) Get<UIRect>()->SetSize({size.x, height});
  // Only the horizontal position follows `align`; a column starts at the top margin.
  float y = top;
  for (auto* child : children) {
    PutAt(child, {left + (size.x - left - right - child->Size().x) * Share(align), y});
    y += child->Size().y + spacing.y;
  }
}

void Layout::PlaceGrid(const std::vector<UIRect*>& children, Vec2 size) {
  const int count = static_cast<int>(children.size());
  const float step = std::max(cell.x + spacing.x, 1.0f);
  // The last cell needs no spacing after it, so one spacing is added to the room, and 0.01 absorbs
  // rounding. With cells of 100, spacing 10 and a room of 320, 330.01 / 110 gives 3 columns. The
  // clamp ensures at least one.
  const int fitting = static_cast<int>(std::clamp((size.x - left - right + spacing.x + 0.01f) / step, 1.0f, 10000.0f));
  const int across = columns > 0 ? columns : fitting;
  // Alignment counts only the columns in use, so a few cells are centred as a group. Rows are
  // rounded up: 7 children in 3 columns give 9 / 3 = 3.
  const int used = std::min(across, std::max(count, 1)), rows = (count + across - 1) / across;
  if (fitSelf) {
    const float height = top + bottom + static_cast<float>(rows) * (cell.y + spacing.y) - (rows > 0 ? spacing.y : 0);
    Get<UIRect>()->SetSize({size.x, height});
  }
  const float width = static_cast<float>(used) * step - spacing.x;
  const float x = left + (size.x - left - right - width) * Share(align);
  for (int i = 0; i < count; ++i) {
    SetSize(children[i], cell);
    Settle(children[i]);
    PutAt(children[i], {x + static_cast<float>(i % across) * step, top + static_cast<float>(i / across) * (cell.y + spacing.y)});
  }
}

}  // namespace engine
