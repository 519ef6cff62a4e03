#pragma once
#include <limits>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/items/SortedRendererStaticValues.h"

namespace QX::Vesk::Core {

/// Beside each sorted renderer: its order within its object, and by how many whole levels it stands out
/// in front of that.
class SortedRendererData : public Component {
  DESCRIBED(SortedRendererData, Component, "QX.Vesk.Core.SortedRendererData")
 public:
  int baseSortingOrder = std::numeric_limits<int>::min();  ///< without the shift; the lowest until it is set
  bool isSortingShiftingEnabled = false;
  int sortingOrderLevelsToShift = 0;

  /// With the shift.
  int BaseSortingOrder() const { return baseSortingOrder + Shift(); }
  void SetBaseSortingOrder(int order) { baseSortingOrder = order - Shift(); }

 private:
  int Shift() const {
    return isSortingShiftingEnabled ? sortingOrderLevelsToShift * SortedRendererStaticValues::SortingOrderDistancePerLevel : 0;
  }
};

}  // namespace QX::Vesk::Core
