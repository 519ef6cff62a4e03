#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// Moves the view along with a friend or thing that slides or rides, until a finger touches the screen.
class RideView {
 public:
  RideView();  ///< create the object when the ride begins
  void Show(Vec2 spot) const;
  /// Called when the ride reaches this point of its way. Shows the next point.
  void ShowAhead(const std::vector<Vec3>& way, int point) const;
  static void NoteTouch();  ///< called by the place's camera when a finger touches the screen

 private:
  // How many touches there were before the ride. The view follows the ride until the next one. 0: never, as a finger held something.
  int touches;
};

}  // namespace QX::Vesk::Core
