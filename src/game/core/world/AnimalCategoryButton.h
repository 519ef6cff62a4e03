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

/// One button beside the open dock: it slides into view, and is larger while its category is shown.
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
  void ToggleEnable(bool on);  ///< whether it can be touched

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

/// All of them. They stay out of sight while VeskGameSettings::EnableAnimalCategoryButton is off, as it is in the game.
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
