/*
 * Makes friends on a playing device smile from time to time, and lets a spring seat bounce while
 * it is taken. The base class keeps a countdown for each friend from the moment he is in position
 * until he is detached. The spring adds a looping tween and a delayed sound for its own seat, and
 * replaces them with a settling tween when the seat is left. Both tweens use `springSequence`, so
 * each must end the one before it.
 */
#include "game/content/Quorra/Floor1/QuorraFloor1Spring.h"

#include <algorithm>

#include "engine/drawing/Renderer.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float BounceTime = 0.344f, SettleTime = 2, SoundDelay = 0.2f;

}  // namespace

void VeskFloor1PlayingDevice::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  auto* animal = item->Size() == ItemDraggableSize::Animal ? item->AsAnimal() : nullptr;
  // A second entry would give the friend two countdowns, and only one would be removed when he
  // leaves.
  if (!animal || std::ranges::count(animalList, animal, &Ref<Animal>::Get)) return;
  animalList.push_back(animal);
  // With 0, he smiles at the next Update().
  countdownList.push_back(0);
}

void VeskFloor1PlayingDevice::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  const auto found = std::ranges::find(animalList, item->AsAnimal(), &Ref<Animal>::Get);
  // When AsAnimal() is null, the search could match a Ref that has become null, so its result must
  // not be used.
  if (!item->AsAnimal() || found == animalList.end()) return;
  // The two lists share their indexes. This one goes first, because erasing from `animalList`
  // makes `found` invalid.
  countdownList.erase(countdownList.begin() + (found - animalList.begin()));
  animalList.erase(found);
}

void VeskFloor1PlayingDevice::Update() {
  for (size_t i = 0; i < animalList.size(); ++i) {
    if (countdownList[i] > 0) {
      countdownList[i] -= Time::Delta();
      continue;
    }
    const float smile = Random::Range(1.0f, 2.0f);
    if (Animal* animal = animalList[i]; animal && animal->AnimalVisual()) animal->AnimalVisual()->SetFace(AnimalFaceType::Happy, smile);
    // The smile counts as part of the wait: a smile of 1.5 and a break of 4 give 5.5 until the
    // next one.
    countdownList[i] = smile + Random::Range(3.0f, 6.0f);
  }
}

void QuorraFloor1Spring::Describe(Description& d) {
  VeskFloor1PlayingDevice::Describe(d);
  d("seatTransform", seatTransform)("springTransform", springTransform)("springScaleMinY", springScaleMinY);
}

void QuorraFloor1Spring::Initialize() {
  VeskFloor1PlayingDevice::Initialize();
  seatSlot = ownedAreas.empty() ? nullptr : dynamic_cast<ActionAreaAttachSlot*>(ownedAreas.front().Get());
  seatDefaultPosition = seatTransform->LocalPosition();
  const auto* spring = springTransform->Get<Renderer>();
  // The seat sinks by half the spring's height: from y = 2 with a spring 1 high, it goes down to
  // 1.5. Without a renderer, it stays level.
  seatPositionMinY = seatDefaultPosition.y - (spring ? spring->WorldBounds().Size().y / 2 : 0);
}

void QuorraFloor1Spring::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  VeskFloor1PlayingDevice::OnItemInPositionInOwnedArea(area, item);
  if (area != seatSlot) return;
  Bounce();
  DoStartSpringAction();
}

void QuorraFloor1Spring::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  VeskFloor1PlayingDevice::OnItemDetachedFromOwnedArea(area, item);
  if (area != seatSlot || onDestroy || IsPlaceOpening()) return;  // IsPlaceOpening() is also true while the place is closing
  Settle();
  DoStopSpringAction();
}

void QuorraFloor1Spring::Bounce() {
  springSequence.Kill();
  // A Yoyo loop swings back to the values it started from, so a bounce that began during settling
  // would keep a wrong upper end.
  seatTransform->SetLocalPosition(seatDefaultPosition);
  springTransform->SetLocalScale({1, 1, 1});
  springSequence = Sequence::Create()
      .Append(tween::MoveLocalY(seatTransform, seatPositionMinY, BounceTime).SetEase(Ease::InOutQuad))
      .Join(tween::Scale(springTransform, Vec3{1, springScaleMinY, 1}, BounceTime).SetEase(Ease::InOutQuad));
  springSequence.SetLoops(-1, LoopKind::Yoyo);
}

void QuorraFloor1Spring::Settle() {
  // Unlike Bounce(), this doesn't reset the pose, so the seat settles from where the bounce left
  // it.
  springSequence.Kill();
  springSequence = Sequence::Create()
      .Append(tween::MoveLocalY(seatTransform, seatDefaultPosition.y, SettleTime).SetEase(Ease::OutElastic))
      .Join(tween::Scale(springTransform, Vec3{1, 1, 1}, SettleTime).SetEase(Ease::OutElastic));
}

void QuorraFloor1Spring::DoStartSpringAction() {
  InvokeHelper::CancelInvoke(cacheInvoke);
  cacheInvoke = InvokeHelper::Invoke(this, &QuorraFloor1Spring::PlayRocking, SoundDelay);
}

void QuorraFloor1Spring::PlayRocking() { soundID = PlaceSounds::Play("General_SpringRocker", Owner()); }

void QuorraFloor1Spring::DoStopSpringAction() {
  // If the seat is left within `SoundDelay`, the sound hasn't begun yet, so the planned call must
  // be dropped too.
  InvokeHelper::CancelInvoke(cacheInvoke);
  PlaceSounds::Stop(soundID);
  soundID = 0;
}

void QuorraFloor1Spring::OnDestroy() {
  // Set before the base class cleans up, so that a detachment during that starts no new tween.
  onDestroy = true;
  VeskFloor1PlayingDevice::OnDestroy();
  springSequence.Kill();
}

}  // namespace QX::Vesk::Quorra
