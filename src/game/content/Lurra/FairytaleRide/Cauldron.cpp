/*
 * Runs a cauldron whose brew is coloured by what is put in, and bottles that carry this colour
 * away. Once the place is open, each thing that settles in the brew recolours it, except a pet,
 * which makes it blow up: the contents jump out, and the brew returns after a pause. A bottle
 * takes up the colour in the brew, and can pour it into a cauldron or pass its effect to whoever
 * drinks it. While a stopper is in, the colour waits in fillingColor until the bottle is opened.
 */
#include "game/content/Lurra/FairytaleRide/Cauldron.h"

#include "engine/drawing/Animation.h"
#include "engine/math/Random.h"
#include "game/content/Lurra/FairytaleRide/PotionMagic.h"
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {
namespace {

// In seconds: the jump out of the cauldron, the pause until the brew returns, and the delay before
// a poured potion colours the brew.
constexpr float JumpTime = 0.5f, EmptyTime = 5, PourTime = 0.5f;

}  // namespace

// Cauldron

void FairytaleRideCauldronArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("liquidSvg", liquidSvg)("petFallPoint", petFallPoint)("explodeEffect", explodeEffect)("defaultColor", defaultColor);
  d("appearWaterAnimation", appearWaterAnimation)("appearWaterAnimationName", appearWaterAnimationName);
}

void FairytaleRideCauldronArea::Initialize() {
  ActionAreaAttach::Initialize();
  isOpen = false;
  SetLiquidColor(defaultColor);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &FairytaleRideCauldronArea::OnSceneInitialized);
}

void FairytaleRideCauldronArea::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.Remove(this, &FairytaleRideCauldronArea::OnSceneInitialized);
  isOpen = true;
  PlaySound();
}

void FairytaleRideCauldronArea::PlaySound() { soundId = PlaceSounds::Play("FairyTailRide_Cauldron", Transform()); }
void FairytaleRideCauldronArea::StopSound() { PlaceSounds::Stop(soundId); }

void FairytaleRideCauldronArea::SetLiquidColor(Color color) {
  currentLiquidColor = color;
  // Each picture keeps its own alpha, so transparent layers of the liquid stay transparent.
  for (auto& liquid : liquidSvg)
    if (liquid) liquid->color = color.WithAlpha(liquid->color.a);
}

void FairytaleRideCauldronArea::SetLiquidState(bool active) {
  for (auto& liquid : liquidSvg)
    if (liquid) liquid->SetEnabled(active);
}

Color FairytaleRideCauldronArea::RandomColor() {
  // The upper bound is left out: part(100, 255) gives 100 to 254, which is about 0.39 to 0.996 as
  // a colour part.
  const auto part = [](int min, int below) { return static_cast<float>(Random::Range(min, below)) / 255; };
  return {part(100, 255), part(50, 200), part(1, 255), 1};
}

void FairytaleRideCauldronArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (!isOpen) return;  // while the place is loading, things don't change the brew
  if (ThingAs<ItemPet>(item)) return BlowUp();
  auto* ingredient = ThingAs<FairytaleRideMagicItem>(item);
  // Comes before the filling of a bottle, so that the bottle gets the new colour and not the
  // previous one. Things that aren't magic ingredients give a random colour.
  SetLiquidColor(ingredient ? ingredient->ItemColor() : RandomColor());
  auto* bottle = ThingAs<FairytaleRideMagicPotionItem>(item);
  if (bottle) bottle->Fill(currentLiquidColor, true);  // a corked bottle is filled when it is uncorked
}

void FairytaleRideCauldronArea::BlowUp() {
  const Vec3 middle = (petFallPoint ? *petFallPoint : Transform()).Position();
  // The items are detached when they land, not here, so the loop doesn't change the list that it
  // runs over.
  for (auto* object : PossessedObjects()) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!item) continue;
    // Each offset is a whole number from -2 to 1, so a middle at x = 3 gives landing points from 1
    // to 4.
    PetIntoTheCauldron(item, middle + Vec3(static_cast<float>(Random::Range(-2, 2)), static_cast<float>(Random::Range(-2, 2))));
  }
  PlaceSounds::Play("Fairytale_Blast", Transform());
  // The blast has the colour of the brew before the pet fell in, because OnItemPositioned returns
  // before it would recolour the liquid.
  if (explodeEffect) explodeEffect->Play(currentLiquidColor, 0);
  SetLiquidState(false);
  ToggleArea(ObjectState::InActive, true);
  StopSound();
  // The jumps take JumpTime, 0.5 seconds, so the items have landed long before the brew returns
  // after 5.
  InvokeHelper::Invoke(this, &FairytaleRideCauldronArea::AppearWater, EmptyTime);
}

void FairytaleRideCauldronArea::PetIntoTheCauldron(ItemDraggable* item, Vec3 fallPosition) {
  const float height = static_cast<float>(Random::Range(3, 6));
  auto jump = tween::Jump(&item->Owner(), fallPosition, height, 1, JumpTime);
  // As a placement, the jump also replaces the fall of a thing that hasn't reached the brew yet.
  SetPlacementTween(item, jump.OnComplete([cauldron = Ref(this), item = Ref(item), fallPosition] {
    // Both are tested because either may be gone by the time the jump ends.
    if (cauldron && item) cauldron->PetFallDownGround(item, fallPosition.XY());
  }));
}

