/*
 * Rolls a ball to and fro while a pet rides on it. The holder for the pet opens once the ball has
 * come to rest on a floor area, and closes to new riders when the ball is taken away. A pet that
 * gets on starts RollOut(), and from then on RollOut() and RollBack() call each other as each roll
 * completes. Getting off or a reset ends this through StopRolling(), which puts all moved parts
 * back.
 */
#include "game/content/Quorra/PetStore/ItemPetWoolBall.h"

#include <cmath>

#include "engine/math/Random.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float RiderLeans = -20, BallTurns = 90;  // degrees that rider and ball turn for each unit that the ball rolls

void LetWrap(ItemDraggable* item, bool can) {
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(can);
}

}  // namespace

void ItemPetWoolBall::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("horizontalContainer", horizontalContainer)("ballSVG", ballSVG)("petHolder", petHolder);
  d("enablePetHolder", enablePetHolder);
}

void ItemPetWoolBall::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  if (auto* holder = dynamic_cast<ActionAreaAttach*>(area)) holder->OnItemInPosition.AddOnce(this, &ItemPetWoolBall::OnArrived);
}

void ItemPetWoolBall::OnArrived(ActionAreaAttach* area, ItemDraggable* item) {
  // The area reports other arriving things too, so the ball keeps listening until it is its own
  // turn.
  if (item != this) return;
  area->OnItemInPosition.Remove(this, &ItemPetWoolBall::OnArrived);
  TogglePetHolder(area->IsFloorArea());
}

void ItemPetWoolBall::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  // The ball may be picked up before it has arrived, and then it still listens to the old area.
  if (auto* holder = dynamic_cast<ActionAreaAttach*>(area)) holder->OnItemInPosition.Remove(this, &ItemPetWoolBall::OnArrived);
  TogglePetHolder(false);
}

void ItemPetWoolBall::TogglePetHolder(bool enable) {
  enablePetHolder = enable;
  // A pet on the ball can always be taken off, wherever the ball lies.
  petHolder->ToggleArea(enable || !petHolder->PossessedObjects().empty() ? ObjectState::Active : ObjectState::InActive, true);
}

void ItemPetWoolBall::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  // The wanted state is applied again, so that a change to the whole ball doesn't open a holder
  // that should be shut, or lock in a rider.
  TogglePetHolder(enablePetHolder);
}

void ItemPetWoolBall::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // A riding pet can't be wrapped as a present; getting off allows it again.
  LetWrap(item, false);
  TogglePlaying(true);
}

void ItemPetWoolBall::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  LetWrap(item, true);
  TogglePlaying(false);
}

/// Begins or ends a ride. During a ride, the ball itself can't be picked up.
void ItemPetWoolBall::TogglePlaying(bool isPlaying) {
  isPetAttached = isPlaying;
  StopRolling();
  ToggleObject(isPlaying ? ObjectState::InActive : ObjectState::Active, !isPlaying);
  if (isPlaying) RollOut();
}

// Moves the ball to local x `to` and turns rider and ball along with it, then calls `then`. For
// `to` = 0.5, the rider leans to -10 degrees and the ball turns to 45. The angles depend on the
// target and not on the way, so a roll to 0 brings everything upright again.
Sequence ItemPetWoolBall::Roll(float to, float seconds, void (ItemPetWoolBall::*then)()) {
  auto roll = Sequence::Create();
  roll.Append(tween::MoveLocalX(horizontalContainer, to, seconds));
  roll.Join(tween::TurnLocal(&petHolder->Transform(), RiderLeans * to, seconds));
  roll.Join(tween::TurnLocal(ballSVG, BallTurns * to, seconds));
  // The ball may be gone when the roll ends, so `self` is checked first.
  roll.OnComplete([self = Ref<ItemPetWoolBall>(this), then] { if (self) (self.Get()->*then)(); });
  return roll;
}

void ItemPetWoolBall::RollOut() {
  if (!isPetAttached) return;
  const Vec2 there = Position().XY() + Vec2{Random::Range(-1.0f, 1.0f), 0};
  // Only the container rolls, so Position() remains the middle of the ride. With the ball at x =
  // 4, a random 0.8 and an edge that allows 4.3, `to` is 0.3.
  const float to = PlaceEdges::Within(*this, there, {}).x - Position().x;  // keeps the ball within the place
  // As many seconds as units, so the ball rolls one unit per second however far it goes.
  ballRotationSequence = Roll(to, std::abs(to), &ItemPetWoolBall::RollBack);
}

void ItemPetWoolBall::RollBack() {
  ballRotationSequence = Roll(0, std::abs(horizontalContainer->LocalPosition().x), &ItemPetWoolBall::RollOut);
}

void ItemPetWoolBall::StopRolling() {
  // Must come first, or the running roll would move the parts away again and go on to the next
  // one.
  ballRotationSequence.Kill();
  const Vec3 place = horizontalContainer->LocalPosition();
  horizontalContainer->SetLocalPosition({0, place.y, place.z});
  petHolder->Transform().SetLocalRotation({});
  ballSVG->SetLocalRotation({});
}

void ItemPetWoolBall::Reset() {
  ItemDraggable::Reset();
  // Cleared so that RollOut() can't begin another round without a rider.
  isPetAttached = false;
  StopRolling();
}

}  // namespace QX::Vesk::Quorra
