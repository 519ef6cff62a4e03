/*
 * Holds the pond fish, the water, the poop bag and the pet box of the resort. The fish swims in an
 * endless chain: each finished swim picks a new target, and a catch breaks the chain until the
 * fish is let go. The water gives light things a floating behaviour when they come to rest, moves
 * it on in Update and drops it when they leave. The bag and the box each keep one flag that
 * decides which picture and areas are active, and both write that flag to their save record.
 */
#include "game/content/Lurra/PetResort/ResortThings.h"

#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "game/core/items/FloatingBehaviours.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/IMudVisual.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float BobHeight = 0.1f, BobTime = 2, FlightHaste = 5;
constexpr float FloatingDepth = 0.5f, WadingDepth = 1.1f;  // units below the surface, for things and for friends

}  // namespace

// Fish

void LurraResortFish::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("boundaries", boundaries)("swimSpeed", swimSpeed)("tapSoundName", tapSoundName)("releaseSoundName", releaseSoundName);
  d("effect", effect)("parentItem", parentItem)("intervalTime", intervalTime);
}

// Without boundaries the fish neither swims nor listens to drags. The plane's local position is
// compared directly with that of the fish, so both must be placed in the same parent space. A
// plane 8 wide and 4 high at (1, 0) gives x from -3 to 5 and y from -2 to 2.
void LurraResortFish::Initialize() {
  SaveableObjectStatic::Initialize();
  if (!boundaries) return;
  const Vec2 middle = boundaries->Owner().LocalPosition().XY(), half{boundaries->width / 2, boundaries->height / 2};
  swimAreaMin = middle - half;
  swimAreaMax = middle + half;
  SwimToRandomPosition();
  ScheduleBubbles();
  isDraging = false;
  currentQXDrag = Get<QXDrag2D>();
  if (!currentQXDrag) return;
  currentQXDrag->OnDragStart.AddOnce(this, &LurraResortFish::OnDragStart);
  currentQXDrag->OnDragEnd.AddOnce(this, &LurraResortFish::OnDragEnd);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &LurraResortFish::OnSceneInitialized);
}

// Needed once only, so it removes itself. The drag isn't tested, because Initialize adds this
// handler only after finding one.
void LurraResortFish::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &LurraResortFish::OnSceneInitialized);
  if (parentItem && parentItem->Drag()) currentQXDrag->settings.raycastCamera = parentItem->Drag()->settings.raycastCamera;
}

// Also runs when a swim ends, which keeps the fish moving. Bubbles that began with a catch go on
// during the flight and are stopped here.
void LurraResortFish::SwimToRandomPosition() {
  FishSwim(Random::Range(1.0f, 3.0f), swimSpeed * Random::Range(0.5f, 0.9f));
  if (effect) effect->Stop();
}

void LurraResortFish::GetNewTargetPos() {
  const Vec2 from = Owner().LocalPosition().XY();
  targetPos = {Random::Range(swimAreaMin.x, swimAreaMax.x), Random::Range(swimAreaMin.y, swimAreaMax.y)};
  // Swims no steeper than 45 degrees, as far as there is room.
  const float climb = std::abs(from.y - targetPos.y);
  // Moves the target further away sideways by the full climb. From (0, 0) to (1, 3) the climb of 3
  // exceeds 1, so x becomes 4. If the area ends at x = 2, the clamp below brings it back to 2 and
  // the path stays steeper.
  if (climb > std::abs(from.x - targetPos.x)) targetPos.x += from.x < targetPos.x ? climb : -climb;
  targetPos.x = Clamp(targetPos.x, swimAreaMin.x, swimAreaMax.x);
}

// Both old tweens are ended first, as they would move the same object. The fish bobs on the spot
// during the delay, and the bob ends when the swim starts.
void LurraResortFish::FishSwim(float delay, float speed) {
  swimTween.Kill();
  idleTween.Kill();
  GetNewTargetPos();
  const Vec3 from = Owner().LocalPosition();
  idleTween = tween::MoveLocalY(&Owner(), from.y + BobHeight, BobTime).SetLoops(-1, LoopKind::Yoyo);
  // The time follows from the distance: 3 units at a speed of 0.75 take 4 seconds. A speed of zero
  // or less gives a time of 0 instead of a division by zero.
  swimTween = tween::MoveLocal(&Owner(), Vec3(targetPos), speed > 0 ? Distance(from.XY(), targetPos) / speed : 0)
                  .SetDelay(delay).SetEase(Ease::InOutCubic)
                  .OnStart([fish = Ref(this)] {
                    if (!fish) return;
                    fish->idleTween.Kill();
                    // A swim to the left uses the picture as it is, and a swim to the right
                    // mirrors it.
                    fish->Owner().SetLocalScale({fish->targetPos.x < fish->Owner().LocalPosition().x ? 1.0f : -1.0f, 1, 1});
                  })
                  .OnComplete([fish = Ref(this)] { if (fish) fish->SwimToRandomPosition(); });
}

