/*
 * Grows cotton candy on sticks. A head is taken from `cottonPool`, put into the stick's slot at
 * size 0 and then enlarged a little on each further call of SpinOnto. Those calls come from hover
 * events for sticks held over the machine and from Update for sticks in the bowl. The button or an
 * empty stick over the start area flips `on`, which Update checks first.
 */
#include "game/content/Quorra/Cinema/CinemaCottonCandy.h"

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int FirstStick = 20604, SecondStick = 20605;

SceneObject* VisibleCandy(const SaveableObject& head) {
  auto& object = head.Component::Owner();
  return object.ChildCount() ? object.Child(0) : nullptr;
}

void Grow(SceneObject& candy) {
  // The length of a uniform scale s is s * 1.73, so the steps end near s = 0.58 and the next call
  // sets full size. With steps of 0.1, a scale of 0.5 (length 0.87) goes to 0.6 (length 1.04), and
  // then to 1.
  const Vec3 scale = candy.LocalScale();
  const float step = Time::Delta();
  candy.SetLocalScale(scale.Length() < 1 ? scale + Vec3{step, step, step} : Vec3{1, 1, 1});
}

// Accepts null, so the result of a dynamic_cast can be passed in directly.
bool IsStick(const ItemDraggable* thing) { return thing && !thing->IsWrapped() && (thing->ItemId() == FirstStick || thing->ItemId() == SecondStick); }

// An item without a slot doesn't count as empty, so it can't start the machine.
bool IsEmpty(const ItemDraggable& stick) {
  const auto* slot = stick.Component::Owner().GetBelow<ActionAreaAttachSlot>(Inactive::Include);
  return slot && slot->PossessedObjects().empty();
}

}  // namespace

void CinemaCottonCandy::Describe(Description& d) { ItemConsumable::Describe(d); }

void CinemaCottonCandy::Reset() {
  ItemConsumable::Reset();
  // The head may have been left half grown, so its visible part gets full size again.
  if (auto* candy = VisibleCandy(*this)) candy->SetLocalScale({1, 1, 1});
}

void CinemaCottonCandy::ToggleObject(ObjectState state, bool withChildren) {
  ItemConsumable::ToggleObject(state, withChildren);
  // Comes after the base call, so that a change of state can't leave the collider on while the
  // head is on a stick.
  if (IsStick(dynamic_cast<ItemDraggable*>(Parent()))) ToggleInputCollider(false);
}

void CinemaCottonCandy::OnDetachedFromArea(ActionArea* area) {
  ItemConsumable::OnDetachedFromArea(area);
  // Off the stick, the collider follows the head's own state again.
  ToggleInputCollider(CurrentState() == ObjectState::Active);
}

void CinemaCottonCandy::CreateCottonCandy() {
  if (foodSVGIndex == 0) return;
  foodSVGIndex = 0;
  UpdateVisual();
}

void CinemaCottonCandyMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("button", button)("animator", animator)("animatorRotor", animatorRotor)("createCandyArea", createCandyArea);
  d("startArea", startArea)("bowl", bowl)("candyAreaCollider", candyAreaCollider)("particle", particle)("cottonPool", cottonPool)("machineSound", machineSound);
}

void CinemaCottonCandyMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  if (button) button->OnTouchAndRelease.AddOnce(this, &CinemaCottonCandyMachine::HandleOnTouch);
  // Brings the collider and the animators in line with `on`, which starts as false.
  TurnOff();
}

void CinemaCottonCandyMachine::Update() {
  if (!on || !bowl) return;
  // An empty stick needs a head from the pool, but a stick that already has one can go on growing
  // when the pool is empty.
  const bool hasHeads = cottonPool && !cottonPool->PossessedObjects().empty();
  for (auto* object : bowl->PossessedObjects())
    if (auto* stick = dynamic_cast<ItemDraggable*>(object); IsStick(stick) && (hasHeads || !IsEmpty(*stick))) SpinOnto(*stick);
}

void CinemaCottonCandyMachine::ToggleMachine() {
  on = !on;
  // This flips the particle instead of setting it, so it must not move into TurnOff: Initialize
  // calls that too, and the particle would get out of step with `on`.
  if (particle) particle->Toggle();
  if (on) {
    PlaceSounds::Play(machineSound, Owner());
    TurnOn();
  } else {
    if (auto* player = PlaceSounds::Player()) player->Stop(machineSound);
    TurnOff();
  }
}

void CinemaCottonCandyMachine::TurnOn() {
  if (createCandyArea) createCandyArea->ToggleArea(ObjectState::Active, true);
  if (candyAreaCollider) candyAreaCollider->SetEnabled(true);
  if (animator) animator->Play();
  if (animatorRotor) animatorRotor->Play();
}

void CinemaCottonCandyMachine::TurnOff() {
  if (candyAreaCollider) candyAreaCollider->SetEnabled(false);
  if (animator) animator->Stop();
  if (animatorRotor) animatorRotor->Stop();
}

void CinemaCottonCandyMachine::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  if (IsStick(item) && item->CheckIfMeantFor(*this)) {
    // One stick can be reported here many times. In the first area each report grows the candy a
    // bit more; in the start area the test of `on` keeps a second report from switching the
    // machine off again.
    if (area == createCandyArea) {
      SpinOnto(*item);
      CameraControllerNavigationItem::KeepViewStill(*item, CameraControllerNavigationItem::Rim);
    }
    else if (area == startArea && !on && IsEmpty(*item)) ToggleMachine();
  }
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
}

void CinemaCottonCandyMachine::SpinOnto(ItemDraggable& stick) {
  auto* slot = stick.Component::Owner().GetBelow<ActionAreaAttachSlot>(Inactive::Include);
  if (!slot) return;
  // A stick that holds a head only has it enlarged, so it never takes a second one from the pool.
  if (const auto held = slot->PossessedObjects(); !held.empty()) {
    if (auto* candy = VisibleCandy(*held.front())) Grow(*candy);
    return;
  }
  const auto heads = cottonPool ? cottonPool->PossessedObjects() : std::vector<SaveableObject*>();
  Log::Info("possesed count: " + std::to_string(heads.size()));
  auto* head = heads.empty() ? nullptr : dynamic_cast<ItemDraggable*>(heads.front());
  if (!head) return;
  cottonPool->InterruptAction(head);
  // The head has already left the pool, so if the slot refuses it, it is forced back and isn't
  // lost.
  if (!slot->TriggerAction(head, false)) return void(cottonPool->ForceTriggerAction(head));
  auto* candy = VisibleCandy(*head);
  if (!candy) return;
  candy->SetLocalPosition({});
  // The candy starts at size 0 and only grows in the machine. A stick that is being dropped may land elsewhere, so its candy has
  // full size.
  if (!stick.Drag() || !stick.Drag()->IsLettingGo()) candy->SetLocalScale({});
}

}  // namespace QX::Vesk::Quorra
