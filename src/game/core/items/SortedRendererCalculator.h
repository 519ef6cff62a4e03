#pragma once
#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace QX::Vesk::Core {

/// A position in the drawing order: a sorting layer and an order within it.
struct SortedRendererCoordinates {
  int sortingLayerValue = 0;
  int sortingOrder = 0;
  bool operator==(const SortedRendererCoordinates&) const = default;
};

/// Computes the drawing order from the height in the view: objects that stand lower are drawn in front.
class SortedRendererCalculator {
 public:
  static constexpr float sortingLayerRangeDimension = 0.2f;  ///< share of a storey's height for one sorting layer

  static SortedRendererCoordinates GetSortingCoordinatesInLocation(Vec2 position);
  /// `verticalViewPosition` is 0 at the lower edge of the storey, 1 at its upper edge, and may be beyond.
  static int GetSortingLayerValue(float verticalViewPosition);
  static int GetSortingOrder(float verticalViewPosition);
  /// Returns the difference between the sorting orders at the box's lower and upper edge. Ignores their sorting layers.
  static int GetAreaSortingOrderRange(const Bounds& bounds);
};

}  // namespace QX::Vesk::Core
