#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace engine { class SceneObject; }

namespace QXCommon::SoundInternal {

/// Calculates the volume of sounds in the background, as a share of their own volume. Out of view they are softer.
class SoundBackground {
 public:
  /// Returns the volume of a looping sound: first full, soon soft, and later very soft. If `isAlone` is true, the place's music has
  /// stopped for the sound, which then has full volume for longer.
  static float LoopVolume(float secondsOn, Vec2 at, bool isAlone);
  static constexpr float AloneInFront = 16;  ///< seconds of full volume if `isAlone` is true
  static bool IsInFront(float secondsOn) { return secondsOn < AloneInFront; }
  static float UnaskedVolume(Vec2 at);
  /// True while a finger touches the thing, a part of it, or an object that it is part of.
  static bool IsInUse(const SceneObject& thing);
};

}  // namespace QXCommon::SoundInternal
