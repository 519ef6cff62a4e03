#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Vesk::Core {

/// How a character holds itself. Areas put those who enter into one.
enum class AnimalPose {
  Normal = 0,
  Sit = 1,
  Sleep = 2,
  Stand = 3,
  Swim = 4,
  LockedNormal = 5,
  LeftArmLocked = 6,
  RightArmLocked = 7,
  SwimmingRing = 8,
};
const EnumInfo& EnumOf(AnimalPose);

enum class AnimalSleepDirection {
  Right = -1,
  Left = 1,
  Stand = 2,  ///< dozing on its feet
};
const EnumInfo& EnumOf(AnimalSleepDirection);

}  // namespace QX::Vesk::Core
