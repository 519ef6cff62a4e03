/*
 * Lets friends and things bounce on the dinosaur's belly until they are taken away or it gets
 * crowded. An arriving item gets an entry in `bounces` and a first jump; the end of each jump
 * starts the next one as long as the area still holds the item. Items that turn hang from a pivot
 * borrowed from a pool, and the tweens then move the pivot instead of the item. Whoever leaves, by
 * hand or by falling off, passes through OnActionInterrupted, which stops the tweens and gives the
 * pivot back.
 */
#include "game/content/Quorra/PlayGround/PlayGroundBigBellyDinosaurArea.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Floor4/Floor4TetrisBlocks.h"
#include "game/core/pets/ItemPet.h"
#include "game/content/Quorra/PlayGround/PlayGroundDinosaurAnimation.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Quorra {
namespace {

// The arrival that brings the number to ten makes the first one fall off, so nine go on bouncing.
constexpr size_t Crowded = 10;
constexpr Vec2 MatSize{5, 1.3f};
// Seconds by which the way up may be shorter or longer than half of `duration`, so that the guests
// don't all bounce in step.
constexpr float DurationSpread = 0.1f;
// Height of the point around which young friends and pets turn, in units above their feet, if `jumpScale` is 1.
constexpr float ChildOffset = 2.8f, PetOffset = 2;
constexpr float FlappingArms = 0.03f, CalmArms = 0.1f;
constexpr float LastSmile = 0.1f;
constexpr const char* BounceSound = "Playground_DinoTrampoline";

void Smile(Animal* animal, float seconds) {
  if (animal && animal->AnimalVisual()) animal->AnimalVisual()->SetFace(AnimalFaceType::Happy, seconds);
}

void SwingArms(Animal* animal, float sensitivity) {
  if (animal && animal->AnimalLimpManager()) animal->AnimalLimpManager()->SetHandsMoveSensitivity(sensitivity);
}

}  // namespace

void PlayGroundBigBellyDinosaurArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("jumpAnimation", jumpAnimation)("objPool", objPool)("fallPath", fallPath)("rotateCurve", rotateCurve);
  d("delayStartTime", delayStartTime)("duration", duration)("jumpScale", jumpScale);
}

void PlayGroundBigBellyDinosaurArea::Initialize() {
  ActionAreaAttach::Initialize();
  pathPosition = fallPath.Points();
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &PlayGroundBigBellyDinosaurArea::SettleForSave);
}

// Tests the friend's face, not the feet: it has to be less than 2.5 units to the side of the
// area's position and less than 0.65 above or below it.
bool PlayGroundBigBellyDinosaurArea::Invites(const Animal& animal) const {
  const Vec2 way = animal.FacePosition() - Position().XY();
  return std::abs(way.x) < MatSize.x / 2 && std::abs(way.y) < MatSize.y / 2;
}

// Bouncing on the belly

void PlayGroundBigBellyDinosaurArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  const float floor = item->Position().y;
  jumpAnimation->PlayAnimation();

  auto* animal = item->AsAnimal();
  Smile(animal, 0);
  SwingArms(animal, FlappingArms);
  // Grown-up friends only go up and down. Young friends, pets and things also turn, things around
  // their own position, as their offset is 0.
  const bool pet = ThingAs<ItemPet>(item), turns = !animal || item->IsChildAnimal();
  const float offset = animal ? ChildOffset : pet ? PetOffset : 0;
  const float height = pet ? petJumpHeight : animalJumpHeight;

  // Clears an entry left from an earlier stay, so that an item has one entry and one pivot at
  // most.
  ReturnPivot(item);
  SceneObject* target = turns ? DoRotate(item, offset * jumpScale) : &item->Component::Owner();
  // The entry has to exist before the jump starts, because PlayJumpAnimation gives up on a target
  // that it can't find in `bounces`. The start position is noted for SettleForSave.
  bounces.push_back({item, turns ? target : nullptr, target->LocalPosition()});
  DoMove(target, floor + height * jumpScale, turns);
  CheckAnimalCount();
}

SceneObject* PlayGroundBigBellyDinosaurArea::DoRotate(ItemDraggable* item, float centralOffset) {
  auto& object = item->Component::Owner();
  SceneObject* pivot = objPool->PopPool();
  pivot->SetParent(object.Parent(), false);
  pivot->SetLocalPosition(object.LocalPosition() + Vec3(0, centralOffset, 0));
  object.SetParent(pivot);
  object.SetLocalPosition({0, -centralOffset, 0});
  return pivot;
}

void PlayGroundBigBellyDinosaurArea::DoMove(SceneObject* target, float positionY, bool needRotate) {
  // With a `duration` of 1.2, the way up takes 0.5 to 0.7 seconds. The way down takes as long, and
  // the turn lasts 2 * `up`, so both end together.
  const float half = duration / 2, up = Random::Range(half - DurationSpread, half + DurationSpread);
  tween::MoveY(target, positionY, up).SetDelay(delayStartTime).SetLoops(2, LoopKind::Yoyo).SetEase(Ease::OutCirc)
      .OnComplete([=, area = Ref<PlayGroundBigBellyDinosaurArea>(this)] { if (area) area->PlayJumpAnimation(target, positionY, needRotate); });
  if (needRotate) {
    // After the last turn, the angle may be 359.99. A turn from there to 360 would hardly be visible.
    target->SetLocalAngle(0);
    auto turn = tween::Turn(target, 360, 2 * up, TurnKind::Full).SetDelay(delayStartTime);
    rotateCurve.Empty() ? turn.SetEase(Ease::Linear) : turn.SetEase(rotateCurve);
  }
  // Out of view, bouncing is silent, as it may go on for hours.
  if (!IsInView()) return;
  // Stops the sound of the previous bounce first, so that the sounds of many guests don't pile up.
  if (auto* player = PlaceSounds::Player()) player->Stop(BounceSound);
  PlaceSounds::Play(BounceSound, Transform());
}

