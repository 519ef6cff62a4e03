#include "game/content/Quorra/Floor3/QuorraFloor3CoffeMachineArea.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr const char* StartSound = "Item_CoffeeMachine";
constexpr Vec2 Shaken{1.05f, 0.98f};
constexpr float ShakeTime = 0.05f;

}  // namespace

void QuorraFloor3CoffeMachineArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("particleWater", particleWater)("particleSteam", particleSteam)("fillColor", fillColor);
  d("shakeLoopTimes", shakeLoopTimes)("soundName", soundName)("Toggle", &QuorraFloor3CoffeMachineArea::Toggle);
}

void QuorraFloor3CoffeMachineArea::Initialize() {
  ActionAreaAttachSlot::Initialize();
  originalParentScale = Parent()->LocalScale();
  if (particleWater) waterParticlePosition = particleWater->Position();
}

void QuorraFloor3CoffeMachineArea::Open() {
  isOpen = true;
  PlaceSounds::Play(StartSound, Transform());
  if (particleWater) particleWater->Play();
  if (particleSteam) particleSteam->Play();
  // The depth keeps its scale: things stand in there.
  shakeTweener = tween::Scale(Parent(), {Shaken.x, Shaken.y, originalParentScale.z}, ShakeTime)
                     .SetEase(Ease::Linear).SetLoops(shakeLoopTimes, LoopKind::Yoyo)
                     .OnComplete([area = Ref(this)] { if (area) area->ResetParentScale(); });
  if (auto* cup = Quorra::FirstHeld(this)) {
    FillItem(cup);
    AttachParticleToItem(cup);
  }
  soundID = PlaceSounds::Play(soundName, Transform());
}

void QuorraFloor3CoffeMachineArea::Close() {
  isOpen = false;
  if (auto* player = PlaceSounds::Player()) player->Stop(StartSound);
  if (particleWater) particleWater->Stop();
  if (particleSteam) particleSteam->Stop();
  tween::Kill(Parent());
  ResetParentScale();
  PlaceSounds::Stop(soundID);
}

void QuorraFloor3CoffeMachineArea::ResetParentScale() { Parent()->SetLocalScale(originalParentScale); }

void QuorraFloor3CoffeMachineArea::FillItem(ItemDraggable* item) {
  if (auto* cup = dynamic_cast<ItemDrinkable*>(item)) cup->Fill(fillColor, true);
}

void QuorraFloor3CoffeMachineArea::AttachParticleToItem(ItemDraggable* item) {
  if (item && particleWater) particleWater->Owner().SetParent(&item->Component::Owner());
}

void QuorraFloor3CoffeMachineArea::DettachParticleFromItem() {
  if (particleWater) particleWater->Owner().SetParent(&Transform());
}

void QuorraFloor3CoffeMachineArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemHovering(item);
  if (isOpen) FillItem(item);
}

void QuorraFloor3CoffeMachineArea::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  if (isOpen && !item->IsBlot()) AttachParticleToItem(item);
}

void QuorraFloor3CoffeMachineArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (isOpen) FillItem(item);
}

void QuorraFloor3CoffeMachineArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  DettachParticleFromItem();
}

void QuorraFloor3CoffeMachineArea::LateUpdate() {
  if (isOpen && particleWater) particleWater->Owner().SetPosition(waterParticlePosition);
}

void QuorraFloor3CoffeMachineArea::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  shakeTweener.Kill();
}

}  // namespace QX::Vesk::Ostrel
