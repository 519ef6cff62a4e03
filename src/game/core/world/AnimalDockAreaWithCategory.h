#pragma once
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalDockArea.h"

namespace QX::Vesk::Core {

/// A row that can show one category of friends. When the dock opens, it puts those whom the child uses most in the middle.
class AnimalDockAreaWithCategory : public AnimalDockArea {
  NAMED(AnimalDockAreaWithCategory, AnimalDockArea, "QX.Vesk.Core.AnimalDockAreaWithCategory")
 public:
  static constexpr float TRANSITION_TIME = 0.3f;
  /// Highest CurrentUsage() that counts when friends are sorted. SortByAnimalUsage() multiplies it by 100, so more could overflow.
  static constexpr int MAX_INT_LIMIT = 21474835;

  void ChangeCategory(AnimalCategory category);
  using AnimalDockArea::MoveAnimals;
  /// Shows the friends of the new category and hides all others. Calls `callback` once, at the end.
  void MoveAnimals(std::function<void()> callback, bool withTween);
  void MoveAnimalsNotInCatetoryDown(bool withTween);
  void OnMoveDownAnimalFinish();
  void MoveAnimalsInCatetoryUp(bool withTween);
  void OnMoveUpAnimalFinish();

  static int SortByAnimalUsage(const Animal* a, const Animal* b);
  static int SortByAnimalOrder(const Animal* a, const Animal* b);
  static int GetAnimalOrderIndex(const Animal* animal);  ///< the position in AnimalCategoryFilter::AnimalOrder, or -1
  /// Puts the first element in the middle, and the others alternately to its right and left.
  template <class T> static void SortListInNormal(std::vector<T>& list) {
    std::vector<T> arranged;
    for (size_t i = 0; i < list.size(); ++i) arranged.insert(i % 2 ? arranged.end() : arranged.begin(), list[i]);
    list = std::move(arranged);
  }

 private:
  std::function<void()> MoveAnimalDelegate;
  std::vector<Ref<ItemDraggable>> animalsNotInCategory;
};

}  // namespace QX::Vesk::Core
