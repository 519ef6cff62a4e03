#include "game/core/world/AnimalDock.h"

#include <cmath>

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

// The drawer itself. AnimalDockCategories.cpp has its filter.
namespace QX::Vesk::Core {
namespace {

constexpr float ScrollBackTime = 0.5f;
constexpr float HalfAFriend = 1.3f;  // so far from the view's edge her face is seen whole

}  // namespace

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
  const auto record = std::dynamic_pointer_cast<DockData>(OwnSaveData());
  if (record && record->Position != Vec3{} && animalDockArea) {
    auto& row = animalDockArea->Transform();
    const float room = std::max(Overflow() / 2, 0.0f);
    row.SetLocalPosition({Clamp(record->Position.x, -room, room), row.LocalPosition().y, 0});
  }
  if (animalDockButton) animalDockButton->ResetScaleTween();
  if (soundPlayer) soundPlayer->Initialize();
}

void AnimalDock::Update() {
  if (isOpen && !isAnimating && (isTouched || cameraController->IsHoldingSomething())) ResetGoDownInvoke();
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
  animalDockArea->SaveAnimalDockPosition();
  auto record = std::make_shared<DockData>(*SaveableObjectStatic::GetSaveData());
  record->Position = animalDockArea->Transform().LocalPosition();
  return record;
}

std::shared_ptr<HierarchyData> AnimalDock::GetHierarchyData() { return std::make_shared<HierarchyData>(*this, "0"); }

void AnimalDock::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  item->Owner().GetOrAdd<AnimalDockable>()->Initialize(this);
}

// Opening and closing

void AnimalDock::ToggleAnimalDock() {
  if (isAnimating || !cameraController || !animalDockArea) return;
  isOpen = !isOpen;
  if (isOpen) {
    if (animalDockButton) animalDockButton->StopScale();
    ChangeCategoryTo(AnimalCategory::All, false);
  } else {
    ForgetTouch();
    InvokeHelper::CancelInvoke(dockGoDownInvoke);
  }
  isAnimating = true;  // only now: the change of the category ends at once, and with it its own animation
  cameraController->CameraDownOrUp(isOpen, risingDuration, [self = Ref<AnimalDock>(this)] { if (self) self->OnDockRiseAndFallOver(); });
  animalDockArea->MoveAnimals(isOpen);
  if (soundPlayer) {
    soundPlayer->Play("AnimalDockButton");
    soundPlayer->Play("AnimalDock");
  }
  ToggleCategoryButton(isOpen, true);
}

void AnimalDock::AnimalDockGoDown() {
  if (isOpen) ToggleAnimalDock();
}

void AnimalDock::OnDockRiseAndFallOver() {
  isAnimating = false;
  animalDockArea->ToggleArea(isOpen ? ObjectState::Active : ObjectState::InActive, true);
  if (animalDockButton) animalDockButton->SwitchSvg(isOpen);
  if (isOpen) ResetGoDownInvoke();
  else if (animalDockButton) animalDockButton->ResetScaleTween();
}

void AnimalDock::ResetGoDownInvoke() {
  InvokeHelper::CancelInvoke(dockGoDownInvoke);
  dockGoDownInvoke = InvokeHelper::Invoke(this, &AnimalDock::AnimalDockGoDown, StaysOpen);
}

// Scrolling

void AnimalDock::ForgetTouch() {
  touchFingerId = -1;
  isTouched = false;
  QXInput::Instance().OnTouching.Remove(this, &AnimalDock::OnTouching);
  QXInput::Instance().OnTouchUp.Remove(this, &AnimalDock::OnTouchUp);
}

void AnimalDock::OnTouch(QXRaycastHit hit) {
  if (isTouched || !animalDockArea || !targetCamera) return;
  isTouched = true;
  dockScrollBackTween.Kill();
  touchFingerId = hit.touch->fingerId;
  QXInput::Instance().OnTouching.AddOnce(this, &AnimalDock::OnTouching);
  QXInput::Instance().OnTouchUp.AddOnce(this, &AnimalDock::OnTouchUp);
  touchingPosition = hit.worldPosition;
}

float AnimalDock::Overflow() const {
  return animalDockArea->AreaWidth() - (targetCamera ? targetCamera->View().width : 0);
}

float AnimalDock::GetRatio(float curDistance, float maxDistance) {
  return curDistance <= 0 ? 1 : curDistance >= maxDistance ? 0 : 1 - curDistance / maxDistance;
}

void AnimalDock::OnTouching(QXTouch* touch) {
  if (!isTouched || touch->fingerId != touchFingerId) return;
  const Vec3 position = targetCamera->ScreenToWorld(Vec3(touch->touchPosition));
  auto& row = animalDockArea->Transform();
  const float excess = std::abs(row.LocalPosition().x) - std::max(Overflow() / 2, 0.0f);
  row.Move({(position.x - touchingPosition.x) * GetRatio(excess, maxScrollOffset), 0});
  touchingPosition = position;
  ResetGoDownInvoke();
}

void AnimalDock::OnTouchUp(QXTouch* touch) {
  if (!isTouched || touch->fingerId != touchFingerId) return;
  ForgetTouch();
  ComeToRest();
}

void AnimalDock::ComeToRest() {
  if (isTouched || !targetCamera) return;
  const float border = std::max(Overflow() / 2, 0.0f), middle = animalDockArea->MiddleX();
  const float x = animalDockArea->Transform().LocalPosition().x;
  float rest = border == 0 ? middle : Clamp(x, -border, std::max(border, middle));
  // Between two friends a narrow screen shows nobody: then the next one comes to its middle.
  const float nearest = rest + animalDockArea->SlotNear(-rest);
  if (std::abs(nearest) > targetCamera->View().width / 2 - HalfAFriend) rest -= nearest;
  if (x != rest) ScrollTo(rest, ScrollBackTime);
}

void AnimalDock::BringTo(float pointInRow, float worldX) {
  if (isTouched || !targetCamera) return;
  const float edge = targetCamera->View().width / 2 - HalfAFriend, ends = std::abs(Overflow()) / 2;
  const float x = Clamp(Owner().ToLocal(Vec3(worldX, 0)).x, -edge, edge);
  ScrollTo(Clamp(x - pointInRow, -ends, ends), ScrollBackTime);
}

void AnimalDock::ScrollTo(float x, float seconds) {
  dockScrollBackTween.Kill();
  dockScrollBackTween = tween::MoveLocalX(&animalDockArea->Transform(), x, seconds);
}

}  // namespace QX::Vesk::Core
