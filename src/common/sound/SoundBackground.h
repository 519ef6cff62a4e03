#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace engine { class SceneObject; }

namespace QXCommon::SoundInternal {

/// How much is heard of what runs on, or sounds by itself, as a share of its volume. Out of view it fades away.
class SoundBackground {
 public:
  /// In front at first, a soft background after some seconds, and hardly heard once it seems forgotten. A tune that is
  /// alone stays for longer.
  static float OfLoop(float secondsOn, Vec2 at, bool isAlone);
  static constexpr float AloneInFront = 16;  ///< seconds, for such a tune
  static bool IsInFront(float secondsOn) { return secondsOn < AloneInFront; }
  static float OfUnasked(Vec2 at);
  /// A finger is on the thing, on a part of it, or carries or pulls it: then it isn't in the background.
  static bool IsInUse(const SceneObject& thing);
};

}  // namespace QXCommon::SoundInternal
