#pragma once
#include <string_view>

#include "common/Prelude.h"

namespace engine { class ClipPlayer; }

namespace QXCommon {

/// Shorthands for a ClipPlayer. They affect all of its clips, unless one is named.
class AnimationHelper {
 public:
  static void SetPlaySpeed(ClipPlayer& animation, float speed);
  /// Sets the speed of the named clip. If `notAnimationName` is true, sets the speed of all other clips instead.
  static void SetPlaySpeed(ClipPlayer& animation, float speed, std::string_view animationName, bool notAnimationName = false);
  // These show the clips at one moment, and stop. `time` is in seconds, `percentage` goes from 0 to 1.
  static void SetToTime(ClipPlayer& animation, float time);
  static void SetToPercentage(ClipPlayer& animation, float percentage);
  static void SetToEnd(ClipPlayer& animation) { SetToPercentage(animation, 1); }
  // These go to a moment, and play on from there.
  static void SetToPercentageAndPlay(ClipPlayer& animation, float percentage, float speed = 1);
  static void SetToTimeAndPlay(ClipPlayer& animation, float time);
};

}  // namespace QXCommon
