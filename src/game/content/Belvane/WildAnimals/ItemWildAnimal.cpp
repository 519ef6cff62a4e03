/*
 * Keeps a small wild animal moving in a loop: TryToPlayRandomAnimation schedules a move,
 * PlayAnimationFromList starts it, and OnAnimationComplete shows the still picture and schedules
 * the next one. The loop can't start before the scene has been initialized. While the animal is
 * held, caught or frozen, its own moves are idle ones; a tap, unwrapping or release from ice asks
 * for a lively one with a call. Pictures, animations and collider sizes come from a catalogue,
 * looked up by animal type. The penguin adds a pulsing thought bubble to this loop until it has
 * been fed.
 */
#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"

#include <algorithm>

#include "common/sound/UnaskedSound.h"
#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Belvane {
namespace {

// The numbers 51 to 99 pass, so a free animal picks a lively move 49 times in 100.
constexpr int ActiveAbove = 50;               // an animal is lively if a random number from 0 to 99 is higher
constexpr float ShortestRest = 2, LongestRest = 3;
constexpr int MovesWithOneCall = 3;
constexpr int BubbleFrame = 32;

const char* CallOf(WildAnimalTypes type) {
  switch (type) {
    case WildAnimalTypes::Cockatoo:
    case WildAnimalTypes::Woodpecker: return "Woods_Bird";
    case WildAnimalTypes::Bee: return "Woods_Bee";
    default: return "";
  }
}

}  // namespace

// The catalogue of wild animals

void WildAnimalManager::WildAnimalAnimationData::Describe(Description& d) { d("SVGList", SVGList)("loopTimes", loopTimes); }
void WildAnimalManager::WildAnimalData::Describe(Description& d) {
  d("type", type)("idleAnimations", idleAnimations)("activeAnimations", activeAnimations)("customCollider", customCollider);
  d("colliderOffset", colliderOffset)("colliderSize", colliderSize)("treatPosition", treatPosition);
}
void WildAnimalManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("listWildAnimalData", listWildAnimalData);
}
WildAnimalManager& WildAnimalManager::Instance() { return ResourceManager::Catalogue<WildAnimalManager>(); }
// Returns a copy, so callers can't change the catalogue. If a type is listed twice, the first
// entry counts.
WildAnimalManager::WildAnimalData WildAnimalManager::GetWildAnimalData(WildAnimalTypes type) {
  const auto& list = Instance().listWildAnimalData;
  const auto found = std::ranges::find(list, type, &WildAnimalData::type);
  return found == list.end() ? WildAnimalData{} : *found;
}

void WildAnimalSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("wildAnimalType", wildAnimalType);
}

// Pictures

void ItemWildAnimal::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("wildAnimalType", wildAnimalType)("visual", visual)("svgAnimation", svgAnimation);
  d("catchingCheckCollider", catchingCheckCollider)("treatAreaCollider", treatAreaCollider)("treatPoint", treatPoint);
}

void ItemWildAnimal::Initialize() {
  ItemDraggable::Initialize();
  if (svgAnimation) svgAnimation->OnComplete.AddOnce(this, &ItemWildAnimal::OnAnimationComplete);
  // Moves wait for this event, because TryToPlayRandomAnimation does nothing until isInited is
  // set.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ItemWildAnimal::OnSceneInitialized);
  UpdateVisual();
}

void ItemWildAnimal::OnSceneInitialized() {
  isInited = true;
  TryToPlayRandomAnimation(false, false);
}

// Runs at the start and again when saved data brings the animal's type. Without a first idle
// picture it stops early and leaves the picture, the colliders and the treat point as they were.
void ItemWildAnimal::UpdateVisual() {
  currentData = WildAnimalManager::GetWildAnimalData(wildAnimalType);
  const auto* idle = currentData.idleAnimations.empty() ? nullptr : &currentData.idleAnimations[0];
  const auto still = idle && !idle->SVGList.empty() ? idle->SVGList[0].Get() : nullptr;
  if (!still) return Log::Error("Can't find " + NameOf(wildAnimalType) + "'s svg data.");
  normalSVG = still;
  if (svgAnimation) {
    svgAnimation->Stop();
    svgAnimation->SetFrames({still});
  }
  ShowStill();
  FitColliders(*still);
  if (treatPoint) treatPoint->SetLocalPosition(currentData.treatPosition);
}

