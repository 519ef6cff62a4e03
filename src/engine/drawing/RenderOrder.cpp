/*
 * Flattens the object trees into `spots`, then sorts what a camera shows, group by group. For
 * calls Visit only when Arrangement::number has changed, fills one list of entries per group, and
 * lets Write join them, starting with group 0. The returned list is reused, so the next call to
 * For overwrites it.
 */
#include "engine/drawing/RenderOrder.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/CameraEye.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/Arrangement.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

// The layer outweighs any order: layer 1 with order -5 gives 4294967291, more than layer 0 with
// the highest int, 2147483647.
std::int64_t SortingKeyOf(SortingLayer layer, int order) { return static_cast<std::int64_t>(layer.value) * (1ll << 32) + order; }

/// Returns a lower number for a greater distance, or at equal distances, for the earlier object in the tree. The distance is
/// rounded, as turned parents cause tiny errors.
std::int64_t NearnessOf(float distance, std::uint32_t inTree) {
  // The limit keeps the product within 64 bits: 2e9 * 2^32 is about 8.6e18, below 9.2e18.
  // Distances beyond 200000 units count as equal.
  const double steps = std::clamp(std::round(distance * 10000.0), -2e9, 2e9);
  return -static_cast<std::int64_t>(steps) * (1ll << 32) + inTree;
}

}  // namespace

void RenderOrder::Visit(const SceneObject& object, int group) {
  if (!object.IsActive()) return;
  static const ClassInfo &rendererClass = Renderer::Info(), &groupClass = SortingGroup::Info();
  for (auto* c : object.Components()) {
    if (!c->IsActive() || !c->GetClass().IsKindOf(groupClass)) continue;
    spots.push_back({&object, nullptr, static_cast<const SortingGroup*>(c), usedGroups, group});
    // The object's own renderers and its children get the new number, so this loop must come
    // first.
    group = usedGroups++;
    break;
  }
  for (auto* c : object.Components())
    if (c->IsActive() && c->GetClass().IsKindOf(rendererClass) && !object.IsHidden())
      spots.push_back({&object, static_cast<Renderer*>(c), nullptr, group, 0});
  for (auto* child : object.Children()) Visit(*child, group);
}

void RenderOrder::Write(Entries& entries) {
  const auto before = [](const Entry& a, const Entry& b) {
    return a.place != b.place ? a.place < b.place : a.nearness < b.nearness;
  };
  if (!std::ranges::is_sorted(entries, before)) std::ranges::stable_sort(entries, before);
  for (auto& e : entries) {
    // A group's renderers are inserted together at its entry. The recursion ends because an inner
    // group has a higher number than the one around it.
    if (e.renderer) order.push_back(e.renderer);
    else Write(groups[e.group]);
  }
}

const std::vector<Renderer*>& RenderOrder::For(const CameraEye& eye) {
  // `spots` holds plain pointers and leaves out hidden objects, so whatever changes either must
  // change the number as well.
  if (arrangement != Arrangement::number) {
    arrangement = Arrangement::number;
    spots.clear();
    usedGroups = 1;
    for (auto* scene : World::AllScenes()) for (auto* root : scene->Roots()) Visit(*root, 0);
    for (auto* root : World::Kept()->Roots()) Visit(*root, 0);
    groups.resize(std::max(groups.size(), static_cast<size_t>(usedGroups)));
  }
  for (int i = 0; i < usedGroups; ++i) groups[i].clear();
  std::uint32_t inTree = 0;
  for (auto& spot : spots) {
    ++inTree;
    if (auto* group = spot.begins)
      groups[spot.outer].push_back({SortingKeyOf(group->sortingLayer, group->sortingOrder),
                                    NearnessOf(eye.Distance(spot.object->Position()), inTree), nullptr, spot.group});
    else if (auto* r = spot.renderer; eye.Shows(*r))
      groups[spot.group].push_back({SortingKeyOf(r->sortingLayer, r->sortingOrder),
                                    NearnessOf(eye.Distance(spot.object->Position()), inTree), r, -1});
  }
  order.clear();
  Write(groups[0]);
  return order;
}

}  // namespace engine
