#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The outfits of friends. Saves contain these names.
NAMED_ENUM(AnimalCostumeType, None, Costume1, Costume2, Costume3, Costume4, Costume5, Costume6, Costume7, Costume8,
           Costume9, Costume10, Costume11, Costume12, Costume13, Costume14, Costume15, Costume16, Costume17,
           Costume18, Costume19, Costume20, Costume21, Costume22, Costume23, Costume24, Costume25, Costume26,
           Costume27, Costume28, Costume29, Costume30, Costume31, Costume32, Costume33, Costume34, Costume35,
           Costume36, Costume37, Costume38, Costume39, Costume40, Costume41, Costume42, Costume43, Costume44,
           Costume45, Costume46, Costume47, Costume48, Costume49, Costume50, Costume51, Costume52, Costume53,
           Costume54, Costume55, Costume56, Costume57, Costume58, Costume59, Costume60, Costume61, Costume62,
           Costume63, Costume64, Costume65, Costume66, Costume67, Costume68, Costume69, Costume70, Costume71,
           Costume72, Costume73, Costume74, Costume75, Costume76, Costume77, Costume78, Costume79, Costume80,
           Costume81, Costume82, Costume83, Costume84, Costume85, Costume86, Costume87, Costume88, Costume89,
           Costume90, Costume91, Costume92, Costume93, Costume94, Costume95, Costume96, Costume97)

}  // namespace QX::Vesk::Core
