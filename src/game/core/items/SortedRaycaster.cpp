/*
 * Casts rays from one or more origins and can put the hits in order from front to back. Sort gives
 * each hit a key, sorts by the keys and writes the hits back, while SortRaycastHit2D compares just
 * two hits by the same kind of key. The other two comparisons ignore layers and need no proxy.
 */
#include "game/core/items/SortedRaycaster.h"

#include <algorithm>
#include <tuple>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/data/Log.h"

namespace QX::Vesk::Core {
namespace {

float DistanceToOwnPlace(const Hit2D& hit) { return Distance(hit.point, hit.collider->Position().XY()); }

template <class T> int Compare(const T& a, const T& b) { return a < b ? -1 : b < a ? 1 : 0; }

/// The sort key of a hit: the frontmost hit has the lowest one. It is computed once for each hit, so that all comparisons agree.
using SortingKey = std::tuple<bool, int, int, float, float>;

// Tuples compare from left to right and `false` is less than `true`, so hits with a proxy precede
// those without. Layers 5 and 3 become -6 and -4, which puts layer 5 first.
SortingKey SortingKeyOf(const Hit2D& hit) {
  auto* proxy = SortedRaycasts::GetSortingProxy(hit);
  // `~` reverses the order. `-` would overflow for the lowest int, which storeys use.
  return {!proxy, proxy ? ~proxy->GetSortingLayerValue() : 0, proxy ? ~proxy->GetOrderInLayer() : 0, hit.point.y,
          DistanceToOwnPlace(hit)};
}

}  // namespace

std::vector<Hit2D> SortedRaycasts::Cast(std::span<const Vec2> origins, Vec2 direction, LayerMask mask, bool sorted) {
  std::vector<Hit2D> hits;
  for (Vec2 origin : origins) {
    auto more = Physics2D::RaycastAll(origin, direction, raycastDistance, mask);
    // Takes over the first list instead of copying it. Hits of the same collider from several
    // origins aren't merged.
    if (hits.empty()) hits = std::move(more);
    else hits.insert(hits.end(), more.begin(), more.end());
  }
  if (sorted) Sort(hits);
  return hits;
}

void SortedRaycasts::Sort(std::vector<Hit2D>& hits) {
  // A lone hit needs no order, so its proxy isn't looked up and no error is logged here.
  if (hits.size() < 2) return;
  std::vector<std::pair<SortingKey, Hit2D>> placed;
  placed.reserve(hits.size());
  for (auto& hit : hits) placed.emplace_back(SortingKeyOf(hit), hit);
  // Stable, so that hits with equal keys stay in the order of the casts.
  std::ranges::stable_sort(placed, {}, [](auto& p) -> const SortingKey& { return p.first; });
  std::ranges::transform(placed, hits.begin(), [](auto& p) { return p.second; });
}

int SortedRaycasts::SortRaycastHit2D(const Hit2D& a, const Hit2D& b) {
  return Compare(SortingKeyOf(a), SortingKeyOf(b));
}

int SortedRaycasts::SortRaycastHit2DByLowestFirst(const Hit2D& a, const Hit2D& b) {
  return a.point.y == b.point.y ? SortRaycastHit2DByPosition(a, b) : Compare(a.point.y, b.point.y);
}

int SortedRaycasts::SortRaycastHit2DByPosition(const Hit2D& a, const Hit2D& b) {
  return Compare(DistanceToOwnPlace(a), DistanceToOwnPlace(b));
}

IQXRaycastReceiverSortingProxy* SortedRaycasts::GetSortingProxy(const Hit2D& hit) {
  auto* proxy = hit.collider->Get<IQXRaycastReceiverSortingProxy>();
  if (!proxy)
    Log::Once(Log::Level::Error, "Sorted Raycaster: " + hit.collider->Name() +
                                     " doesn't implement IQXRaycastReceiverSortingProxy.");
  return proxy;
}

}  // namespace QX::Vesk::Core
