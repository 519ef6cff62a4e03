#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Areas such as seats put a friend into a pose.
NAMED_ENUM(AnimalPose, Normal = 0, Sit = 1, Sleep = 2, Stand = 3, Swim = 4, LockedNormal = 5, LeftArmLocked = 6,
           RightArmLocked = 7, SwimmingRing = 8)

/// The side to which the head of a sleeping friend points. `Stand`: he dozes on his feet.
NAMED_ENUM(AnimalSleepDirection, Right = -1, Left = 1, Stand = 2)

}  // namespace QX::Vesk::Core