void FairytaleRideCauldronArea::PetFallDownGround(ItemDraggable* item, Vec2 ground) {
  // If no area is found at the landing point, the item returns to its place in the cauldron and
  // stays attached there. Otherwise it must be detached first, before it can look for its new
  // area.
  if (!item->GetTargetAreaAtPosition(ground)) return PlaceAt(item, GetItemTargetPosition(Position().XY(), {}));
  InterruptAction(item);
  item->ToggleObject(ObjectState::Active, true);
  item->TryToAttach({}, ground);
}

void FairytaleRideCauldronArea::AppearWater() {
  SetLiquidState(true);
  // Stays 0 if there is no animation or it doesn't start; the area then opens without waiting for
  // it.
  float length = 0;
  if (appearWaterAnimation && appearWaterAnimation->Play(appearWaterAnimationName))
    length = appearWaterAnimation->Find(appearWaterAnimationName)->Length();
  // If canActiveArea is false, the liquid and its sound return, but the area stays closed.
  if (canActiveArea)
    InvokeHelper::Invoke([cauldron = Ref(this)] { if (cauldron) cauldron->ToggleArea(ObjectState::Active, true); }, length);
  PlaySound();
}

void FairytaleRideMagicItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("itemColor", itemColor);
}

// Potions

void FairytaleRideMagicPotionItem::Describe(Description& d) {
  ItemDrinkable::Describe(d);
  d("stopperArea", stopperArea)("pourEffect", pourEffect);
}

void FairytaleRideMagicPotionItem::Initialize() {
  ItemDrinkable::Initialize();
  if (!stopperArea) return;
  stopperArea->OnItemInPosition.AddOnce(this, &FairytaleRideMagicPotionItem::StopperAreaOnItemInPosition);
  stopperArea->OnItemDetached.AddOnce(this, &FairytaleRideMagicPotionItem::StopperAreaOnItemDetached);
}

void FairytaleRideMagicPotionItem::StopperAreaOnItemInPosition(ActionAreaAttach*, ItemDraggable* stopper) {
  isConsumable = false;
  hasStopper = true;
  if (stopper->EffectManager()) stopper->EffectManager()->SetCanWrap(false);
}

void FairytaleRideMagicPotionItem::StopperAreaOnItemDetached(ActionAreaAttach*, ItemDraggable* stopper) {
  isConsumable = true;
  // Must be cleared before the call of Fill below, which would otherwise just store the colour
  // again and leave the bottle unfilled.
  hasStopper = false;
  if (stopper->EffectManager()) stopper->EffectManager()->SetCanWrap(true);
  if (fillingColor) Fill(*fillingColor, true);
}

void FairytaleRideMagicPotionItem::OnDetachedFromArea(ActionArea* area) {
  ItemDrinkable::OnDetachedFromArea(area);
  // The waiting colour belongs to the brew in which the bottle stood. Without this, a corked
  // bottle that was taken out would still fill when it is opened elsewhere.
  fillingColor.reset();
}

// Returns false for a corked bottle, although its colour is remembered, and also if the base class
// refuses the filling. The effect is chosen just for a bottle that was really filled, so it
// matches the liquid.
bool FairytaleRideMagicPotionItem::Fill(Color color, bool playSound) {
  if (hasStopper) fillingColor = color;
  if (hasStopper || !ItemDrinkable::Fill(color, playSound)) return false;
  EffectType = EffectOfBrew(color);
  return true;
}

void FairytaleRideMagicPotionItem::OnDrunkBy(ItemDraggable& who) { ChangeByBrew(who, LiquidColor()); }

/// Drops the stopper, so that a child needn't know that bottles must be opened. It must not replace what the drinker holds or wears.
void FairytaleRideMagicPotionItem::Uncork() {
  if (auto* stopper = FirstHeld(stopperArea.Get())) LetFall(*stopperArea, *stopper, Position().y, {&ActionAreaSwap::Info()});
}

void FairytaleRideMagicPotionItem::OnHoveringOverArea(ActionArea* area) {
  ItemDrinkable::OnHoveringOverArea(area);
  const bool isMouth = dynamic_cast<ActionAreaAnimalMouth*>(area) || dynamic_cast<ActionAreaPetMouth*>(area);
  if (hasStopper && isMouth && CheckIfMeantFor(*area)) Uncork();
  // The area above a cauldron is recognised by the name of its object. If that is renamed in the
  // scene, bottles no longer pour there. The cauldron itself is searched for below the same
  // parent.
  if (area->Transform().Name() != "CauldronHoverArea") return;
  auto* beside = area->Transform().Parent();
  auto* cauldron = beside ? beside->GetBelow<FairytaleRideCauldronArea>() : nullptr;
  if (cauldron && !hasStopper && !IsEmpty() && CheckIfMeantFor(*area)) PourInto(*cauldron);
  Rotate();
}

void FairytaleRideMagicPotionItem::PourInto(FairytaleRideCauldronArea& cauldron) {
  // The colour is copied now, since the next line uses up the contents and the bottle may hold
  // something else after PourTime. The cauldron may be gone by then, hence the test.
  InvokeHelper::Invoke([cauldron = Ref(&cauldron), color = LiquidColor()] { if (cauldron) cauldron->SetLiquidColor(color); }, PourTime);
  Consume();
  if (pourEffect) pourEffect->Play(LiquidColor(), 0);
}

void FairytaleRideMagicPotionItem::Reset() {
  ItemDrinkable::Reset();
  hasStopper = false;
  fillingColor.reset();
}

}  // namespace QX::Vesk::Lurra
