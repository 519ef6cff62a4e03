#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// `Default` is the friend's own hairstyle. Saves contain these names.
NAMED_ENUM(AnimalHairType, Default, Bald, HairStyle1, HairStyle2, HairStyle3, HairStyle4, HairStyle5, HairStyle6,
           HairStyle7, HairStyle8, HairStyle9, HairStyle10, HairStyle11, HairStyle12, HairStyle13, HairStyle14,
           HairStyle15, HairStyle16, HairStyle17, HairStyle18, HairStyle19)

}  // namespace QX::Vesk::Core
