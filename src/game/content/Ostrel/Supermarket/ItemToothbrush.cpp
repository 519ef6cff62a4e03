#include "game/content/Ostrel/Supermarket/ItemToothbrush.h"

#include <algorithm>

#include "common/sound/SoundInfo.h"
#include "engine/drawing/FlipBook.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ReachToMouth.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float TurnTime = 0.1f, SoundGoesOn = 0.1f;
constexpr float LongestTap = 0.2f;

}  // namespace

void ToothbrushSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isClicked", isClicked);
}

void ItemToothbrush::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgClicked", svgClicked)("simpleParticlePlayer", simpleParticlePlayer)("isClicked", isClicked)("isClickable", isClickable);
  d("frame", frame)("rotateEulerAngles", rotateEulerAngles);
}

void ItemToothbrush::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

// Unpacking

void ItemToothbrush::AnswerTap() { SetToClicked(); }

void ItemToothbrush::SetToClicked() {
  if (isClicked || !isClickable) return;
  isClicked = true;
  UpdateVisual();
  if (simpleParticlePlayer) simpleParticlePlayer->Play();
  auto* sounds = ItemSoundManager::Instance();
  if (sounds && !customSounds.empty() && customSounds[0])
    sounds->PlayCustomItemSound(customSounds[0]->Name(), &Owner(), true);
}

void ItemToothbrush::UpdateVisual() {
  if (IsWrapped() || CurrentState() == ObjectState::InActiveAndHiding) return;
  if (sortedRendererController)
    for (auto& part : sortedRendererController->Renderers())
      if (part) part->Owner().SetActive(!isClicked);
  if (svgClicked) svgClicked->Owner().SetActive(isClicked);
}

void ItemToothbrush::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  UpdateVisual();
}

// Brushing

void ItemToothbrush::ShowFrame(int index) {
  if (frame) frame->Show(index);
}

void ItemToothbrush::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (isClicked && !IsWrapped()) Raise();
}

void ItemToothbrush::Raise() {
  ShowFrame(1);
  TiltUnderFinger(rotateEulerAngles, TurnTime, TurnTime);
}

void ItemToothbrush::HandleOnDragEndSpecificActions() {
  StopBrushSound();
  ItemDraggable::HandleOnDragEndSpecificActions();
  if (isClicked && !IsWrapped()) ShowFrame(0);
}

void ItemToothbrush::TriggerHooverAreas() {
  if (IsWrapped()) return;
  for (SceneObject* point : raycastTransforms) HoverFrom(point, true);
  HoverFrom(raycastTransform, false);
}

void ItemToothbrush::HoverFrom(SceneObject* point, bool bristles) {
  if (!point) return;
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(point->Position().XY(), raycastMask, areas);
  for (auto* area : areas) {
    const bool isMouth = dynamic_cast<ActionAreaAnimalMouth*>(area);
    if (isMouth != bristles || IsOwnSlot(area) || !area->CanItemTriggerHooverArea(this)) continue;
    area->OnItemHovering(this);
    OnHoveringOverArea(area);
  }
}

void ItemToothbrush::OnHoveringOverArea(ActionArea* area) {
  ItemDraggable::OnHoveringOverArea(area);
  auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area);
  if (!mouth) return;
  if (!isClicked && IsMeantFor(*mouth)) {
    SetToClicked();
    if (isClicked) Raise();
  }
  if (!isClicked) return;
  mouth->ToggleToothBrushEffect(true);
  if (auto* picture = frame ? frame->Get<BristlesOnTeeth>() : nullptr) picture->Brush(*mouth);
  if (soundID == -1) soundID = ThingSounds::Play("ToothbrushBrush", Owner(), false);
  stopSound.Stop();
  stopSound = InvokeExtensions::Invoke(this, [this] { StopBrushSound(); }, SoundGoesOn);
}

void ItemToothbrush::StopBrushSound() {
  stopSound.Stop();
  ThingSounds::Stop(soundID);
  soundID = -1;
}

// State

void ItemToothbrush::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ToothbrushSaveData>("a toothbrush", *this, data);
  ItemDraggable::ApplySaveData(data);
  isClicked = record->isClicked;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemToothbrush::GetSaveData() {
  auto record = Extend<ToothbrushSaveData>(ItemDraggable::GetSaveData());
  record->isClicked = isClicked;
  return record;
}

void ItemToothbrush::Reset() {
  ItemDraggable::Reset();
  StopBrushSound();
}

// In a cup

void ToothbrushWatcher::Describe(Description& d) {
  Component::Describe(d);
  d("actionAreas", actionAreas);
}

void ToothbrushWatcher::Initialize() {
  for (auto& area : actionAreas) {
    if (!area) continue;
    area->OnItemAttached.AddOnce(this, &ToothbrushWatcher::OnItemAttached);
    area->OnItemDetached.AddOnce(this, &ToothbrushWatcher::OnItemDetached);
    for (auto* object : area->PossessedObjects())
      if (auto* brush = dynamic_cast<ItemToothbrush*>(object)) brush->SetClickable(false);
  }
}

void ToothbrushWatcher::OnItemAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* brush = dynamic_cast<ItemToothbrush*>(item)) brush->SetClickable(false);
}

void ToothbrushWatcher::OnItemDetached(ActionAreaAttach*, ItemDraggable* item) {
  auto* brush = dynamic_cast<ItemToothbrush*>(item);
  if (!brush) return;
  // A tap lifts it for a moment, too: only what is out for longer has been taken.
  InvokeExtensions::Invoke(this, [this, brush = Ref(brush)] {
    if (brush && std::ranges::find(actionAreas, brush->HoldingArea(), &Ref<ActionAreaAttach>::Get) == actionAreas.end()) brush->SetClickable(true);
  }, LongestTap);
}

}  // namespace QX::Vesk::Ostrel
