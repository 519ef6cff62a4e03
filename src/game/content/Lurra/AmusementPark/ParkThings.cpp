/*
 * Implements a fan whose blades speed up and slow down gradually, and a map that opens in a
 * friend's hand. The fan's taps only set a target speed, which Update approaches frame by frame.
 * The map switches its picture and its collider together, and ParkMapTouch uses its in-hand state
 * to rank touches.
 */
#include "game/content/Lurra/AmusementPark/ParkThings.h"

#include <cmath>

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Lurra {

// Fan

void ParkFan::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("rotateTransform", rotateTransform)("currentSpeed", currentSpeed);
}

void ParkFan::AnswerTap() {
  on = !on;
  ToggleRotate(on);
}

void ParkFan::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  // Wrapping and unwrapping both switch the fan off. The blades run down in Update, whereas Reset
  // stops them at once.
  ToggleRotate(on = false);
}

void ParkFan::Reset() {
  ItemDraggable::Reset();
  on = false;
  currentSpeed = targetSpeed = 0;
}

void ParkFan::Update() {
  const float step = MAXSPEED * Time::Delta();
  // The speed changes by at most MAXSPEED in a second: a frame of 0.02 seconds allows 21.6, so a
  // full start takes one second.
  currentSpeed += Clamp(targetSpeed - currentSpeed, -step, step);
  if (currentSpeed != 0 && rotateTransform)
    rotateTransform->SetLocalAngle(rotateTransform->LocalAngle() + currentSpeed * Time::Delta());
}

// Map

void ParkMap::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("foldRender", foldRender)("unfoldRender", unfoldRender);
}

void ParkMap::Initialize() {
  ItemDraggable::Initialize();
  inputCollider = Owner().GetBelow<BoxCollider2D>(Inactive::Include);
  if (EffectManager()) EffectManager()->InitializeWrapEffect(inputCollider);
}

void ParkMap::ToggleFold(bool fold) {
  if (foldRender) foldRender->Owner().SetActive(fold);
  if (unfoldRender) unfoldRender->Owner().SetActive(!fold);
  ToggleColliderSize(fold);
}

void ParkMap::ToggleColliderSize(bool fold) {
  // Each offset is half the height, 0.65 of 1.3 and 1.7 of 3.4, so the lower edge stays at the
  // map's origin.
  if (effectManager) effectManager->SetItemCollider(fold ? Vec2{2.1f, 1.3f} : Vec2{4.7f, 3.4f}, {0, fold ? 0.65f : 1.7f});
}

void ParkMap::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  ToggleFold(false);
  isInHand = true;
}

void ParkMap::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  ToggleFold(true);
  isInHand = false;
}

void ParkMapTouch::Describe(Description& d) {
  Component::Describe(d);
  d("map", map);
}

int ParkMapTouch::GetOrderInLayer() {
  if (!map) return 0;
  auto* holder = map->IsInHand() ? map->Parent() : nullptr;
  // One below the holder, so that the friend wins where both overlap.
  return holder ? holder->GetOrderInLayer() - 1 : map->GetOrderInLayer();
}

void TransfuseBottleData::Describe(Description& d) {
  SaveData::Describe(d);
  d("positionIndex", positionIndex);
}

}  // namespace QX::Vesk::Lurra