void ItemWildAnimal::ShowStill() {
  if (visual) visual->picture = normalSVG;
}

void ItemWildAnimal::FitColliders(const engine::Picture& picture) {
  const Vec2 size = currentData.customCollider ? currentData.colliderSize : picture.Size();
  // The offset leads from the pivot to the middle of the picture. For a size of 2 by 1 and a pivot
  // at (1, 0) it is (0, 0.5).
  const Vec2 offset = currentData.customCollider ? currentData.colliderOffset : picture.Size() / 2 - picture.Pivot();
  if (effectManager) effectManager->SetItemCollider(size, offset);
  for (auto* box : {catchingCheckCollider.Get(), treatAreaCollider.Get()}) {
    if (!box) continue;
    box->size = size;
    box->offset = offset;
  }
}

// Animations and calls

void ItemWildAnimal::TryToPlayRandomAnimation(bool isForce, bool isActive) {
  // A running animation turns away even a forced move, so whoever needs one at once must stop the
  // animation first, as OnFishEaten does.
  if (!isInited || !svgAnimation || svgAnimation->IsPlaying()) return;
  CancelAnimationInvoke();
  float delay = 0;
  if (!isForce) {
    // The state is read when the move is scheduled, not when it starts. Methods that change it,
    // such as BeCatched, therefore cancel the waiting move and schedule a new one.
    const bool isFree = !isInHand && !isBeCatched && !isBeFrozen;
    isActive = isFree && Random::Range(0, 100) > ActiveAbove;
    delay = Random::Range(ShortestRest, LongestRest);
  }
  // The animal may be gone when the delay ends, hence the Ref and its check. The list is looked up
  // only then, so a change of currentData in the meantime is respected.
  animationInvoke = InvokeHelper::Invoke([animal = Ref(this), isActive] {
    if (animal) animal->PlayAnimationFromList(isActive ? animal->currentData.activeAnimations : animal->currentData.idleAnimations, isActive);
  }, delay);
  if (!isActive) return;
  // A forced move calls each time. Of the animal's own lively moves, only the third, sixth, ninth
  // and so on do. They are counted when scheduled, so a cancelled one counts too.
  if (isForce) soundInvoke = InvokeHelper::Invoke(this, &ItemWildAnimal::PlayActiveSound, delay);
  else if (++ownMoveCount % MovesWithOneCall == 0) soundInvoke = InvokeHelper::Invoke(this, &ItemWildAnimal::CallByItself, delay);
}

void ItemWildAnimal::PlayAnimationFromList(const std::vector<WildAnimalManager::WildAnimalAnimationData>& list, bool isActive) {
  IsPlayingActiveAnimation = isActive;
  if (list.empty() || !svgAnimation) return;
  const auto& animation = list[Random::Range(0, static_cast<int>(list.size()))];
  svgAnimation->SetFrames({animation.SVGList.begin(), animation.SVGList.end()});
  // A loopTimes of 3 or -1 loops, while 1 plays the frames once.
  svgAnimation->wrapMode = animation.loopTimes > 1 || animation.loopTimes == -1 ? WrapMode::LOOP : WrapMode::ONCE;
  svgAnimation->loops = animation.loopTimes;
  svgAnimation->Restart();
  if (isActive) OnActiveAnimationStart(this);
}

void ItemWildAnimal::OnAnimationComplete(OstrelSVGAnimator*) {
  if (IsPlayingActiveAnimation) {
    // Cleared before the event, so that listeners already see the lively animation as over.
    IsPlayingActiveAnimation = false;
    OnActiveAnimationFinished(this);
  }
  ShowStill();
  TryToPlayRandomAnimation(false, false);
}

