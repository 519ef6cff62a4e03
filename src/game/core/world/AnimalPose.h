#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// How a character holds itself. Areas put those who enter into one.
NAMED_ENUM(AnimalPose, Normal = 0, Sit = 1, Sleep = 2, Stand = 3, Swim = 4, LockedNormal = 5, LeftArmLocked = 6,
           RightArmLocked = 7, SwimmingRing = 8)

/// The side on which it sleeps; `Stand`: dozing on its feet.
NAMED_ENUM(AnimalSleepDirection, Right = -1, Left = 1, Stand = 2)

}  // namespace QX::Vesk::Core
