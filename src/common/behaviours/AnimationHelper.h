#pragma once
#include <string_view>

#include "common/Prelude.h"

namespace engine { class ClipPlayer; }

namespace QXCommon {

/// What one often wants of a clip player in one call. Times and speeds go to all its clips.
class AnimationHelper {
 public:
  static void SetPlaySpeed(ClipPlayer& animation, float speed);
  /// That clip alone, or all but that one.
  static void SetPlaySpeed(ClipPlayer& animation, float speed, std::string_view animationName, bool notAnimationName = false);
  // Show that moment and stop. Percentages go from 0 to 1.
  static void SetToTime(ClipPlayer& animation, float time);
  static void SetToPercentage(ClipPlayer& animation, float percentage);
  static void SetToEnd(ClipPlayer& animation) { SetToPercentage(animation, 1); }
  // Go on playing from there.
  static void SetToPercentageAndPlay(ClipPlayer& animation, float percentage, float speed = 1);
  static void SetToTimeAndPlay(ClipPlayer& animation, float time);
};

}  // namespace QXCommon
