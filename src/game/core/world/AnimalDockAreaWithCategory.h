#pragma once
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalDockArea.h"

namespace QX::Vesk::Core {

/// A dock that can show one category at a time, those played with most in the middle.
class AnimalDockAreaWithCategory : public AnimalDockArea {
  NAMED(AnimalDockAreaWithCategory, AnimalDockArea, "QX.Vesk.Core.AnimalDockAreaWithCategory")
 public:
  static constexpr float TRANSITION_TIME = 0.3f;
  static constexpr int MAX_INT_LIMIT = 21474835;  ///< of the uses that count

  void ChangeCategory(AnimalCategory category);
  using AnimalDockArea::MoveAnimals;
  /// Everyone to the place that the new category gives them. The callback comes once, at the end.
  void MoveAnimals(std::function<void()> callback, bool withTween);
  void MoveAnimalsNotInCatetoryDown(bool withTween);
  void OnMoveDownAnimalFinish();
  void MoveAnimalsInCatetoryUp(bool withTween);
  void OnMoveUpAnimalFinish();

  static int SortByAnimalUsage(const Animal* a, const Animal* b);
  static int SortByAnimalOrder(const Animal* a, const Animal* b);
  static int GetAnimalOrderIndex(const Animal* animal);  ///< -1 for a type that has no place
  /// The first goes to the middle, the others in turn to its right and left.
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
