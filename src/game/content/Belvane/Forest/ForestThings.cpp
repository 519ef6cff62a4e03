/*
 * Runs the soup pot, the fire extinguisher and the floating swimming ring. A pot is driven by
 * Toggle(): cooking tints the water with new kinds of food, notes these kinds in `coloursInIt`,
 * and starts a chain of delayed bubble animations that goes on while `isCooking` is true. Both the
 * colour and the noted kinds are saved, so food that has already coloured the soup doesn't do so
 * again after loading. The extinguisher swaps two pictures and runs an effect during a drag. The
 * ring has an endless tween that is paused on land.
 */
#include "game/content/Belvane/Forest/ForestThings.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/math/Random.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float Brighter = 1.5f;
constexpr size_t MostColours = 12;  // after so many kinds of food, the soup is red, and other foods hardly change it
constexpr float ShortestWait = 0.5f, LongestFirstWait = 2, LongestWait = 1;

// Food without a kind is skipped, and a kind that is already listed isn't added again, so the size
// of the list is the number of different kinds.
void Note(const ItemDraggable& food, std::vector<FoodItemTypes>& kinds) {
  const auto kind = food.KindOfFood();
  if (kind && std::ranges::find(kinds, *kind) == kinds.end()) kinds.push_back(*kind);
}

// Multiplying two colours darkens them, and this makes up for it: water 0.8 times food 0.5 gives
// 0.4, which becomes 0.6. The result can exceed 1, and alpha is scaled too.
Color Brighten(Color c) { return {c.r * Brighter, c.g * Brighter, c.b * Brighter, c.a * Brighter}; }

}  // namespace

// Pots

void ForestPotSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("soupColor", soupColor)("cookedFood", cookedFood);
}

void ItemBelvaneForestPot::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("cookArea", cookArea)("waterSVGs", waterSVGs)("cookingAnimations", cookingAnimations)("defaultColor", defaultColor);
  d("Toggle", &ItemBelvaneForestPot::Toggle);
}

void ItemBelvaneForestPot::Initialize() {
  ItemDraggable::Initialize();
  if (drag) drag->SetEnabled(true);
  UpdateWaterColor(defaultColor);
  allWasCooked = false;
  coloursInIt.clear();
  for (auto& bubble : cookingAnimations)
    if (bubble) bubble->OnComplete.AddOnce(this, &ItemBelvaneForestPot::OnBubbleAnimationComplete);
  // This also sets `isCooking` to false, so the pot stays quiet until Toggle(true).
  ClearInvokeDic();
}

void ItemBelvaneForestPot::UpdateWaterColor(Color c) {
  for (auto& water : waterSVGs)
    if (water) water->color = c;
  for (auto& bubble : cookingAnimations)
    if (bubble && bubble->SvgRender()) bubble->SvgRender()->color = Brighten(c);
}

// The first water picture is the store of the current colour; there is no separate field for it.
Color ItemBelvaneForestPot::SoupColor() const { return waterSVGs.empty() || !waterSVGs[0] ? defaultColor : waterSVGs[0]->color; }

Color ItemBelvaneForestPot::GetWaterColor() const {
  Color color = SoupColor();
  for (auto* object : cookArea ? cookArea->PossessedObjects() : std::vector<SaveableObject*>()) {
    auto* food = ThingAs<ItemConsumable>(object);
    if (food && std::ranges::find(coloursInIt, food->FoodType()) == coloursInIt.end())
      color = Brighten(color * food->FoodColor());
  }
  // Brighter colours would look white, and other foods could no longer change them.
  return {Clamp01(color.r), Clamp01(color.g), Clamp01(color.b), Clamp01(color.a)};
}

void ItemBelvaneForestPot::Toggle(bool isCook) {
  isCooking = isCook;
  isCook ? TryToCook() : StopCook();
}

void ItemBelvaneForestPot::TryToCook() {
  // The colour must be worked out before the foods are noted. The other way round, GetWaterColor()
  // would find them all in `coloursInIt` and leave the soup as it is.
  UpdateWaterColor(GetWaterColor());
  for (auto* object : cookArea ? cookArea->PossessedObjects() : std::vector<SaveableObject*>())
    if (auto* food = ThingAs<ItemConsumable>(object)) Note(*food, coloursInIt);
  for (auto& bubble : cookingAnimations) BubbleSoon(bubble, LongestFirstWait);
}

void ItemBelvaneForestPot::BubbleSoon(OstrelSVGAnimator* animator, float longestWait) {
  if (!animator) return;
  // The key is the object's name, so bubbles that share a name would cancel each other's waiting
  // start. At the first use, this adds an empty handle.
  auto& pending = invokeDic[animator->Name()];
  InvokeHelper::CancelInvoke(pending);
  pending = InvokeHelper::Invoke(this, &ItemBelvaneForestPot::PlayBubbleAnimation, animator, Random::Range(ShortestWait, longestWait));
}

