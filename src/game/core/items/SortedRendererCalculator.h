#pragma once
#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace QX::Vesk::Core {

/// Where something lies in depth.
struct SortedRendererCoordinates {
  int sortingLayerValue = 0;
  int sortingOrder = 0;
  bool operator==(const SortedRendererCoordinates&) const = default;
};

/// Turns a height on the screen into a depth: what stands lower is drawn in front.
class SortedRendererCalculator {
 public:
  static constexpr float sortingLayerRangeDimension = 0.2f;  ///< how much of the view one range takes

  static SortedRendererCoordinates GetSortingCoordinatesInLocation(Vec2 position);
  /// For a height in the view of the place's floor: 0 at its bottom, 1 at its top, anything beyond.
  static int GetSortingLayerValue(float verticalViewPosition);
  static int GetSortingOrder(float verticalViewPosition);
  /// How many orders the box spans, both ends taken within one range.
  static int GetAreaSortingOrderRange(const Bounds& bounds);
};

}  // namespace QX::Vesk::Core
