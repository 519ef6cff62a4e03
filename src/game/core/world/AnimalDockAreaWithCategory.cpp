/*
 * Divides the friends of the dock into those who are shown and those who are left out, and moves
 * both groups. ChangeCategory fills the two lists and sorts the row; MoveAnimals then slides the
 * chosen friends into their slots and the others down. So ChangeCategory has to come first. When
 * the chosen friends have arrived, OnMoveUpAnimalFinish runs the callback.
 */
#include "game/core/world/AnimalDockAreaWithCategory.h"

#include <algorithm>

#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

constexpr float LeftOutY = -10, ChildY = 0.3f;

}  // namespace

void AnimalDockAreaWithCategory::ChangeCategory(AnimalCategory category) {
  std::vector<ItemDraggable*> animals, others;
  // Starts from all that the area possesses, because animalList may hold just the category chosen
  // before.
  for (auto* object : PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object); item && item->AsAnimal() && !item->AsAnimal()->IsHidden)
      animals.push_back(item);
  animals = AnimalCategoryFilter::GetFiltedAnimals(animals, category, others);
  std::ranges::stable_sort(animals, [](auto* a, auto* b) { return SortByAnimalUsage(a->AsAnimal(), b->AsAnimal()) < 0; });
  // Friends sorted as A, B, C, D, E become E, C, A, B, D, so the most used one is in the middle.
  SortListInNormal(animals);
  animalList.assign(animals.begin(), animals.end());
  animalsNotInCategory.assign(others.begin(), others.end());
}

int AnimalDockAreaWithCategory::GetAnimalOrderIndex(const Animal* animal) {
  const auto& order = AnimalCategoryFilter::AnimalOrder();
  const auto at = animal->AnimalVisual() ? std::ranges::find(order, animal->AnimalVisual()->GetAnimalType()) : order.end();
  return at == order.end() ? -1 : static_cast<int>(at - order.begin());
}

int AnimalDockAreaWithCategory::SortByAnimalOrder(const Animal* a, const Animal* b) {
  const int way = GetAnimalOrderIndex(a) - GetAnimalOrderIndex(b);
  return way < 0 ? -1 : way > 0;
}

int AnimalDockAreaWithCategory::SortByAnimalUsage(const Animal* a, const Animal* b) {
  const auto uses = [](const Animal* animal) { return std::clamp(animal->CurrentUsage(), 0, MAX_INT_LIMIT); };
  // Usage outweighs the order while the order indexes differ by less than 100: 3 uses at index 40
  // against 2 uses at index 5 give -100 + 35 = -65, so the first friend leads.
  const int way = (uses(b) - uses(a)) * 100 + (GetAnimalOrderIndex(a) - GetAnimalOrderIndex(b));
  return way < 0 ? -1 : way > 0;
}

void AnimalDockAreaWithCategory::MoveAnimals(std::function<void()> callback, bool withTween) {
  MoveAnimalDelegate = std::move(callback);
  // Comes first because it completes running tweens, and would cut short the moves that start
  // below.
  ResetAnimalPosition(nullptr, withTween, TRANSITION_TIME);
  MoveAnimalsNotInCatetoryDown(withTween);
  MoveAnimalsInCatetoryUp(withTween);
}

void AnimalDockAreaWithCategory::MoveAnimalsNotInCatetoryDown(bool withTween) {
  Tween last;
  for (auto& item : animalsNotInCategory) {
    if (!item) continue;
    tween::Complete(&item->Owner());
    if (withTween) last = tween::MoveLocalY(&item->Owner(), LeftOutY, TRANSITION_TIME);
  }
  // These moves all take the same time, so the last one stands for the group. With nothing to
  // animate, the end is handled at once.
  if (!last.IsActive()) return OnMoveDownAnimalFinish();
  last.OnComplete([self = Ref<AnimalDockAreaWithCategory>(this)] { if (self) self->OnMoveDownAnimalFinish(); });
}

void AnimalDockAreaWithCategory::OnMoveDownAnimalFinish() {
  for (auto& item : animalsNotInCategory) if (item) item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void AnimalDockAreaWithCategory::MoveAnimalsInCatetoryUp(bool withTween) {
  Tween last;
  for (auto* item : AnimalList()) {
    item->ToggleObject(ObjectState::Active, true);
    if (withTween)
      last = tween::MoveLocalY(&item->Owner(), item->IsChildAnimal() ? ChildY : animalHideOffsetY, TRANSITION_TIME);
  }
  if (!last.IsActive()) return OnMoveUpAnimalFinish();
  last.OnComplete([self = Ref<AnimalDockAreaWithCategory>(this)] { if (self) self->OnMoveUpAnimalFinish(); });
}

void AnimalDockAreaWithCategory::OnMoveUpAnimalFinish() {
  // Empties the member before the call, so that the callback can start another move without losing
  // the new callback.
  if (const auto callback = std::exchange(MoveAnimalDelegate, {})) callback();
}

}  // namespace QX::Vesk::Core
