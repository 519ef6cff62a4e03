/*
 * Fills the table of seasonal costumes with its single entry, Costume1 for Halloween.
 */
#include "game/core/scenes/VeskSeasonHelper.h"

#include "game/core/scenes/VeskSeason.h"
#include "game/core/world/AnimalCostumeType.h"

namespace QX::Vesk::Core {

VeskSeasonHelper::VeskSeasonHelper() : SeasonAnimalCostumes{{AnimalCostumeType::Costume1, VeskSeason::Halloween}} {}

}  // namespace QX::Vesk::Core
