/*
 * Lets a pet eat, drink and hold toys with its mouth. WouldTake filters what is offered,
 * TriggerAction makes the pet look happy, and OnItemPositioned does the rest once the item is in
 * place: a toy makes the pet call and wag its tail, while a meal goes through ConsumeConsumables
 * to Eat or DrinkUp. EatFrom and Drink are separate ways in, for bowls beside the pet and for
 * bottles, so they check for sleep themselves. `meal` receives swallowed food and falling dishes,
 * and is finished before the place is saved.
 */
#include "game/core/pets/ActionAreaPetMouth.h"

#include <algorithm>

#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetFoodBowl.h"
#include "game/core/pets/ItemPetToy.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemGeneralDrinkable.h"
#include "game/core/items/food/ServedMeal.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float FallTime = 0.5f, GladTime = 1;
// Each turn of a wagging tail: duration in seconds, and angle in degrees.
constexpr float WagTime = 0.11f, WagAngle = 16;
constexpr int Wags = 6;

/// True if the pet can eat or drink something from the item. A pet's bowl counts if it has food, although that food is hidden.
bool HoldsAMeal(ItemDraggable* item) {
  auto* bowl = ThingAs<ItemPetFoodBowl>(item);
  return bowl ? bowl->HasFood() : ActionAreaAnimalMouth::ContainsConsumables(item);
}

void PlaySound(const char* name, SceneObject& at) {
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound(name, &at, true);
}

void Wag(PetVisual& pet) {
  if (!pet.extraBody) return;
  SceneObject* tail = &pet.extraBody->Owner();
  // Stops a wag that is still running, so that two sequences don't turn the same tail. Each wag
  // ends at angle 0, so the tail comes to rest straight after 6 * 2 * 0.11 = 1.32 seconds.
  tween::Kill(tail);
  auto wagging = Sequence::Create();
  for (int i = 0; i < Wags; ++i)
    for (const float angle : {WagAngle, 0.0f}) wagging.Append(tween::RotateLocal(tail, {0, 0, angle}, WagTime));
  wagging.SetTarget(tail);
}

}  // namespace

void ActionAreaPetMouth::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("eatEffect", eatEffect)("drinkEffect", drinkEffect)("petVisual", petVisual)("floorPoint", floorPoint);
  d("parentPet", parentPet)("drinkItemTypes", drinkItemTypes);
}

void ActionAreaPetMouth::Initialize() {
  ActionAreaSwap::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &ActionAreaPetMouth::OnScenePreparingSave);
}

// Accepting items

bool ActionAreaPetMouth::Likes(ItemDraggable* item) const {
  // Only meals must pass the test for reachable food. Toys skip it.
  return (HoldsAMeal(item) && IsFoodReachable(*item, *this)) || ThingAs<ItemPetToy>(item);
}

bool ActionAreaPetMouth::WouldTake(ItemDraggable* item) {
  return !petVisual->IsSleeping() && Likes(item) && ActionAreaSwap::WouldTake(item);
}

bool ActionAreaPetMouth::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (!ActionAreaSwap::TriggerAction(item, useTween, desiredPosition)) return false;
  // OnActionInterrupted sets the face back to Normal when the mouth lets go of the item. EatFrom
  // holds nothing, so it passes GladTime instead of 0.
  petVisual->SetFace(ItemPetFaceType::Happy, 0);
  return true;
}

Vec2 ActionAreaPetMouth::GetAnimalTargetPositionOffset(ItemDraggable* item) {
  const Vec2 offset = ActionAreaSwap::GetAnimalTargetPositionOffset(item);
  auto* toy = ThingAs<ItemPetToy>(item);
  if (!toy) return offset;
  const SceneObject& mouth = slotAttachPoint ? *slotAttachPoint : Transform();
  // Shifts a toy so that its attach point, not its origin, lies in the mouth. Subtracting the
  // mouth's position leaves the offset in world units: with an attach offset of (0.2, 0) and an
  // unrotated mouth of scale 2, the toy goes 0.4 to the left.
  return offset - (mouth.ToWorld(Vec3(toy->MouthAttachOffset())) - mouth.Position()).XY();
}

