#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// `Default` is the usual colour of the friend or of the hairstyle. Saves contain these names.
NAMED_ENUM(AnimalHairColorType, Default, Red, Blue, Green, Yellow, Orange, Purple, Black, White, Grey, Blonde,
           RedBrown, DarkBrown, LightBrown, GreyBrown, SheepBeige, ElephantBlue, PigOchre, MonkeyBrown)

}  // namespace QX::Vesk::Core
