#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QXCommon::SoundInternal {

/// How much is heard of what sounds by itself, as a share of its volume. Out of view it fades away.
class SoundBackground {
 public:
  static float OfLoop(float secondsOn, Vec2 at, bool isTune);  ///< in front at first, and a soft background after some seconds
  static float OfUnasked(Vec2 at);
};

}  // namespace QXCommon::SoundInternal
