#pragma once
#include <limits>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/items/SortedRendererStaticValues.h"

namespace QX::Vesk::Core {

/// A component on the object of each sorted renderer. Contains the renderer's order within its thing or furniture, and by how many
/// levels it is shifted to the front.
class SortedRendererData : public Component {
  DESCRIBED(SortedRendererData, Component, "QX.Vesk.Core.SortedRendererData")
 public:
  int baseSortingOrder = std::numeric_limits<int>::min();  ///< without the shift; the lowest int if not set yet
  bool isSortingShiftingEnabled = false;
  int sortingOrderLevelsToShift = 0;

  /// Unlike `baseSortingOrder`, includes the shift to the front.
  int BaseSortingOrder() const { return baseSortingOrder + Shift(); }
  void SetBaseSortingOrder(int order) { baseSortingOrder = order - Shift(); }

 private:
  int Shift() const {
    return isSortingShiftingEnabled ? sortingOrderLevelsToShift * SortedRendererStaticValues::SortingOrderDistancePerLevel : 0;
  }
};

}  // namespace QX::Vesk::Core
