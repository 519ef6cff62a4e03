/*
 * Lets a friend eat and drink what is brought to the mouth. Likes decides what is accepted; after
 * the thing has arrived, ConsumeConsumables works through it and the food and drinks on it. Food
 * is taken out of its area and handed to `meal`, while a drink is consumed where it stands. What
 * isn't food itself, such as a cup, then falls towards a free hand or the floor. Eating, drinking
 * and tooth brushing share the friend's face, and a save has `meal` finish first.
 */
#include "game/core/items/food/ActionAreaAnimalMouth.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkableSpecialEffectPlayer.h"
#include "game/core/items/food/ItemGeneralDrinkable.h"
#include "game/core/items/food/ServedMeal.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float BiteTime = 0.25f, ChewTime = 0.5f;
constexpr float SmileTime = 1, BrushTime = 1;
constexpr float HurriedFall = 0.1f;
constexpr float BelowFeet = 0.1f;

int PlaySound(const char* name, SceneObject& at) {
  auto* sounds = ItemSoundManager::Instance();
  // Without a sound manager the result is -1, which DoEatAction takes as "no eating sound yet".
  return sounds ? sounds->PlayCustomItemSound(name, &at, true) : -1;
}

}  // namespace

void ActionAreaAnimalMouth::Describe(Description& d) {
  ActionArea::Describe(d);
  d("parentAnimal", parentAnimal)("animalHandSlots", animalHandSlots)("eatEffect", eatEffect)("drinkEffect", drinkEffect);
  d("toothBrushEffect", toothBrushEffect)("fallDownDuration", fallDownDuration)("drinkableEffect", drinkableEffect);
  d("drinkItemTypes", drinkItemTypes);
}

void ActionAreaAnimalMouth::Initialize() {
  ActionArea::Initialize();
  if (auto* visual = parentAnimal ? parentAnimal->Get<AnimalVisual>() : nullptr)
    visual->OnFaceTypeChanged.AddOnce(this, &ActionAreaAnimalMouth::OnFaceChanged);
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &ActionAreaAnimalMouth::OnScenePreparingSave);
}

Vec2 ActionAreaAnimalMouth::Lips() const { return (drinkEffect ? drinkEffect->Position() : Position()).XY(); }

// Accepting food and drinks

bool ActionAreaAnimalMouth::ContainsConsumables(ItemDraggable* parent) {
  if (parent->AsAnimal()) return false;  // food in a friend's hand doesn't count
  if (auto* food = ThingAs<ItemConsumable>(parent); food && food->CanConsume()) return true;
  if (auto* drink = ThingAs<ItemGeneralDrinkable>(parent); drink && drink->IsConsumable() && !drink->IsEmpty()) return true;
  // Searches down through things on things: a tray with a plate that holds a cake counts, as long
  // as each area on the way is Active.
  for (auto* area : parent->GetSaveableAreas()) {
    if (area->CurrentState() != ObjectState::Active) continue;
    for (auto* object : area->PossessedObjects())
      if (auto* thing = dynamic_cast<ItemDraggable*>(object); thing && ContainsConsumables(thing)) return true;
  }
  return false;
}

bool ActionAreaAnimalMouth::Likes(ItemDraggable* item) const { return ContainsConsumables(item) && IsFoodReachable(*item, *this); }

bool ActionAreaAnimalMouth::WouldTake(ItemDraggable* item) { return Likes(item) && ActionArea::WouldTake(item); }

/// Returns false for things that the mouth doesn't like. The base class would offer them to another area, `fallbackArea`.
bool ActionAreaAnimalMouth::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  return item && Likes(item) && ActionArea::TriggerAction(item, useTween, desiredPosition);
}

void ActionAreaAnimalMouth::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  if (Likes(item)) ToggleAnimalFace(true, BiteTime);
}

Sequence ActionAreaAnimalMouth::DoPlaceSequence(ItemDraggable* item) {
  return ItemTweener::MoveItemDraggable(item, {}, true, ArrivalCallback());
}

void ActionAreaAnimalMouth::OnItemPositioned(ItemDraggable* item) {
  // The movement to the mouth must end first, or it would work against the fall that may start
  // below.
  TryKillItemDraggableSequence(item);
  ConsumeConsumables(item, this);
  // Food has already gone to `meal` by now. The fall is passed as a function, so the free hand is
  // looked for when `meal` calls it and not here.
  if (!ThingAs<ItemConsumable>(item)) meal.LetFall(item, [=, this] { return GetFallDownTween(item); });
}

void ActionAreaAnimalMouth::ConsumeConsumables(ItemDraggable* consumable, ActionArea* parentArea) {
  if (auto* food = ThingAs<ItemConsumable>(consumable)) {
    food->ToggleObject(ObjectState::InActive, true);
    // Food must be released by the area that holds it. For the thing brought to the mouth this is
    // the mouth itself; for food on a plate it is the plate's area, which the recursion below
    // passes on.
    parentArea->InterruptAction(food);
    return DoEatAction(food);
  }
  if (auto* drink = ThingAs<ItemGeneralDrinkable>(consumable); drink && drink->IsConsumable() && !drink->IsEmpty()) {
    DoDrinkAction(drink);
    if (parentAnimal) drink->OnDrunkBy(*parentAnimal);
    // Consume comes last, because the steps before it still read the drink's colour and effect
    // type.
    drink->Consume();
  }
  // This also runs after a drink, so food on a cup is eaten in the same go.
  for (auto* area : consumable->GetSaveableAreas())
    for (auto* onTop : ThingsToEatFrom(*area, *this)) ConsumeConsumables(onTop, area);
}

