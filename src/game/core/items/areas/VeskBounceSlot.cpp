/*
 * Throws what is placed in the slot along an arc to a random point of a landing line. The thing
 * becomes a child of a carrier object, `tweenTransform`, and the tweens move this carrier instead
 * of the thing. Landing, a finger's grab or a save ends the flight. After a landing the thing
 * leaves the slot and looks for an area, and the carrier goes back to its place for the next
 * throw.
 */
#include "game/core/items/areas/VeskBounceSlot.h"

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {

void VeskBounceSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("bounceHeight", bounceHeight)("bounceDuration", bounceDuration)("secondBounceFactor", secondBounceFactor);
  d("rotateWhenBoucing", rotateWhenBoucing)("landingAreas", landingAreas)("jumpCurve", jumpCurve);
  d("bounceSound", bounceSound)("OnBounce", OnBounce);
}

void VeskBounceSlot::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (!tweenTransform) tweenTransform = itemParent ? itemParent.Get() : SceneObject::Create("RotateParent", &Transform());
  // Things in flight hang on the carrier and not on an area of their own, so they are landed
  // before a save.
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &VeskBounceSlot::LandAll);
}

void VeskBounceSlot::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  ResetTweenTransform();
}

void VeskBounceSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  TriggerBounce(item);
}

void VeskBounceSlot::TriggerBounce(ItemDraggable* item) {
  Throw(item);
  PlaySlotSound(bounceSound);
  OnBounce();
}

void VeskBounceSlot::Throw(ItemDraggable* item) {
  auto* line = landingAreas.empty() ? nullptr : landingAreas[Random::Range(0, static_cast<int>(landingAreas.size()))].Get();
  if (!line) return Log::Error(Path() + " has no landing area to throw things to");
  const Vec3 landing(OstrelUtils::GetRandomPointFromEdgeCollider2d(*line));
  const Vec3 way = landing - item->Position();
  SetTweenParent(item);
  // A throw to the left turns by +360 degrees, one to the right by -360. With a `bounceDuration`
  // of 1 the turn ends after 0.8 seconds, shortly before the first landing.
  if (rotateWhenBoucing)
    tween::Turn(tweenTransform, way.x < 0 ? 360.0f : -360.0f, 0.8f * bounceDuration, TurnKind::Relative);

  flight = Sequence::Create().Append(Fly(tweenTransform->Position(), landing, bounceHeight, bounceDuration));
  if (secondBounceFactor > 0) {
    // If the first flight went 10 units to the right and the factor is 0.3, the second goes 3
    // units further, 0.3 times as high and in half the time. The difference in height is left out,
    // so it ends level with the first landing.
    const Vec3 further = landing + Vec3{way.x, 0, way.z} * secondBounceFactor;
    flight.Append(Fly(landing, further, bounceHeight * secondBounceFactor, bounceDuration / 2));
  }
  flight.OnComplete([slot = Ref<VeskBounceSlot>(this), item = Ref<ItemDraggable>(item)] { if (slot && item) slot->OnMoveFinish(item); });
  SetPlacementTween(item, flight);
}

Tween VeskBounceSlot::Fly(Vec3 from, Vec3 to, float height, float seconds) {
  const auto arc = OstrelUtils::Get3PointPathFrom2Point(from, to, height);
  // The path gets only the second and third points of the arc, as the carrier is already at
  // `from`.
  auto flight = tween::Path(tweenTransform, {arc[1], arc[2]}, seconds, tween::PathKind::Curved);
  return jumpCurve.Empty() ? flight.SetEase(Ease::Linear) : flight.SetEase(jumpCurve);
}

void VeskBounceSlot::SetTweenParent(ItemDraggable* item) {
  auto* box = item->Owner().GetBelow<BoxCollider2D>();
  // The carrier moves to the middle of the thing's box, so that the thing turns around its middle.
  // This must happen before SetParent, or the move would take the thing along.
  tweenTransform->SetPosition(item->Position() + (box ? Vec3(box->offset) : Vec3{}));
  item->Owner().SetParent(tweenTransform);
  item->OnItemDragStart.AddOnce(this, &VeskBounceSlot::HandleOnItemDragStart);
}

void VeskBounceSlot::HandleOnItemDragStart(ItemDraggable* item) {
  item->OnItemDragStart.Remove(this, &VeskBounceSlot::HandleOnItemDragStart);
  ResetTweenTransform();
}

void VeskBounceSlot::OnMoveFinish(ItemDraggable* item) {
  item->OnItemDragStart.Remove(this, &VeskBounceSlot::HandleOnItemDragStart);
  if (!Holds(item)) return;  // the item has left the slot meanwhile
  InterruptAction(item);
  item->TryToAttach();
  ResetTweenTransform();
  // If no area has taken the item, it must not stay a child of `tweenTransform`, which will carry the next one.
  if (item->Owner().Parent() == tweenTransform) item->LeaveParent();
}

void VeskBounceSlot::ResetTweenTransform() {
  if (!tweenTransform) return;
  // The turn is a tween of its own outside the sequence, so both must be stopped before the
  // carrier is put back.
  flight.Kill();
  tween::Kill(tweenTransform);
  const SceneObject& home = slotAttachPoint ? *slotAttachPoint : Transform();
  tweenTransform->SetPosition(home.Position());
  tweenTransform->SetRotation(home.Rotation());
}

void VeskBounceSlot::LandAll() {
  for (auto* object : PossessedObjects())
    if (object->Owner().Parent() == tweenTransform) flight.Complete();
}

}  // namespace QX::Vesk::Core
