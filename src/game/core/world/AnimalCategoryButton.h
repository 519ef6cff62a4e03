#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"
#include "game/core/world/AnimalCategoryFilter.h"

namespace engine {
class Collider2D;
class Picture;
class PictureRenderer;
}  // namespace engine

namespace QX::Vesk::Core {

/// A button that makes the open dock show only one category of friends. The button is larger while its category is shown.
class CategoryButtonVisual : public Component {
  DESCRIBED(CategoryButtonVisual, Component, "QX.Vesk.Core.CategoryButtonVisual")
 public:
  static constexpr float MOVE_TIME = 0.3f, TOGGLE_VISUAL_TIME = 0.2f;
  using TouchCallback = std::function<void(AnimalCategory)>;

  AnimalCategory Category() const { return category; }
  void Initialize(TouchCallback touchCallback);
  void HandleOnTouchAndRelease();
  void MoveIn(bool withTween);
  void MoveOut(bool withTween);
  void ToggleVisual(bool selected);
  void ToggleEnable(bool on);  ///< allows or forbids touches

 private:
  void MoveTo(SceneObject* reference, bool withTween, bool enable);

  AnimalCategory category = AnimalCategory::All;
  Ref<SceneObject> buttonVisual, showReference, hideReference;
  Ref<PictureRenderer> render;
  std::shared_ptr<Picture> selectedVisual, unselectedVisual;
  TouchCallback TouchDelegate;
  Ref<Collider2D> touchCollider;
  Tween moveTween;
};

/// All category buttons of the dock. The game never shows them, as VeskGameSettings::EnableAnimalCategoryButton is off.
class AnimalCategoryButton : public Component {
  DESCRIBED(AnimalCategoryButton, Component, "QX.Vesk.Core.AnimalCategoryButton")
 public:
  void Initialize(const CategoryButtonVisual::TouchCallback& touchCallback);
  void MoveIn(bool withTween);
  void MoveOut(bool withTween);
  void ChangeCategory(AnimalCategory category, bool withTween);

 private:
  std::vector<Ref<CategoryButtonVisual>> visuals;
};

}  // namespace QX::Vesk::Core