void ItemBelvaneForestPot::PlayBubbleAnimation(OstrelSVGAnimator* animator) { animator->Restart(); }

void ItemBelvaneForestPot::OnBubbleAnimationComplete(OstrelSVGAnimator* animator) {
  // This check ends the chain: a bubble that is still playing when cooking stops isn't scheduled
  // again.
  if (isCooking) BubbleSoon(animator, LongestWait);
}

void ItemBelvaneForestPot::StopCook() {
  isCooking = false;
  for (auto& [name, pending] : invokeDic) InvokeHelper::CancelInvoke(pending);
}

void ItemBelvaneForestPot::ClearInvokeDic() {
  StopCook();
  invokeDic.clear();
}

void ItemBelvaneForestPot::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // While the place opens, food from an older save is noted before TryToCook() can see it.
  // Otherwise it would tint the restored soup a second time.
  if (allWasCooked && IsPlaceOpening()) Note(*item, coloursInIt);
  if (isCooking) TryToCook();
}

std::shared_ptr<SaveData> ItemBelvaneForestPot::GetSaveData() {
  auto record = Extend<ForestPotSaveData>(ItemDraggable::GetSaveData());
  // If no food can change the soup any more, a pot that is left without food has fresh water at the next visit.
  const bool isFresh = coloursInIt.size() >= MostColours && cookArea && cookArea->PossessedObjects().empty();
  record->soupColor = isFresh ? defaultColor : SoupColor();
  // A fresh pot gets an empty list, not a missing one, because ApplySaveData() takes a missing
  // list as the sign of an older save.
  record->cookedFood = isFresh ? std::vector<FoodItemTypes>() : coloursInIt;
  return record;
}

void ItemBelvaneForestPot::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ForestPotSaveData>("a pot", *this, data);
  ItemDraggable::ApplySaveData(data);
  UpdateWaterColor(record->soupColor);
  coloursInIt = record->cookedFood.value_or(std::vector<FoodItemTypes>());
  // SoupColor() reads the picture, so UpdateWaterColor() must have run before. An older save with
  // the default colour counts as uncooked, and its food may still tint the water.
  allWasCooked = !record->cookedFood && SoupColor() != defaultColor;
}

void ItemBelvaneForestPot::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  StopCook();
}

void ItemBelvaneForestPot::Reset() {
  ItemDraggable::Reset();
  UpdateWaterColor(defaultColor);
  ClearInvokeDic();
}

// Fire extinguishers

void ItemBelvaneForestExtinguisher::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgIdle", svgIdle)("svgRunning", svgRunning)("effect", effect);
}

void ItemBelvaneForestExtinguisher::ToggleState(bool isOn) {
  if (svgIdle) svgIdle->SetActive(!isOn);
  if (svgRunning) svgRunning->SetActive(isOn);
}

void ItemBelvaneForestExtinguisher::Initialize() {
  ItemDraggable::Initialize();
  ToggleState(false);
}

void ItemBelvaneForestExtinguisher::StopSpraying() {
  if (effect) effect->Stop();
  ToggleState(false);
}

void ItemBelvaneForestExtinguisher::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (effect) effect->Play();
  ToggleState(true);
}

void ItemBelvaneForestExtinguisher::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  StopSpraying();
}

void ItemBelvaneForestExtinguisher::Reset() {
  ItemDraggable::Reset();
  StopSpraying();
}

// Swimming rings

void BelvaneForestSwimRingTweenFloating::Describe(Description& d) {
  Component::Describe(d);
  d("distance", distance)("duration", duration);
}

void BelvaneForestSwimRingTweenFloating::Start() {
  // Ends earlier tweens of this object, so that two of them can't move it at once.
  tween::Kill(&Owner());
  // The ring sinks by `distance` from its starting height and comes back, without end. With the
  // defaults, it goes down 0.1 in one second and up again in the next.
  floating = tween::MoveLocalY(&Owner(), Owner().LocalPosition().y - distance, duration).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
}

void BelvaneForestSwimRingTweenFloating::Update() {
  // A ring with no ItemDraggable above it counts as afloat, wherever it is. One that has it floats
  // while a diving area is also above it.
  const bool isAshore = Owner().GetAbove<ItemDraggable>() && !Owner().GetAbove<ActionAreaDivingBase>();
  isAshore ? floating.Pause() : floating.Play();
}

}  // namespace QX::Vesk::Belvane