void ItemWildAnimal::CancelAnimationInvoke() {
  InvokeHelper::CancelInvoke(animationInvoke);
  InvokeHelper::CancelInvoke(soundInvoke);
}

void ItemWildAnimal::PlayActiveSound() {
  // Nothing is heard if the friend the animal was last attached to is asleep or in the dock, or if
  // the animal is wrapped.
  const auto* limbs = parentAnimal ? parentAnimal->AnimalLimpManager() : nullptr;
  const bool isAsleep = limbs && limbs->CurrentPose() == AnimalPose::Sleep;
  if (AnimalDock::Holds(parentAnimal) || isAsleep || IsWrapped()) return;
  soundID = ThingSounds::Play(CallOf(wildAnimalType), Owner());
}

void ItemWildAnimal::CallByItself() {
  // Needs a name: an unnamed temporary would be destroyed before PlayActiveSound runs.
  const UnaskedSound softly;
  PlayActiveSound();
}

// Catching, carrying and wrapping

void ItemWildAnimal::BeCatched(ActionArea* area) {
  // Asked before the animal leaves its current area, so that a refusal changes nothing.
  if (!area->CanItemTriggerArea(this, false)) return;
  LeaveCurrentArea();
  if (!area->TriggerAction(this, true)) TryToAttach();
  // The waiting move may have been chosen while the animal was free. The new choice takes its
  // present state into account.
  CancelAnimationInvoke();
  TryToPlayRandomAnimation(false, false);
}

// The forced move doesn't look at isBeFrozen. Clearing it matters for later moves, which could
// otherwise only be idle.
void ItemWildAnimal::ReleaseFromFrozenCube() {
  isBeFrozen = false;
  TryToPlayRandomAnimation(true, true);
}

void ItemWildAnimal::LeaveCurrentArea() {
  // parentArea isn't cleared when the animal is taken away, so it only counts if it is still the
  // area that holds the animal.
  if (parentArea && parentArea == HoldingArea()) parentArea->InterruptAction(this);
}

void ItemWildAnimal::AnswerTap() {
  CancelAnimationInvoke();
  TryToPlayRandomAnimation(true, true);
}

void ItemWildAnimal::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  isInHand = true;
  parentAnimal = animal;
  // isInHand is already set here, so the move scheduled next is an idle one.
  CancelAnimationInvoke();
  TryToPlayRandomAnimation(false, false);
}

void ItemWildAnimal::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  isInHand = false;
}

void ItemWildAnimal::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  isBeDragging = true;
}

void ItemWildAnimal::OnTaken() {
  ItemDraggable::OnTaken();
  // Both flags describe the area the animal was in. OnAttachedToArea works them out afresh for the
  // next one.
  isBeFrozen = isBeCatched = false;
}

void ItemWildAnimal::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  isBeDragging = false;
}

void ItemWildAnimal::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  parentArea = area;
  parentAnimal = area->Transform().GetAbove<Animal>();
  isBeCatched = dynamic_cast<BelvaneButterflyArea*>(area);
  const auto* ice = dynamic_cast<IFreezesAnimals*>(area);
  // An area whose ice is already broken holds the animal without freezing it.
  isBeFrozen = ice && !ice->IsIceBroken();
}

void ItemWildAnimal::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  // Restoring a saved wrapping must not set off a move or a call.
  if (bySaveData) return;
  if (!wrapped) return TryToPlayRandomAnimation(true, true);
  CancelAnimationInvoke();
  ShowStill();
  // Cancelling only stops a call that is still waiting. One that is already sounding has to be
  // stopped by its ID.
  ThingSounds::Stop(soundID);
  soundID = -1;
}

void ItemWildAnimal::Reset() {
  ItemDraggable::Reset();
  // With isInited cleared, no move can be scheduled until OnSceneInitialized runs again.
  isInHand = isBeCatched = isBeDragging = isBeFrozen = isInited = false;
  parentArea = nullptr;
  parentAnimal = nullptr;
  CancelAnimationInvoke();
}

