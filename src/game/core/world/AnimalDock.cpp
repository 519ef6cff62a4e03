/*
 * Drives the dock through two flags, isOpen and isAnimating. ToggleAnimalDock flips isOpen at once
 * and sets isAnimating, then the camera and the friends move together. When the camera has
 * arrived, OnDockRiseAndFallOver clears isAnimating, so that the next toggle can work, and
 * switches the area to its new state. An open dock has a countdown to its own closing, which
 * Update restarts while a child plays there. The saved scroll position is put back only after the
 * scene is initialized.
 */
#include "game/core/world/AnimalDock.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalCategoryButton.h"
#include "game/core/world/AnimalDockArea.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/AnimalDockable.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DockData.h"

// Opening, closing and saving the dock. AnimalDockScrolling.cpp scrolls its row, AnimalDockCategories.cpp chooses who is in it.
namespace QX::Vesk::Core {

void AnimalDock::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("cameraController", cameraController)("targetCamera", targetCamera)("soundPlayer", soundPlayer);
  d("animalDockArea", animalDockArea)("animalDockButton", animalDockButton)("animalCategoryButton", animalCategoryButton);
}

bool AnimalDock::Holds(const Animal* animal) { return animal && dynamic_cast<AnimalDock*>(animal->Parent()); }

void AnimalDock::Initialize() {
  SaveableObjectStatic::Initialize();
  qxRaycastReceiver = Get<QXRaycastReceiver>();
  if (qxRaycastReceiver) qxRaycastReceiver->OnTouch.AddOnce(this, &AnimalDock::OnTouch);
  if (animalDockButton) {
    animalDockButton->Initialize();
    animalDockButton->OnButtonTouch.AddOnce(this, &AnimalDock::ToggleAnimalDock);
  }
  InitializeAnimalCategory();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &AnimalDock::OnSceneInitialized);
  ToggleObject(ObjectState::InActive, true);
}

void AnimalDock::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &AnimalDock::OnSceneInitialized);
  // Spaces the friends first, because the limits below depend on the width of the row.
  FitRow();
  const auto record = std::dynamic_pointer_cast<DockData>(OwnSaveData());
  // A saved position of zero counts as none. The row may move by half its overflow to either side:
  // if it is 8 units wider than the view, a saved x of 6 becomes 4. If everything fits, room is 0.
  if (record && record->Position != Vec3{} && animalDockArea) {
    auto& row = animalDockArea->Transform();
    const float room = std::max(Overflow() / 2, 0.0f);
    row.SetLocalPosition({Clamp(record->Position.x, -room, room), row.LocalPosition().y, 0});
  }
  if (animalDockButton) animalDockButton->ResetScaleTween();
  if (soundPlayer) soundPlayer->Initialize();
}

void AnimalDock::Update() {
  FitRow();
  if (animalDockArea) animalDockArea->Transform().SetHidden(IsShut());  // silences what friends in the closed dock hold
  // Restarts the countdown in each frame of play, so the full StaysOpen delay begins when the last
  // touch has ended.
  if (isOpen && !isAnimating && (IsPlayedIn() || cameraController->IsHoldingSomething())) ResetGoDownInvoke();
}

/// True if a touch began on the dock, on a friend in it or on a thing that he holds.
bool AnimalDock::IsPlayedIn() const {
  return std::ranges::any_of(QXInput::Touches(), [&](auto* touch) {
    return touch->raycastReceiver && touch->raycastReceiver->Owner().IsBelow(&Component::Owner());
  });
}

void AnimalDock::OnDestroy() {
  dockScrollBackTween.Kill();
  InvokeHelper::CancelInvoke(dockGoDownInvoke);
  ForgetTouch();
  if (qxRaycastReceiver) qxRaycastReceiver->OnTouch.Remove(this, &AnimalDock::OnTouch);
  if (animalDockButton) animalDockButton->OnButtonTouch.Remove(this, &AnimalDock::ToggleAnimalDock);
}

std::shared_ptr<SaveData> AnimalDock::GetSaveData() {
  if (!animalDockArea) return SaveableObjectStatic::GetSaveData();
  // Writes the friends' places to the friends themselves. The record gets the scroll position of
  // the row.
  animalDockArea->SaveAnimalDockPosition();
  auto record = std::make_shared<DockData>(*SaveableObjectStatic::GetSaveData());
  record->Position = animalDockArea->Transform().LocalPosition();
  return record;
}

std::shared_ptr<HierarchyData> AnimalDock::GetHierarchyData() { return std::make_shared<HierarchyData>(*this, "0"); }

void AnimalDock::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  // GetOrAdd lets a friend who is placed again keep his AnimalDockable instead of getting a second
  // one.
  item->Owner().GetOrAdd<AnimalDockable>()->Initialize(this);
}

// Opening and closing

void AnimalDock::ToggleAnimalDock() {
  if (isAnimating || !cameraController || !animalDockArea) return;
  isOpen = !isOpen;
  pullsInARow = 0;
  if (isOpen) {
    if (animalDockButton) animalDockButton->StopScale();
    ChangeCategoryTo(AnimalCategory::All, false);
    // Emptying newcomer keeps a later opening from centring him again. Holds leaves out a friend
    // who has left the dock since then.
    if (const auto guest = std::exchange(newcomer, {}); animalDockArea->Holds(guest)) BringToMiddle(*guest);
  } else {
    ForgetTouch();
    InvokeHelper::CancelInvoke(dockGoDownInvoke);
  }
  isAnimating = true;  // must come after ChangeCategoryTo, which sets it to false
  cameraController->CameraDownOrUp(isOpen, risingDuration, [self = Ref<AnimalDock>(this)] { if (self) self->OnDockRiseAndFallOver(); });
  animalDockArea->MoveAnimals(isOpen);
  if (soundPlayer) {
    soundPlayer->Play("AnimalDockButton");
    soundPlayer->Play("AnimalDock");
  }
  ToggleCategoryButton(isOpen, true);
}

void AnimalDock::AnimalDockGoDown() {
  // The test keeps a late call from opening a closed dock, since ToggleAnimalDock works both ways.
  if (isOpen) ToggleAnimalDock();
}

void AnimalDock::OnDockRiseAndFallOver() {
  isAnimating = false;
  animalDockArea->ToggleArea(isOpen ? ObjectState::Active : ObjectState::InActive, true);
  if (animalDockButton) animalDockButton->SwitchSvg(isOpen);
  if (isOpen) ResetGoDownInvoke();
  else if (animalDockButton) animalDockButton->ResetScaleTween();
}

bool AnimalDock::LetIn(ItemDraggable* guest) {
  // TakeThrough stands last because it moves the friend: if the button is missing, he stays where
  // he is. If several friends come in before the dock opens, the last one is remembered.
  if (!animalDockArea || !animalDockButton || !animalDockArea->TakeThrough(animalDockButton->Position(), guest)) return false;
  newcomer = guest;
  animalDockButton->Swallow();
  if (soundPlayer) soundPlayer->Play("AnimalDockButton");
  return true;
}

void AnimalDock::ResetGoDownInvoke() {
  // Cancels the earlier call, so that at most one closing is pending.
  InvokeHelper::CancelInvoke(dockGoDownInvoke);
  dockGoDownInvoke = InvokeHelper::Invoke(this, &AnimalDock::AnimalDockGoDown, StaysOpen);
}

}  // namespace QX::Vesk::Core
