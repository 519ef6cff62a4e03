#pragma once
#include <span>
#include <utility>
#include <vector>

#include "common/Prelude.h"
#include "engine/physics/Physics2D.h"

namespace QXCommon { struct IQXRaycastReceiverSortingProxy; }

namespace QX::Vesk::Core {

/// The part of the sorted queries that doesn't depend on what is looked for.
class SortedRaycasts {
 public:
  static constexpr float raycastDistance = 100;

  /// All hits from all origins. Without a direction: whatever contains the points.
  static std::vector<Hit2D> Cast(std::span<const Vec2> origins, Vec2 direction, LayerMask mask, bool sorted);
  /// Frontmost first: by layer, order, lower hit, and nearness to the hit object's own place. Hits without
  /// a sorting proxy are reported and come last.
  static void Sort(std::vector<Hit2D>& hits);
  /// Negative when a comes first.
  static int SortRaycastHit2D(const Hit2D& a, const Hit2D& b);
  // What decides between hits of the same depth: first the one, then the other.
  static int SortRaycastHit2DByLowestFirst(const Hit2D& a, const Hit2D& b);
  static int SortRaycastHit2DByPosition(const Hit2D& a, const Hit2D& b);
  /// As long as there is one of these, nothing is found under a point, but for what a drop would mean (that is sorted): a tool
  /// that the view carries along meets nobody.
  class NothingThere {
   public:
    explicit NothingThere(bool so) : before(std::exchange(isSo, isSo || so)) {}
    ~NothingThere() { isSo = before; }
    NothingThere(const NothingThere&) = delete;
    static bool IsSo() { return isSo; }

   private:
    const bool before;
    static inline bool isSo = false;
  };
  /// Null, with an error, when the hit object has none.
  static IQXRaycastReceiverSortingProxy* GetSortingProxy(const Hit2D& hit);
};

/// Finds the components of one kind under a point or along a line. The lists are filled anew by each call;
/// hit k is what found target k. Each call tells whether anything was found.
template <class T>
class SortedRaycaster : public SortedRaycasts {
 public:
  using Targets = std::vector<T*>;
  using Hits = std::vector<Hit2D>;
  using Origins = std::span<const Vec2>;

  static bool RaycastForwardSorted(Vec2 origin, LayerMask mask, Targets& targets, Hits& hits) {
    return RaycastAllTargets(origin, {}, mask, true, targets, hits);
  }
  /// What lies under several of the points is listed once for each.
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
    if (!sorted && direction == Vec2{} && NothingThere::IsSo()) return false;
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