std::shared_ptr<SaveData> ItemWildAnimal::GetSaveData() {
  auto record = Extend<WildAnimalSaveData>(ItemDraggable::GetSaveData());
  record->wildAnimalType = wildAnimalType;
  return record;
}

void ItemWildAnimal::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<WildAnimalSaveData>("a wild animal", *this, data);
  ItemDraggable::ApplySaveData(data);
  wildAnimalType = record->wildAnimalType;
  // Must follow the assignment above, because it looks up pictures and collider sizes by
  // wildAnimalType.
  UpdateVisual();
}

// The penguin

void ItemBelvaneMountainPenguin::Describe(Description& d) {
  ItemWildAnimal::Describe(d);
  d("bubbleAnimation", bubbleAnimation)("beak", beak);
}

void ItemBelvaneMountainPenguin::Initialize() {
  ItemWildAnimal::Initialize();
  if (beak) beak->OnSwallowed.AddOnce(this, &ItemBelvaneMountainPenguin::OnFishEaten);
}

// Clears the way for an immediate lively move. An active bubbleTween would block it in the
// penguin's own TryToPlayRandomAnimation, and a running animation in the inherited one. With
// isHungry false, the bubble doesn't return during that move.
void ItemBelvaneMountainPenguin::OnFishEaten() {
  isHungry = false;
  bubbleTween.Kill();
  if (bubbleAnimation) bubbleAnimation->Owner().SetLocalScale({});
  if (svgAnimation) svgAnimation->Stop();
  TryToPlayRandomAnimation(true, true);
}

void ItemBelvaneMountainPenguin::TryToPlayRandomAnimation(bool isForce, bool isActive) {
  // While the bubble pulses, the body animation is paused and due to go on. A new move, even a
  // forced one, would replace its frames.
  if (!bubbleTween.IsActive()) ItemWildAnimal::TryToPlayRandomAnimation(isForce, isActive);
}

void ItemBelvaneMountainPenguin::PlayAnimationFromList(const std::vector<WildAnimalManager::WildAnimalAnimationData>& list, bool) {
  // Compares addresses, not contents: this only works because the caller passes the member itself
  // and not a copy.
  if (&list == &currentData.activeAnimations && svgAnimation)
    svgAnimation->OnFrameChange.AddOnce(this, &ItemBelvaneMountainPenguin::OnAnimationFrameChange);
  // Passing false keeps IsPlayingActiveAnimation false, so the penguin's lively animations don't
  // raise the start and finish events.
  ItemWildAnimal::PlayAnimationFromList(list, false);
}

void ItemBelvaneMountainPenguin::OnAnimationFrameChange(OstrelSVGAnimator* animator, int index) {
  if (index != BubbleFrame || !bubbleAnimation || !isHungry) return;
  animator->Pause();
  SceneObject& bubble = bubbleAnimation->Owner();
  bubble.SetLocalScale({1, 1, 1});
  bubbleAnimation->progress = 0;
  bubbleAnimation->UpdateMesh();
  // Four half-second steps, from 1 to 1.2 and back twice, take 2 seconds and end at normal size.
  // Then the paused animation goes on.
  bubbleTween = tween::Scale(&bubble, 1.2f, 0.5f).SetLoops(4, LoopKind::Yoyo).SetEase(Ease::InOutQuad)
                    .OnComplete([penguin = Ref(this)] {
                      if (!penguin) return;
                      penguin->svgAnimation->Play();
                      penguin->bubbleAnimation->Restart();
                    });
}

void ItemBelvaneMountainPenguin::Reset() {
  ItemWildAnimal::Reset();
  bubbleTween.Kill();
  // A fed penguin is hungry again after a reset, so its bubble can return.
  isHungry = true;
}

void ItemBelvaneMountainPenguin::OnDestroy() {
  ItemWildAnimal::OnDestroy();
  bubbleTween.Kill();
}

}  // namespace QX::Vesk::Belvane
