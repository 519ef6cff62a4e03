/*
 * Slides the dock's category buttons in and out and reports touches on them. AnimalCategoryButton
 * passes its calls on to the buttons, and each CategoryButtonVisual moves between two reference
 * objects and hands its category to the callback. AnimalCategoryButton::Initialize has to run
 * first, as it removes unset entries, which the loops don't check for.
 */
#include "game/core/world/AnimalCategoryButton.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

void CategoryButtonVisual::Describe(Description& d) {
  Component::Describe(d);
  d("category", category)("buttonVisual", buttonVisual)("showReference", showReference)("hideReference", hideReference);
  d("render", render)("selectedVisual", selectedVisual)("unselectedVisual", unselectedVisual);
}

void CategoryButtonVisual::Initialize(TouchCallback touchCallback) {
  TouchDelegate = std::move(touchCallback);
  auto* receiver = buttonVisual ? buttonVisual->GetBelow<QXRaycastReceiver>(Inactive::Include) : nullptr;
  // Without a receiver, touchCollider stays null and ToggleEnable has no effect.
  if (!receiver) return;
  receiver->OnTouchAndRelease.AddOnce(this, &CategoryButtonVisual::HandleOnTouchAndRelease);
  touchCollider = receiver->Get<Collider2D>();
}

void CategoryButtonVisual::HandleOnTouchAndRelease() {
  if (TouchDelegate) TouchDelegate(category);
}

void CategoryButtonVisual::ToggleEnable(bool on) {
  if (touchCollider) touchCollider->SetEnabled(on);
}

void CategoryButtonVisual::MoveTo(SceneObject* reference, bool withTween, bool enable) {
  if (!buttonVisual || !reference) return;
  // Otherwise a MoveOut still under way could end after a new MoveIn has begun and forbid touches
  // again.
  moveTween.Kill();
  if (!withTween) {
    buttonVisual->SetLocalPosition(reference->LocalPosition());
    return ToggleEnable(enable);
  }
  moveTween = tween::MoveLocal(buttonVisual, reference->LocalPosition(), MOVE_TIME)
                  .OnComplete([self = Ref<CategoryButtonVisual>(this), enable] { if (self) self->ToggleEnable(enable); });
}

void CategoryButtonVisual::MoveIn(bool withTween) { MoveTo(showReference, withTween, true); }
void CategoryButtonVisual::MoveOut(bool withTween) {
  // Touches stop at once, before the button has slid away. MoveIn is the other way round: with a
  // tween, it allows them only on arrival.
  ToggleEnable(false);
  MoveTo(hideReference, withTween, false);
}

void CategoryButtonVisual::ToggleVisual(bool selected) {
  if (buttonVisual) tween::Scale(buttonVisual, selected ? 1.25f : 1, TOGGLE_VISUAL_TIME);
  if (render) render->picture = selected ? selectedVisual : unselectedVisual;
}

void AnimalCategoryButton::Describe(Description& d) {
  Component::Describe(d);
  d("visuals", visuals);
}

void AnimalCategoryButton::Initialize(const CategoryButtonVisual::TouchCallback& touchCallback) {
  std::erase_if(visuals, [](auto& visual) { return !visual; });
  for (auto& visual : visuals) visual->Initialize(touchCallback);
}
void AnimalCategoryButton::MoveIn(bool withTween) {
  for (auto& visual : visuals) visual->MoveIn(withTween);
}
void AnimalCategoryButton::MoveOut(bool withTween) {
  for (auto& visual : visuals) visual->MoveOut(withTween);
}
void AnimalCategoryButton::ChangeCategory(AnimalCategory category, bool /*withTween*/) {
  // Only an exact match counts as selected, so AnimalCategory::All highlights the button for All
  // and not the others.
  for (auto& visual : visuals) visual->ToggleVisual(visual->Category() == category);
}

}  // namespace QX::Vesk::Core
