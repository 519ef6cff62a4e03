#pragma once
#include <vector>

#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// The view goes along with who slides or rides, until a finger comes down anywhere: from then on it is the child's.
class RideView {
 public:
  RideView();  ///< the ride begins now
  void Show(Vec2 spot) const;
  /// As the ride reaches this point of its way: a little ahead, for a view may be narrow.
  void ShowAhead(const std::vector<Vec3>& way, int point) const;
  static void NoteTouch();  ///< for the place's camera, which hears of all fingers

 private:
  int touches;  // so many there had been; none if the child was busy with something else
};

}  // namespace QX::Vesk::Core
