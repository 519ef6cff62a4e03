#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// `Default` is the style's own colour. Saves hold the names.
NAMED_ENUM(AnimalHairColorType, Default, Red, Blue, Green, Yellow, Orange, Purple, Black, White, Grey, Blonde,
           RedBrown, DarkBrown, LightBrown, GreyBrown, SheepBeige, ElephantBlue, PigOchre, MonkeyBrown)

}  // namespace QX::Vesk::Core
