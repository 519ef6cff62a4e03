/*
 * Pairs the names of both enums with their numbers in tables that are built on first use; the
 * numbers must stay equal to those in the enum declarations.
 */
#include "game/core/world/AnimalPose.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(AnimalPose) {
  static const EnumInfo info("AnimalPose", {{"Normal", 0}, {"Sit", 1}, {"Sleep", 2}, {"Stand", 3}, {"Swim", 4},
                                            {"LockedNormal", 5}, {"LeftArmLocked", 6}, {"RightArmLocked", 7},
                                            {"SwimmingRing", 8}});
  return info;
}

const EnumInfo& EnumOf(AnimalSleepDirection) {
  static const EnumInfo info("AnimalSleepDirection", {{"Right", -1}, {"Left", 1}, {"Stand", 2}});
  return info;
}

}  // namespace QX::Vesk::Core
