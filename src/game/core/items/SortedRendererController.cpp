/*
 * Moves a group of renderers through the drawing order together while keeping their order among
 * themselves. Initialize collects the renderers and stores a base order for each in `entries`.
 * From then on, SetSortingLayerAndRelativeSortingOrder writes base plus offset to each renderer
 * and tells the listeners. The getters report the sorting group's place or, without a group, that
 * of the top or bottom renderer.
 */
#include "game/core/items/SortedRendererController.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/items/SortedRendererData.h"
#include "game/core/scenes/Belongings.h"

namespace QX::Vesk::Core {
namespace {

// Also marks a SortedRendererData whose base order hasn't been set yet.
constexpr int Lowest = std::numeric_limits<int>::min();

int LogMissing(const SortedRendererController& controller, const char* what, const char* which) {
  Log::Error("SortedRendererController: can't get " + std::string(what) + ", " + which + " is null, probebly " +
             controller.Name() + " is not initialized!");
  return 0;
}

}  // namespace

// `entries`, `topRenderer` and `bottomRenderer` are left out, as RefreshRenderersData derives them
// from `renderers`.
void SortedRendererController::Describe(Description& d) {
  Component::Describe(d);
  d("sortingGroup", sortingGroup)("renderers", renderers)("sortingOrderShift", sortingOrderShift);
}

void SortedRendererController::Initialize() {
  if (renderers.empty()) renderers = Belongings::Pictures(*this);
  // Must come before RefreshRenderersData, which takes the current orders as bases. Otherwise, a
  // renderer with base 3 that had been moved to 103 would get base 103, and the next move by 100
  // would put it at 203.
  RestoreRenderersToBaseData();
  RefreshRenderersData();
}

void SortedRendererController::RestoreRenderersToBaseData() {
  for (Renderer* renderer : renderers) {
    if (!renderer) continue;
    auto* data = renderer->Owner().GetOrAdd<SortedRendererData>();
    // The first time, copies the renderer's order to the data.
    if (data->baseSortingOrder == Lowest) data->baseSortingOrder = renderer->sortingOrder;
    renderer->sortingOrder = data->BaseSortingOrder();
  }
}

void SortedRendererController::RefreshRenderersData() {
  entries.clear();
  entries.reserve(renderers.size());
  bottomRenderer = topRenderer = nullptr;
  int lowest = std::numeric_limits<int>::max(), highest = Lowest;
  for (Renderer* renderer : renderers) {
    if (!renderer) continue;
    auto* data = renderer->Owner().GetOrAdd<SortedRendererData>();
    const int order = renderer->sortingOrder;
    data->SetBaseSortingOrder(order);
    // Among equal orders, the first renderer in the list is kept, both here and for the top.
    if (order < lowest) bottomRenderer = renderer, lowest = order;
    if (order > highest) topRenderer = renderer, highest = order;
    entries.push_back({renderer, order});
  }
}

// Starts from the stored bases, not the current orders, so repeated calls don't add up. With base
// 3, order 200 and shift 10, the renderer gets 213, but the group gets 210, as it has no base.
// Returns the lowest int if there is no renderer.
int SortedRendererController::SetSortingLayerAndRelativeSortingOrder(int sortingLayerValue, int sortingOrder) {
  const int order = sortingOrder + sortingOrderShift;
  int highest = Lowest;
  for (auto& [kept, base] : entries) {
    Renderer* renderer = kept;
    if (!renderer) continue;
    renderer->sortingLayer.value = sortingLayerValue;
    renderer->sortingOrder = base + order;
    highest = std::max(highest, renderer->sortingOrder);
  }
  if (sortingGroup) {
    sortingGroup->sortingLayer.value = sortingLayerValue;
    sortingGroup->sortingOrder = order;
  }
  // Comes last, so that listeners find the new layers and orders.
  RaiseOnControllerUpdated();
  return highest;
}

// Without a group, this needs the renderer that RefreshRenderersData picked. If there is none,
// logs an error and returns 0, as do the three getters below.
int SortedRendererController::GetTopSortingLayerValue() const {
  if (sortingGroup) return sortingGroup->sortingLayer.value;
  return topRenderer ? topRenderer->sortingLayer.value : LogMissing(*this, "top layer", "topRenderer");
}
int SortedRendererController::GetTopOrderInLayer() const {
  if (sortingGroup) return sortingGroup->sortingOrder;
  return topRenderer ? topRenderer->sortingOrder : LogMissing(*this, "top order", "topRenderer");
}
int SortedRendererController::GetBottomSortingLayerValue() const {
  if (sortingGroup) return sortingGroup->sortingLayer.value;
  return bottomRenderer ? bottomRenderer->sortingLayer.value : LogMissing(*this, "bottom layer", "bottomRenderer");
}
int SortedRendererController::GetBottomOrderInLayer() const {
  if (sortingGroup) return sortingGroup->sortingOrder;
  return bottomRenderer ? bottomRenderer->sortingOrder : LogMissing(*this, "buttom order", "bottomRenderer");
}

void SortedRendererController::ToggleRenderers(bool on) {
  Owner().SetHidden(on ? std::nullopt : std::optional(true));
}

// Changes only the stored base. The renderer itself moves at the next
// SetSortingLayerAndRelativeSortingOrder.
void SortedRendererController::UpdateBaseSortingOrder(const Renderer* renderer, const SortedRendererData& data) {
  for (auto& entry : entries)
    if (entry.renderer == renderer) entry.base = data.BaseSortingOrder();
}

void SortedRendererController::OnDestroy() { OnControllerUpdated.Clear(); }

}  // namespace QX::Vesk::Core
