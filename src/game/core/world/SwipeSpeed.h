#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// Measures how fast a finger moved just before it was lifted, at any frame rate. The result is 0 if the finger had stopped.
class SwipeSpeed {
 public:
  static constexpr float Looks = 0.1f;  ///< only the movement in these last seconds counts

  void Begin();
  void Move(Vec3 way);
  Vec3 AtEnd() const;  ///< distance per second

 private:
  struct Step { double time; float seconds; Vec3 way; };
  std::vector<Step> steps;  // the moves within the last `Looks` seconds
  double last = 0;
};

}  // namespace QX::Vesk::Core
