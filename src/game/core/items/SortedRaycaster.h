#pragma once
#include <span>
#include <utility>
#include <vector>

#include "common/Prelude.h"
#include "engine/physics/Physics2D.h"

namespace QXCommon { struct IQXRaycastReceiverSortingProxy; }

namespace QX::Vesk::Core {

/// The part of SortedRaycaster that doesn't depend on the component type.
class SortedRaycasts {
 public:
  static constexpr float raycastDistance = 100;

  /// Returns all hits of rays from these origins. If `direction` is zero, returns what contains the origins.
  static std::vector<Hit2D> Cast(std::span<const Vec2> origins, Vec2 direction, LayerMask mask, bool sorted);
  /// Sorts the hits from front to back: by layer, order, height (the lowest first) and distance from the hit object's position (the
  /// nearest first). Hits without a sorting proxy come last, and an error is logged.
  static void Sort(std::vector<Hit2D>& hits);
  /// Returns a negative number if `a` comes first.
  static int SortRaycastHit2D(const Hit2D& a, const Hit2D& b);
  /// Compares the heights. If they are equal, calls SortRaycastHit2DByPosition.
  static int SortRaycastHit2DByLowestFirst(const Hit2D& a, const Hit2D& b);
  /// Compares the distances from the hit objects' positions.
  static int SortRaycastHit2DByPosition(const Hit2D& a, const Hit2D& b);
  /// While this object exists, RaycastForwardUnsorted() finds nothing, unless `so` is false. Used while the view scrolls under a
  /// resting finger: the tool that the finger holds must not affect what passes below.
  class PointSearchBlocker {
   public:
    explicit PointSearchBlocker(bool so) : before(std::exchange(isBlocking, isBlocking || so)) {}
    ~PointSearchBlocker() { isBlocking = before; }
    PointSearchBlocker(const PointSearchBlocker&) = delete;
    static bool IsBlocking() { return isBlocking; }

   private:
    const bool before;
    static inline bool isBlocking = false;
  };
  /// Returns null and logs an error if the hit object has no sorting proxy.
  static IQXRaycastReceiverSortingProxy* GetSortingProxy(const Hit2D& hit);
};

/// Finds all components of type `T` at a point or along a line. Each call fills both lists anew: hits[k] belongs to targets[k].
/// Returns false if nothing was found.
template <class T>
class SortedRaycaster : public SortedRaycasts {
 public:
  using Targets = std::vector<T*>;
  using Hits = std::vector<Hit2D>;
  using Origins = std::span<const Vec2>;

  static bool RaycastForwardSorted(Vec2 origin, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origin, {}, mask, true, targets, hits);
  }
  /// A target that contains several of the origins is listed several times.
  static bool RaycastForwardSorted(Origins origins, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origins, {}, mask, true, targets, hits);
  }
  static bool RaycastForwardUnsorted(Vec2 origin, LayerMask mask, Targets& targets) {
    Hits hits;
    return RaycastAllTargets(origin, {}, mask, false, targets, hits);
  }
  static bool RaycastDownSorted(Vec2 origin, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origin, {0, -1}, mask, true, targets, hits);
  }
  static bool RaycastDownUnsorted(Vec2 origin, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origin, {0, -1}, mask, false, targets, hits);
  }
  static bool RaycastUpSorted(Vec2 origin, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origin, {0, 1}, mask, true, targets, hits);
  }
  static bool RaycastUpUnsorted(Vec2 origin, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origin, {0, 1}, mask, false, targets, hits);
  }

  static bool RaycastAllTargets(Vec2 origin, Vec2 direction, LayerMask mask, bool sorted, Targets& targets, Hits& hits) {
    return RaycastAllTargets(Origins(&origin, 1), direction, mask, sorted, targets, hits);
  }
  static bool RaycastAllTargets(Origins origins, Vec2 direction, LayerMask mask, bool sorted, Targets& targets, Hits& hits) {
    targets.clear();
    hits.clear();
    if (!sorted && direction == Vec2{} && PointSearchBlocker::IsBlocking()) return false;
    hits = Cast(origins, direction, mask, sorted);
    std::erase_if(hits, [&](const Hit2D& hit) {
      T* target = hit.collider->Get<T>();
      if (target) targets.push_back(target);
      return !target;
    });
    return !targets.empty();
  }
};

}  // namespace QX::Vesk::Core
