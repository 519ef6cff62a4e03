/*
 * Runs a coffee machine that Toggle switches on and off. Opening starts the jet, steam, shaking
 * and sound, and fills a cup that already stands in the slot; cups that come later are filled
 * through the item callbacks. The jet becomes a child object of the cup, while LateUpdate holds it
 * at the place that Initialize has stored.
 */
#include "game/core/items/food/CoffeeMachineSlot.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {
namespace {

constexpr Vec2 Shaken{1.05f, 0.98f};
constexpr float ShakeTime = 0.05f;

}  // namespace

void CoffeeMachineSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("particleWater", particleWater)("particleSteam", particleSteam)("fillColor", fillColor);
  d("shakeLoopTimes", shakeLoopTimes)("soundName", soundName)("Toggle", &CoffeeMachineSlot::Toggle);
}

void CoffeeMachineSlot::Initialize() {
  ActionAreaAttachSlot::Initialize();
  // Must be stored before the first shake, since both the shake and ResetParentScale rely on it.
  originalParentScale = Parent()->LocalScale();
  if (particleWater) waterParticlePosition = particleWater->Position();
}

void CoffeeMachineSlot::Open() {
  isOpen = true;
  if (particleWater) particleWater->Play();
  if (particleSteam) particleSteam->Play();
  // Keeps the machine's z scale, as that also affects the depth of the things in it.
  shakeTweener = tween::Scale(Parent(), {Shaken.x, Shaken.y, originalParentScale.z}, ShakeTime)
                     .SetEase(Ease::Linear).SetLoops(shakeLoopTimes, LoopKind::Yoyo)
                     .OnComplete([area = Ref(this)] { if (area) area->ResetParentScale(); });
  // A cup that is already in the slot gets no new callback when the machine starts, so it is
  // served here.
  if (auto* cup = FirstHeld(this)) {
    FillItem(cup);
    AttachParticleToItem(cup);
  }
  // Close needs this id to stop the sound.
  soundID = PlaceSounds::Play(soundName, Transform());
}

void CoffeeMachineSlot::Close() {
  isOpen = false;
  if (particleWater) particleWater->Stop();
  if (particleSteam) particleSteam->Stop();
  // Killing the tween can leave the machine stretched in mid-shake, so the scale is put back
  // afterwards.
  tween::Kill(Parent());
  ResetParentScale();
  PlaceSounds::Stop(soundID);
}

void CoffeeMachineSlot::ResetParentScale() { Parent()->SetLocalScale(originalParentScale); }

void CoffeeMachineSlot::FillItem(ItemDraggable* item) {
  // Fill refuses a cup that isn't empty, so the repeated calls while a cup hovers neither refill
  // it nor repeat the sound.
  if (auto* cup = ThingAs<ItemDrinkable>(item)) cup->Fill(fillColor, true);
}

void CoffeeMachineSlot::AttachParticleToItem(ItemDraggable* item) {
  if (item && particleWater) particleWater->Owner().SetParent(&item->Component::Owner());
}

void CoffeeMachineSlot::DettachParticleFromItem() {
  if (!particleWater) return;
  particleWater->Owner().SetParent(&Transform());
  particleWater->Owner().SetLocalScale({1, 1, 1});  // a touch has enlarged the cup, and the jet with it
}

void CoffeeMachineSlot::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemHovering(item);
  if (isOpen && item->CheckIfMeantFor(*this)) FillItem(item);
}

void CoffeeMachineSlot::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  if (isOpen && !item->IsBlot()) AttachParticleToItem(item);
}

void CoffeeMachineSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (isOpen) FillItem(item);
}

void CoffeeMachineSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  DettachParticleFromItem();
}

void CoffeeMachineSlot::LateUpdate() {
  // As a child of the cup, the jet would follow each of its movements. Setting the world position
  // again undoes this.
  if (isOpen && particleWater) particleWater->Owner().SetPosition(waterParticlePosition);
}

void CoffeeMachineSlot::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  shakeTweener.Kill();
  // If the jet is a child object of the cup, it must not go to other places with the cup.
  if (particleWater) Destroy(&particleWater->Owner());
}

}  // namespace QX::Vesk::Core