// Only compares left and right, not the height. An empty view counts as seeing the mat.
bool PlayGroundBigBellyDinosaurArea::IsInView() const {
  const Bounds view = PlaceEdges::View(), mat = AreaCollider()->WorldBounds();
  return view.Empty() || (mat.max.x > view.min.x && mat.min.x < view.max.x);
}

void PlayGroundBigBellyDinosaurArea::PlayJumpAnimation(SceneObject* target, float positionY, bool needRotate) {
  // Finds the entry by comparing addresses before `target` is used for anything else. An item that
  // has gone, or whose pivot was given back, has no match, and its bouncing ends here.
  const auto bounce = std::ranges::find_if(bounces, [&](auto& b) { return b.item && (b.pivot ? b.pivot.Get() : &b.item->Component::Owner()) == target; });
  if (bounce == bounces.end()) return;
  // The item has left the area in the meantime: its entry and pivot go, and no new jump starts.
  if (!Holds(bounce->item)) return ReturnPivot(bounce->item);
  jumpAnimation->PlayAnimation();
  Smile(target->GetBelow<Animal>(), 0);
  DoMove(target, positionY, needRotate);
}

// Leaving the belly

void PlayGroundBigBellyDinosaurArea::CheckAnimalCount() {
  const auto held = PossessedObjects();
  if (held.size() < Crowded) return;
  auto* first = dynamic_cast<ItemDraggable*>(held.front());
  if (!first) return;
  // From here on, the item no longer counts as held, but its entry and pivot stay until the fall
  // is over.
  RemovePossessedObject(first);
  DoKillItemTween(first);
  cacheFallItem.push_back(first);
  fallPath.Carry(&first->Component::Owner(), pathPosition)
      .OnComplete([area = Ref<PlayGroundBigBellyDinosaurArea>(this), first] { if (area) area->OnCompleteFallDown(first); });
}

// Grown-up friends are moved themselves, all others by their pivot. The pivot may be stopped in
// the middle of a turn, so its angle is set back to let the item fall upright.
void PlayGroundBigBellyDinosaurArea::DoKillItemTween(ItemDraggable* item) {
  auto* animal = item->AsAnimal();
  if (animal && !item->IsChildAnimal()) {
    tween::Kill(&item->Component::Owner());
  } else if (SceneObject* pivot = item->Component::Owner().Parent()) {
    tween::Kill(pivot);
    pivot->SetLocalAngle(0);
  }
}

void PlayGroundBigBellyDinosaurArea::OnCompleteFallDown(ItemDraggable* item) {
  // InterruptAction stops all tweens of the item. After TryToAttach, it would stop the fall to the floor, too.
  InterruptAction(item);
  item->LeaveParent();
  item->TryToAttach();
}

void PlayGroundBigBellyDinosaurArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  // The item may be taken away during its fall. It then has to leave this list, and the tween
  // stopped below is the fall itself.
  std::erase(cacheFallItem, item);
  tween::Kill(&item->Component::Owner());
  SwingArms(item->AsAnimal(), CalmArms);
  Smile(item->AsAnimal(), LastSmile);
  ReturnPivot(item);
}

// Can be called at any time, as it does nothing for an item without an entry. For a grown-up
// friend, it only removes the entry.
void PlayGroundBigBellyDinosaurArea::ReturnPivot(ItemDraggable* item) {
  const auto bounce = std::ranges::find(bounces, item, [](auto& b) { return b.item.Get(); });
  if (bounce == bounces.end()) return;
  if (SceneObject* pivot = bounce->pivot) {
    tween::Kill(pivot);
    // The item has to leave the pivot before the pivot goes back to the pool, or it would go
    // along. If it already has another parent, that one is kept.
    if (item->Component::Owner().Parent() == pivot) item->Component::Owner().SetParent(&Transform());
    // The next user of the pivot expects it unturned and at normal size.
    pivot->SetLocalRotation({});
    pivot->SetLocalScale({1, 1, 1});
    if (objPool) objPool->PushPool(pivot);
  }
  bounces.erase(bounce);
}

void PlayGroundBigBellyDinosaurArea::SettleForSave() {
  // Goes through a copy, because completing a fall calls OnCompleteFallDown, and the interruption
  // there removes the item from `cacheFallItem`.
  for (ItemDraggable* item : std::vector<Ref<ItemDraggable>>(cacheFallItem))
    if (item) tween::Complete(&item->Component::Owner());
  // Puts everybody back where they started to bounce, for the save. Their tweens continue in the next step.
  for (auto& bounce : bounces) {
    if (!bounce.item) continue;
    // This has to be the object that the tweens move, as `start` was measured on it: the pivot if
    // there is one, otherwise the item.
    SceneObject& moved = bounce.pivot ? *bounce.pivot : bounce.item->Component::Owner();
    moved.SetLocalPosition(bounce.start);
    moved.SetLocalAngle(0);
  }
}

// Stops what still moves, both pivots and items, before the area goes. The pivots aren't returned
// to the pool here.
void PlayGroundBigBellyDinosaurArea::OnDestroy() {
  for (auto& bounce : bounces) {
    if (bounce.pivot) tween::Kill(bounce.pivot.Get());
    if (bounce.item) tween::Kill(&bounce.item->Component::Owner());
  }
  for (ItemDraggable* item : cacheFallItem)
    if (item) tween::Kill(&item->Component::Owner());
  ActionAreaAttach::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
