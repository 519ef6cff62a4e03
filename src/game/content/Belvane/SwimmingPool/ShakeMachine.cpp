/*
 * Mixes a milkshake of one kind and pours it into a cup. Mix shows the kind and starts a timer;
 * when it ends, OnMixed tries to pour. If no suitable cup is on the tray, the milkshake waits in
 * the mixer until OnCupCame tries again. Mixing and pouring share one pending step, so at most one
 * of them runs at a time. Rest empties the mixer after pouring.
 */
#include "game/content/Belvane/SwimmingPool/ShakeMachine.h"

#include <algorithm>

#include "game/content/Belvane/SwimmingPool/PoolThings.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float PourTime = 0.7f;

Color ColourOf(ShakeCategory category) {
  switch (category) {
    case ShakeCategory::Strawberry: return {0.98f, 0.62f, 0.70f, 1};
    case ShakeCategory::Orange: return {1, 0.76f, 0.42f, 1};
    case ShakeCategory::Chocolate: return {0.73f, 0.50f, 0.38f, 1};
    case ShakeCategory::None: break;
  }
  return White;
}

ShakeCategory ShakeOf(const ItemConsumable& food) {
  switch (food.FoodType()) {
    case FoodItemTypes::Orange:
    case FoodItemTypes::Banana: return ShakeCategory::Orange;
    case FoodItemTypes::Chocolate:
    case FoodItemTypes::Cookie: return ShakeCategory::Chocolate;
    // Any food not listed above makes a strawberry milkshake.
    default: return ShakeCategory::Strawberry;
  }
}

}  // namespace

void ShakeSVG::Describe(Description& d) { d("Category", Category)("Asset", Asset); }

void SwimmingPoolShakeMachine::Describe(Description& d) {
  Component::Describe(d);
  d("tray", tray)("jar", jar)("shakes", shakes)("mixer", mixer)("stream", stream)("animation", animation);
  d("soundName", soundName)("pourSoundName", pourSoundName)("mixTime", mixTime)("Mix", &SwimmingPoolShakeMachine::Mix);
}

void SwimmingPoolShakeMachine::Initialize() {
  Rest();
  if (tray) tray->OnItemInPosition.AddOnce(this, &SwimmingPoolShakeMachine::OnCupCame);
  if (jar) jar->OnItemInPosition.AddOnce(this, &SwimmingPoolShakeMachine::OnFoodCame);
}

void SwimmingPoolShakeMachine::Rest() {
  Show(ShakeCategory::None);
  if (stream) stream->SetEnabled(false);
}

void SwimmingPoolShakeMachine::Show(ShakeCategory category) {
  // Stored before the check for a picture, so a machine without a mixer picture can still pour.
  mixed = category;
  if (!mixer) return;
  const auto look = std::ranges::find(shakes, category, &ShakeSVG::Category);
  // A kind without an entry in the list hides the mixer's picture, but it stays mixed and can be
  // poured.
  mixer->SetEnabled(look != shakes.end());
  if (look != shakes.end()) mixer->picture = look->Asset;
}

void SwimmingPoolShakeMachine::Mix(int category) {
  if (nextStep.Running()) return;
  Show(static_cast<ShakeCategory>(category));
  if (animation) animation->Play("Mix");
  soundId = PlaceSounds::Play(soundName, Owner());
  nextStep = InvokeHelper::Invoke(this, &SwimmingPoolShakeMachine::OnMixed, mixTime);
}

void SwimmingPoolShakeMachine::OnFoodCame(ActionAreaAttach* area, ItemDraggable* item) {
  auto* food = ThingAs<ItemConsumable>(item);
  if (!food) return;
  area->InterruptAction(food);
  food->Consume();
  // Food may arrive during mixing or pouring. Mix refuses to start while a step is pending, so
  // that step has to be cancelled first.
  Abort();
  Mix(static_cast<int>(ShakeOf(*food)));
}

void SwimmingPoolShakeMachine::Abort() {
  InvokeHelper::CancelInvoke(nextStep);
  PlaceSounds::Stop(soundId);
  if (animation) animation->Stop();
  Rest();
}

void SwimmingPoolShakeMachine::OnMixed() {
  PlaceSounds::Stop(soundId);
  // Cleared before TryPour, which may find no cup. The machine then counts as idle, so a later cup
  // or a new Mix is accepted.
  nextStep = {};
  TryPour();
}

void SwimmingPoolShakeMachine::OnCupCame(ActionAreaAttach*, ItemDraggable*) {
  // A cup that comes during mixing is filled by OnMixed instead.
  if (!nextStep.Running()) TryPour();
}

void SwimmingPoolShakeMachine::TryPour() {
  const auto held = tray ? tray->PossessedObjects() : std::vector<SaveableObject*>{};
  auto* cup = held.empty() ? nullptr : ThingAs<ItemDrinkable>(held.front());
  if (!cup || !cup->IsConsumable() || mixed == ShakeCategory::None) return;
  const Color colour = ColourOf(mixed);
  cup->Consume();  // empties the cup
  cup->Fill(colour, false);
  // This has to follow Fill, which marks the content as an ordinary drink. Other drinkables just
  // keep the colour.
  if (auto* shakeCup = ThingAs<SwimmingPoolShakeCup>(cup)) shakeCup->FillShake();
  PlaceSounds::Play(pourSoundName, Owner());
  if (stream) {
    stream->color = colour;
    stream->SetEnabled(true);
  }
  // The kind stays set while the stream is visible, and the pending step prevents a second pour.
  // Rest then clears it, so one mix fills one cup.
  nextStep = InvokeHelper::Invoke(this, &SwimmingPoolShakeMachine::Rest, PourTime);
}

}  // namespace QX::Vesk::Belvane
