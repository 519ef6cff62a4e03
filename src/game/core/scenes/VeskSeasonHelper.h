#pragma once
#include <map>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class AnimalCostumeType;
enum class VeskSeason;

/// Which costumes belong to a season.
class VeskSeasonHelper {
 public:
  VeskSeasonHelper();
  std::map<AnimalCostumeType, VeskSeason> SeasonAnimalCostumes;
};

}  // namespace QX::Vesk::Core
