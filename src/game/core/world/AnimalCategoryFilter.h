#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "game/core/world/AnimalType.h"

namespace QX::Vesk::Core {

class Animal;
class ItemDraggable;

NAMED_ENUM(AnimalCategory, All, AnimalAdult, HumanAdult, Child, None = -1)

/// Sorts friends into grown-up animals, grown-up humans and children.
class AnimalCategoryFilter {
 public:
  using Items = std::vector<ItemDraggable*>;
  static const std::vector<AnimalType>& AnimalOrder();  ///< breaks ties when the dock sorts friends by how often they are played with
  static AnimalCategory GetAnimalCategory(const Animal& animal);
  static bool IsMonster(AnimalType type);  ///< monsters are friends who hide until a child finds them
  static Items GetFiltedAnimals(const Items& items, AnimalCategory category, Items& remainningAnimals);
  static Items GetFiltedAnimals(const Items& items, AnimalCategory category);
  static AnimalCategory GetNextCategory(AnimalCategory currentCategory);
};

}  // namespace QX::Vesk::Core