void ActionAreaPetMouth::OnItemPositioned(ItemDraggable* item) {
  ActionAreaSwap::OnItemPositioned(item);
  // Toys that are put back into the mouth while a place opens cause neither a call nor a wag.
  if (ThingAs<ItemPetToy>(item) && !IsPlaceOpening()) {
    if (parentPet) parentPet->PlaySound();
    Wag(*petVisual);
  }
  if (!HoldsAMeal(item)) return;
  ConsumeConsumables(item, this);
  // Food given directly is swallowed whole in Eat, so nothing is left to fall. A bowl, plate or
  // cup remains and drops.
  if (!ThingAs<ItemConsumable>(item)) meal.LetFall(item, [=, this] { return GetFallDownTween(item); }, {&ActionAreaSwap::Info()});
  // Stands outside the recursion of ConsumeConsumables, so a plate with several things on it still
  // counts as one meal and leads to one poop.
  NotifyPetAte();
}

void ActionAreaPetMouth::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaSwap::OnActionInterrupted(item);
  if (petVisual) petVisual->SetFace(ItemPetFaceType::Normal, 0);
}

void ActionAreaPetMouth::ForceDropItemInMouth() {
  auto* item = FirstHeld(this);
  if (!item) return;
  InterruptAction(item);
  // Pet mouths are ignored in the search for a new area. Otherwise the item could go straight back
  // into this one.
  item->TryToAttach({&ActionAreaPetMouth::Info()});
}

// Eating and drinking

void ActionAreaPetMouth::ConsumeConsumables(ItemDraggable* item, ActionArea* holdingArea) {
  // `holdingArea` must be the area in which the food really lies, because that area has to let go
  // of it. For a plate with two biscuits, the loop below calls this method once for each biscuit
  // and passes the plate's area.
  if (auto* food = ThingAs<ItemConsumable>(item)) {
    food->ToggleObject(ObjectState::InActive, true);
    holdingArea->InterruptAction(food);
    return Eat(food);
  }
  // An empty cup doesn't return here but goes on to the loop, so things lying on it can still be
  // eaten.
  if (auto* drink = ThingAs<ItemGeneralDrinkable>(item); drink && drink->IsConsumable() && !drink->IsEmpty()) return DrinkUp(drink);
  for (auto* area : item->GetSaveableAreas())
    for (auto* onTop : ThingsToEatFrom(*area, *this)) ConsumeConsumables(onTop, area);
}

void ActionAreaPetMouth::EatFrom(ItemDraggable& bowl) {
  if (petVisual->IsSleeping() || !HoldsAMeal(&bowl)) return;
  petVisual->SetFace(ItemPetFaceType::Happy, GladTime);
  // Passing the mouth is harmless for a bowl: the recursion replaces it with the bowl's own area
  // before any food is released.
  ConsumeConsumables(&bowl, this);
  NotifyPetAte();
}

void ActionAreaPetMouth::Eat(ItemConsumable* food) {
  // The type and colour of the food are still read below, so Swallow must leave the object alive.
  meal.Swallow(food);
  petVisual->PlayEatAnimation();
  PlaySound(std::ranges::count(drinkItemTypes, food->FoodType()) ? SOUNDNAME_DRINKING : SOUNDNAME_EATING, Transform());
  if (eatEffect) eatEffect->Play(food->FoodColor(), 0);
}

void ActionAreaPetMouth::DrinkUp(ItemGeneralDrinkable* drink) {
  // Read before Consume, which may change what is in the cup.
  const Color color = drink->LiquidColor();
  if (parentPet) drink->OnDrunkBy(*parentPet);
  drink->Consume();
  PlaySound(drink->IsChewed() ? SOUNDNAME_EATING : SOUNDNAME_DRINKING, Transform());
  if (drinkEffect) drinkEffect->Play(color, 0);
}

void ActionAreaPetMouth::Drink(Color color) {
  // This is called in each step, so the running effect limits the gulps. A pet without a
  // drinkEffect ignores bottles. OnPetAte isn't raised, so bottles cause no poop.
  if (petVisual->IsSleeping() || !drinkEffect || drinkEffect->IsPlaying()) return;
  drinkEffect->Play(color, 0);
  PlaySound(SOUNDNAME_DRINKING, Transform());
  petVisual->PlayEatAnimation();
}

Sequence ActionAreaPetMouth::GetFallDownTween(ItemDraggable* item) {
  // Without a floorPoint, the item ends at the height of the mouth area itself. InBack makes it
  // rise a little before it drops.
  const float floor = (floorPoint ? *floorPoint : Transform()).Position().y;
  return Sequence::Create().Append(tween::MoveY(&item->Owner(), floor, FallTime).SetEase(Ease::InBack));
}

void ActionAreaPetMouth::OnScenePreparingSave() { meal.Finish(); }

}  // namespace QX::Vesk::Core
