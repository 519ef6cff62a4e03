#include "engine/drawing/RenderOrder.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/CameraEye.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

std::int64_t PlaceOf(SortingLayer layer, int order) { return static_cast<std::int64_t>(layer.value) * (1ll << 32) + order; }

/// What is further away comes first. Rounded, so that tiny errors of turned parents never decide.
std::int64_t NearnessOf(float distance, std::uint32_t inTree) {
  const double steps = std::clamp(std::round(distance * 10000.0), -2e9, 2e9);
  return -static_cast<std::int64_t>(steps) * (1ll << 32) + inTree;
}

}  // namespace

void RenderOrder::Visit(const SceneObject& object, Entries& outer) {
  if (!object.IsActive()) return;
  static const ClassInfo &rendererClass = Renderer::Info(), &groupClass = SortingGroup::Info();
  const std::uint32_t place = inTree;
  Entries* into = &outer;
  for (auto* c : object.Components()) {
    if (!c->IsActive() || !c->GetClass().IsKindOf(groupClass)) continue;
    const auto* group = static_cast<const SortingGroup*>(c);
    if (usedGroups == static_cast<int>(groups.size())) groups.emplace_back();
    outer.push_back({PlaceOf(group->sortingLayer, group->sortingOrder), NearnessOf(eye->Distance(object.Position()), place),
                     nullptr, usedGroups});
    into = &groups[usedGroups++];
    into->clear();
    break;
  }
  for (auto* c : object.Components()) {
    if (!c->IsActive() || !c->GetClass().IsKindOf(rendererClass)) continue;
    auto* r = static_cast<Renderer*>(c);
    if (eye->Shows(*r))
      into->push_back({PlaceOf(r->sortingLayer, r->sortingOrder), NearnessOf(eye->Distance(object.Position()), inTree++), r, -1});
  }
  for (auto* child : object.Children()) Visit(*child, *into);
}

void RenderOrder::Write(Entries& entries) {
  const auto before = [](const Entry& a, const Entry& b) {
    return a.place != b.place ? a.place < b.place : a.nearness < b.nearness;
  };
  if (!std::ranges::is_sorted(entries, before)) std::ranges::stable_sort(entries, before);
  for (auto& e : entries) {
    if (e.renderer) order.push_back(e.renderer);
    else Write(groups[e.group]);
  }
}

const std::vector<Renderer*>& RenderOrder::For(const CameraEye& from) {
  eye = &from;
  inTree = 0;
  usedGroups = 0;
  top.clear();
  order.clear();
  for (auto* scene : World::AllScenes()) for (auto* root : scene->Roots()) Visit(*root, top);
  for (auto* root : World::Kept()->Roots()) Visit(*root, top);
  Write(top);
  return order;
}

}  // namespace engine
