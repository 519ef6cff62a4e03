/*
 * Sorts friends into children, adult humans and adult animals, picks those of one category from a
 * list, and holds a fixed order of types. The category is worked out from the friend's visual on
 * each call and isn't stored, so it follows a change of his look.
 */
#include "game/core/world/AnimalCategoryFilter.h"

#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {

const std::vector<AnimalType>& AnimalCategoryFilter::AnimalOrder() {
  using enum AnimalType;
  static const std::vector order{
      Brollo,       HumanChild03, Human06,   Human05,      ChildCat,  Cat,       Hippo,     ChildRaccoon, Human07,
      Human04,      HumanChild02, Monkey,    Cow,          HumanChild04, Human08, Human03,  ChildCow,     Elephant,
      Raccoon,      ChildHippo,   Human09,   Human02,      HumanChild01, Pig,    Sheep,     HumanChild05, Human10,
      Human01,      ChildPig,     Bear,      Monster01,    Monster06, Monster02, Monster07, Monster03,    Monster08,
      Monster04,    Monster05,    Monster09, Monster10,    Monster11, Monster12,
      Fox,          HumanChild06, Panda,     ChildMouse,   Frog,      Penguin,   ChildDuck, Lion,         HumanChild07,
      Owl,          ChildHedgehog, Giraffe,  Unicorn,      Monster14, Monster15, Monster16};
  return order;
}

AnimalCategory AnimalCategoryFilter::GetAnimalCategory(const Animal& animal) {
  // Tested first, so a human child is Child and not HumanAdult. A friend without a visual ends up
  // as AnimalAdult.
  if (animal.IsChildAnimal()) return AnimalCategory::Child;
  return animal.AnimalVisual() && !animal.AnimalVisual()->IsAnimal() ? AnimalCategory::HumanAdult : AnimalCategory::AnimalAdult;
}

// Goes by the name of the enum member, so a new monster's name has to begin with this word.
bool AnimalCategoryFilter::IsMonster(AnimalType type) { return NameOf(type).starts_with("Monster"); }

AnimalCategoryFilter::Items AnimalCategoryFilter::GetFiltedAnimals(const Items& items, AnimalCategory category,
                                                                   Items& remainningAnimals) {
  // Cleared before items is read, so the two must not be the same list.
  remainningAnimals.clear();
  if (category == AnimalCategory::None) return {};
  // Returns the list as it is, even with items that aren't friends. For a single category, such
  // items go into neither list.
  if (category == AnimalCategory::All) return items;
  Items found;
  for (auto* item : items)
    if (const Animal* animal = item->AsAnimal())
      (GetAnimalCategory(*animal) == category ? found : remainningAnimals).push_back(item);
  return found;
}

AnimalCategoryFilter::Items AnimalCategoryFilter::GetFiltedAnimals(const Items& items, AnimalCategory category) {
  Items remaining;
  return GetFiltedAnimals(items, category, remaining);
}

AnimalCategory AnimalCategoryFilter::GetNextCategory(AnimalCategory currentCategory) {
  switch (currentCategory) {
    case AnimalCategory::All: return AnimalCategory::Child;
    case AnimalCategory::Child: return AnimalCategory::AnimalAdult;
    case AnimalCategory::AnimalAdult: return AnimalCategory::HumanAdult;
    // Closes the circle after HumanAdult, and also leads from None to All.
    default: return AnimalCategory::All;
  }
}

}  // namespace QX::Vesk::Core