void LurraResortFish::ScheduleBubbles() {
  addTime = 0;
  // With an intervalTime of 30, the next bubbles come after 15 to 30 seconds.
  randomIntervalTime = Random::Range(intervalTime * 0.5f, intervalTime);
}

void LurraResortFish::Update() {
  addTime += Time::Delta();
  if (addTime <= randomIntervalTime) return;
  if (effect) {
    effect->Stop();
    effect->Play();
  }
  ScheduleBubbles();
}

// The caller's id remembers the last sound, and -1 means that none was played yet. A fish caught
// twice in a row thus doesn't play the same sound over itself.
void LurraResortFish::PlayInstead(int& id, const std::string& sound) {
  if (id >= 0) PlaceSounds::Stop(id);
  id = PlaceSounds::Play(sound, Owner());
}

void LurraResortFish::OnDragStart(QXDrag*) {
  PlayInstead(soundStartId, tapSoundName);
  swimTween.Kill();
  idleTween.Kill();
  isDraging = true;
  if (effect) effect->Play();
}

void LurraResortFish::OnDragEnd(QXDrag*) {
  // KillTweens clears isDraging, so letting go after it doesn't send the fish off again.
  if (!isDraging) return;
  // With a swimSpeed of 1 the fish flees at 2.5 to 4.5 units per second, against 0.5 to 0.9 on a
  // normal swim.
  FishSwim(Random::Range(0.1f, 0.3f), swimSpeed * FlightHaste * Random::Range(0.5f, 0.9f));
  if (soundStartId >= 0) PlaceSounds::Stop(soundStartId);
  PlayInstead(soundEndId, releaseSoundName);
  isDraging = false;
}

void LurraResortFish::KillTweens() {
  isDraging = false;
  swimTween.Kill();
}

void LurraResortFish::OnDestroy() {
  swimTween.Kill();
  idleTween.Kill();
  SaveableObjectStatic::OnDestroy();
}

void PetResortFishEye::Describe(Description& d) {
  Component::Describe(d);
  d("fishEyeAnimator", fishEyeAnimator)("intervalTime", intervalTime);
}

void PetResortFishEye::ScheduleBlink() {
  addTime = 0;
  randomIntervalTime = Random::Range(intervalTime * 0.5f, intervalTime);
}
void PetResortFishEye::Awake() { ScheduleBlink(); }
void PetResortFishEye::Update() {
  addTime += Time::Delta();
  if (addTime <= randomIntervalTime) return;
  if (fishEyeAnimator) fishEyeAnimator->Restart();
  ScheduleBlink();
}

// Water

void PetResortFloatArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("floatSoundName", floatSoundName);
}

void PetResortFloatArea::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &PetResortFloatArea::OnScenePreparingSave);
}

void PetResortFloatArea::OnScenePreparingSave() {
  for (auto& [item, behaviour] : diveBehaviourDIctionary) behaviour->Reset();
}

void PetResortFloatArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  // Comes before the density test, so that heavy things are washed too.
  if (auto* muddy = ThingAs<IMudVisual>(item)) muddy->CleanItemMud();
  if (item->Density() == ItemDraggableDensity::HigherThanWater || item->IsBlot()) return;
  // The map holds only things that bob. A thing that is positioned again gets a fresh behaviour in
  // place of its old one.
  auto& behaviour = diveBehaviourDIctionary[item] = std::make_shared<FloatBehaviour>();
  behaviour->SetTransform(&item->Owner());
  PlaceSounds::Play(floatSoundName, item->Owner());
}

Vec2 PetResortFloatArea::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  if (AreaCollider() && !item.IsBlot()) {
    const Bounds water = AreaCollider()->WorldBounds();
    const bool sinks = item.Density() == ItemDraggableDensity::HigherThanWater;
    // Only the height changes; the thing stays where it was let go sideways. With the surface at y
    // = 2, a light thing rests at 1.5 and an animal at 0.9. Density is tested first, so a heavy
    // animal sinks too.
    letGo.y = sinks ? water.min.y : water.max.y - (item.AsAnimal() ? WadingDepth : FloatingDepth);
  }
  return ActionAreaAttach::RestingPointOf(item, letGo);
}

void PetResortFloatArea::Update() {
  for (auto& [item, behaviour] : diveBehaviourDIctionary) behaviour->Update();
}

void PetResortFloatArea::OnActionInterrupted(ItemDraggable* item) {
  // The key is a plain pointer and the behaviour works on the item's object, so the entry must not
  // outlast the item's stay in the water.
  diveBehaviourDIctionary.erase(item);
  ActionAreaAttach::OnActionInterrupted(item);
}