// Eating and drinking

Routine ActionAreaAnimalMouth::Chew() {
  // Two bites of 0.5 seconds each, with the happy face requested for the first 0.25 of each: one
  // second in all.
  for (int bites = 0; bites < 2; ++bites) {
    ToggleAnimalFace(true, BiteTime);
    co_await Seconds(ChewTime);
  }
}

void ActionAreaAnimalMouth::DoEatAction(ItemConsumable* item) {
  // A further piece starts the chewing afresh, so two routines never set the face at the same
  // time.
  eatCoroutine.Stop();
  eatCoroutine = StartRoutine(Chew());

  meal.Swallow(item);
  auto* sounds = ItemSoundManager::Instance();
  // While the last eating sound is still playing, no new one starts. A plate with three pieces,
  // eaten in one go, thus gives one sound and not three.
  if (eatingSoundID == -1 || !sounds || !sounds->IsSoundPlaying(eatingSoundID))
    eatingSoundID = PlaySound(std::ranges::count(drinkItemTypes, item->FoodType()) ? SOUNDNAME_DRINKING : SOUNDNAME_EATING, Transform());
  if (eatEffect && !eatEffect->IsPlaying()) eatEffect->Play(item->FoodColor(), 0);
}

void ActionAreaAnimalMouth::DoDrinkAction(ItemGeneralDrinkable* drinkable) {
  ToggleAnimalFace(true, SmileTime);
  PlaySound(drinkable->IsChewed() ? SOUNDNAME_EATING : SOUNDNAME_DRINKING, Transform());
  if (drinkEffect) drinkEffect->Play(drinkable->LiquidColor(), 0);
  if (!drinkableEffect) return;
  Log::Info("play effect " + NameOf(drinkable->EffectType));
  drinkableEffect->PlayEffect(drinkable->EffectType, drinkable->LiquidColor());
}

void ActionAreaAnimalMouth::Drink(Color color) {
  // Unlike DoDrinkAction, this does nothing while the effect is still playing, so repeated calls
  // don't restart the effect or stack up sounds.
  if (!drinkEffect || drinkEffect->IsPlaying()) return;
  drinkEffect->Play(color, 0);
  ToggleAnimalFace(true, SmileTime);
  PlaySound(SOUNDNAME_DRINKING, Transform());
}

Sequence ActionAreaAnimalMouth::GetFallDownTween(ItemDraggable* previousItemDraggable) {
  SceneObject* object = &previousItemDraggable->Owner();
  // The floor is taken from the friend's own position: at a height of 3, things fall to 2.9.
  const float floor = (parentAnimal ? parentAnimal->Position() : Position()).y - BelowFeet;
  const auto way = [](Tween tween) { return Sequence::Create().Append(tween.SetEase(Ease::InBack)); };
  // While a place loads, the fall takes only 0.1 seconds and free hands are passed over.
  if (VeskLoader::IsLoading()) return way(tween::MoveY(object, floor, HurriedFall));
  // The first empty hand in the list wins. It only gives the target of the movement; the thing
  // isn't attached to it here.
  for (ActionAreaAttach* hand : animalHandSlots)
    if (hand && hand->PossessedObjects().empty()) return way(tween::Move(object, hand->Position(), fallDownDuration));
  return way(tween::MoveY(object, floor, fallDownDuration));
}

void ActionAreaAnimalMouth::OnScenePreparingSave() { meal.Finish(); }

// The friend's face

void ActionAreaAnimalMouth::ToggleAnimalFace(bool isHappy, float time) {
  auto* visual = parentAnimal ? parentAnimal->AnimalVisual() : nullptr;
  // A sleeping friend keeps the sleeping face, whatever is eaten, drunk or held to the mouth.
  if (visual && visual->GetAnimalFaceType() != AnimalFaceType::Sleeping)
    visual->SetFace(isHappy ? AnimalFaceType::Happy : AnimalFaceType::Normal, time);
}

void ActionAreaAnimalMouth::ToggleToothBrushEffect(bool enabled) {
  if (!toothBrushEffect) return;
  // Each call cancels the pending switch-off, and a call with `true` sets a new one below. Calls
  // at 0 and 0.6 seconds thus keep the effect on until 1.6.
  toothpasteCoroutine.Stop();
  if (!enabled) {
    toothBrushEffect->Stop();
    return ToggleAnimalFace(false, 0);
  }
  if (!toothBrushEffect->IsPlaying()) {
    toothBrushEffect->Play(0);
    ToggleAnimalFace(true, 0);
  }
  toothpasteCoroutine = InvokeExtensions::Invoke(this, [this] { ToggleToothBrushEffect(false); }, BrushTime);
}

void ActionAreaAnimalMouth::OnFaceChanged(AnimalFaceType face) {
  // A friend who falls asleep stops brushing at once, without waiting for the rest of `BrushTime`.
  if (face == AnimalFaceType::Sleeping && toothBrushEffect && toothBrushEffect->IsPlaying()) ToggleToothBrushEffect(false);
}

}  // namespace QX::Vesk::Core
