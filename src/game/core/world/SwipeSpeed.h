#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// How fast a finger was as it left: the same at every frame rate, and nothing when it had come to rest before.
class SwipeSpeed {
 public:
  static constexpr float Looks = 0.1f;  ///< so many seconds back

  void Begin();
  void Move(Vec3 way);
  Vec3 AtEnd() const;  ///< a second

 private:
  struct Step { double time; float seconds; Vec3 way; };
  std::vector<Step> steps;  // those of the last moment
  double last = 0;
};

}  // namespace QX::Vesk::Core