void PetResortFloatArea::OnDestroy() {
  diveBehaviourDIctionary.clear();
  ActionAreaAttach::OnDestroy();
}

// Poop bag

void PoopBagSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("Packed", Packed);
}

void PetResortPoopBagItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("unpackObject", unpackObject)("packObject", packObject)("poopArea", poopArea)("Packed", Packed);
}

void PetResortPoopBagItem::Initialize() {
  ItemDraggable::Initialize();
  if (poopArea) poopArea->OnItemInPosition.AddOnce(this, &PetResortPoopBagItem::OnPoopInside);
}

void PetResortPoopBagItem::OnPoopInside(ActionAreaAttach*, ItemDraggable*) { SetBagState(true); }

void PetResortPoopBagItem::SetBagState(bool packed) {
  // Sounds only when an open bag gets tied during play, not when a tied bag is set again or a
  // place is loading.
  if (packed && !Packed && !VeskLoader::IsLoading()) ThingSounds::Play("PetResort_Poop_Wrap", Owner());
  Packed = packed;
  if (unpackObject) unpackObject->SetActive(!packed);
  if (packObject) packObject->SetActive(packed);
  if (poopArea) poopArea->Transform().SetActive(!packed);
}

void PetResortPoopBagItem::OnHoveringOverArea(ActionArea* area) {
  ItemDraggable::OnHoveringOverArea(area);
  auto* poop = area->Transform().Name() == "PoopBagHover" ? dynamic_cast<ItemDraggable*>(area->Owner()) : nullptr;
  // Without room in the bag, the poop stays where it is.
  if (!poop || !poopArea || Packed || !poopArea->CanItemTriggerArea(poop, false)) return;
  // The poop must leave its old holder before it is offered at the bag's position. Once it lies in
  // poopArea, OnPoopInside ties the bag.
  if (auto* holder = poop->HoldingArea()) holder->InterruptAction(poop);
  poop->TryToAttach({}, Position().XY());
}

void PetResortPoopBagItem::ResetData() {
  ItemDraggable::ResetData();
  SetBagState(false);
}

void PetResortPoopBagItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PoopBagSaveData>("a poop bag", *this, data);
  // Runs before the flag is set, so that the saved value has the last word on whether the bag is
  // tied.
  ItemDraggable::ApplySaveData(data);
  Packed = record->Packed;  // set first, so that SetBagState plays no sound
  SetBagState(Packed);
}

std::shared_ptr<SaveData> PetResortPoopBagItem::GetSaveData() {
  auto record = Extend<PoopBagSaveData>(ItemDraggable::GetSaveData());
  record->Packed = Packed;
  return record;
}

// Pet box

void PetResortPetBoxSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isOpen", isOpen);
}

void PetResortPetBoxItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("openObject", openObject)("closeObject", closeObject)("petArea", petArea)("bowlArea", bowlArea);
  d("isOpen", isOpen);
}

void PetResortPetBoxItem::Initialize() {
  ItemDraggable::Initialize();
  SetBoxState(isOpen);
}

// Only shows a state and doesn't store it. Callers that change the box set isOpen themselves,
// since saving and ToggleOwnedAreas read that field.
void PetResortPetBoxItem::SetBoxState(bool opened) {
  if (openObject) openObject->SetActive(opened);
  if (closeObject) closeObject->SetActive(!opened);
  for (ActionAreaAttach* area : {petArea.Get(), bowlArea.Get()}) {
    if (!area) continue;
    // The areas of a closed box are both hidden and switched off, so a pet or bowl can't be put in
    // until the box is opened.
    area->ToggleArea(opened ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
    area->Transform().SetActive(opened);
  }
}

// Keeps a closed box closed when its areas are activated.
void PetResortPetBoxItem::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleOwnedAreas(state, withChildren);
  if (!isOpen) SetBoxState(false);
}

void PetResortPetBoxItem::AnswerTap() {
  isOpen = !isOpen;
  SetBoxState(isOpen);
}

void PetResortPetBoxItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  // Set before the base call below, so that ToggleOwnedAreas already finds the saved value if the
  // areas are toggled there.
  isOpen = RecordOf<PetResortPetBoxSaveData>("a pet box", *this, data)->isOpen;
  SetBoxState(isOpen);
  ItemDraggable::ApplySaveData(data);  // must come last, as the areas of a wrapped box can't be opened
}

std::shared_ptr<SaveData> PetResortPetBoxItem::GetSaveData() {
  auto record = Extend<PetResortPetBoxSaveData>(ItemDraggable::GetSaveData());
  record->isOpen = isOpen;
  return record;
}

}  // namespace QX::Vesk::Lurra
