// The part of AnimalDock that shows only one category of friends.
#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalCategoryButton.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockAreaWithCategory.h"

namespace QX::Vesk::Core {
namespace {

constexpr float ScrollHomeTime = 0.2f;

}  // namespace

bool AnimalDock::EnableCategoryButton() const { return VeskGameSettings::EnableAnimalCategoryButton && animalCategoryButton; }

void AnimalDock::InitializeAnimalCategory() {
  // Must be set before the button is initialized, as the button is made to show this category at
  // once.
  currentCategory = AnimalCategory::All;
  InitializeCategoryButton();
}

void AnimalDock::InitializeCategoryButton() {
  if (!animalCategoryButton) return;
  // The callback can be called after the dock is gone, so it holds a Ref and checks it.
  animalCategoryButton->Initialize([self = Ref<AnimalDock>(this)](AnimalCategory category) {
    if (self) self->OnAnimalCategoryButtonTouch(category);
  });
  animalCategoryButton->ChangeCategory(currentCategory, false);
  animalCategoryButton->MoveOut(false);
}

void AnimalDock::OnAnimalCategoryButtonTouch(AnimalCategory category) {
  // A tap that chooses the current category again does nothing: no sound, no scrolling.
  if (category != currentCategory) ChangeCategoryTo(category, true);
}

void AnimalDock::ChangeCategoryTo(AnimalCategory category, bool withTween) {
  // Without a category button, the category stays as it is.
  if (!animalCategoryButton) return;
  // Without `withTween`, ToggleAnimalDock is the caller and plays this sound itself.
  if (soundPlayer && withTween) soundPlayer->Play("AnimalDockButton");
  ResetGoDownInvoke();
  currentCategory = category;
  animalCategoryButton->ChangeCategory(category, false);
  ChangeAreaCategory(category, withTween);
  // The row is scrolled last, so that its middle is asked for after the area has changed its
  // category.
  ResetDockScroolPosition(withTween);
}

void AnimalDock::ChangeAreaCategory(AnimalCategory category, bool withTween) {
  auto* area = dynamic_cast<AnimalDockAreaWithCategory*>(animalDockArea.Get());
  if (!area) return;  // other areas always show all friends
  // Set before MoveAnimals(), so that the callback finds it set even if it is called at once.
  // Until then, the friends stay inactive, too.
  isAnimating = true;
  area->ChangeCategory(category);
  ToggleAnimalActive(false);
  area->MoveAnimals([self = Ref<AnimalDock>(this)] {
    if (!self) return;
    self->isAnimating = false;
    self->ToggleAnimalActive(true);
  }, withTween);
}

void AnimalDock::ToggleCategoryButton(bool show, bool withTween) {
  if (!EnableCategoryButton()) return;
  if (show) animalCategoryButton->MoveIn(withTween);
  else animalCategoryButton->MoveOut(withTween);
}

void AnimalDock::ToggleAnimalActive(bool active) {
  // Hidden friends, and things that aren't friends, keep their state.
  for (auto* item : animalDockArea->AnimalList())
    if (const Animal* animal = item->AsAnimal(); animal && !animal->IsHidden)
      item->ToggleObject(active ? ObjectState::Active : ObjectState::InActive, true);
}

void AnimalDock::ResetDockScroolPosition(bool withTween) {
  const float middle = animalDockArea->CenteredRowX();
  // ScrollTo() kills the running tween itself. Without a tween, that is done below, or an earlier
  // scroll would go on and overwrite the new place.
  if (withTween) return ScrollTo(middle, ScrollHomeTime);
  dockScrollBackTween.Kill();
  auto& row = animalDockArea->Transform();
  row.SetLocalPosition({middle, row.LocalPosition().y, row.LocalPosition().z});
}

}  // namespace QX::Vesk::Core
