/*
 * Gives food its picture, combines it into dishes, fries it and removes it when eaten. Kind and
 * look index, or the second food in the combination area, decide the picture; UpdateVisual works
 * it out anew and also sets the stain colour and the touch box. Whatever changes one of these
 * inputs must therefore call UpdateVisual afterwards. Eating takes the food and everything on it
 * out of their areas, hides them and reports them to the place.
 */
#include "game/core/items/food/ItemConsumable.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/FoodManager.h"
#include "game/core/items/food/ItemFoodVisualEffects.h"
#include "game/core/items/kinds/ItemBlot.h"
#include "game/core/items/kinds/ItemBlotPoolManager.h"
#include "game/core/items/kinds/PictureBox.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* CombinedSound = "CreateFood";
constexpr float EatTime = 1;

/// Returns the food's look at `index`, or its first one if the index is invalid. Null if it has none.
const FoodManager::BaseFoodSVGData* LookOf(FoodItemTypes kind, int index) {
  auto& looks = FoodManager::GetFoodItemData(kind).foodSVGs;
  // With two looks, index 1 is kept, while 2 or -1 falls back to 0.
  return looks.empty() ? nullptr : &looks[index >= 0 && index < static_cast<int>(looks.size()) ? static_cast<size_t>(index) : 0];
}

// Returns the index of the first fried look, or nothing if this kind can't be fried.
std::optional<int> FriedLookOf(FoodItemTypes kind) {
  auto& looks = FoodManager::GetFoodItemData(kind).foodSVGs;
  const auto fried = std::ranges::find(looks, true, &FoodManager::BaseFoodSVGData::isFried);
  return fried == looks.end() ? std::nullopt : std::optional(static_cast<int>(fried - looks.begin()));
}

/// Returns the look of the dish that the two foods make, if possible in the colour of one of them. Otherwise, the id of `food`
/// selects a look.
FoodManager::BaseFoodSVGData DishOf(ItemConsumable& food, const ItemConsumable& other) {
  // Tries the colour of `food` before that of `other`. If `food` is red and `other` green, a red
  // dish wins over a green one, and the green one is taken only if there is no red one.
  auto& looks = FoodManager::GetCombinedFoodSVGList(food.FoodType(), other.FoodType());
  for (const ItemConsumable* half : std::initializer_list<const ItemConsumable*>{&food, &other})
    if (auto* own = LookOf(half->FoodType(), half->FoodSVGIndex()))
      if (const auto alike = std::ranges::find(looks, own->foodColor, &FoodManager::BaseFoodSVGData::foodColor); alike != looks.end())
        return *alike;
  return FoodManager::GetCombinedFoodSVG(food.FoodType(), other.FoodType(), food.ChooseLookById(static_cast<int>(looks.size())));
}

}  // namespace

void ItemConsumable::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("foodType", foodType)("foodSVGIndex", foodSVGIndex)("visual", visual)("OnInited", OnInited);
}

// Initialisation

void ItemConsumable::Initialize() {
  ItemDraggable::Initialize();
  // Must come before UpdateVisual, which asks the combination area whether there is a second food.
  TryListenToCombineAction();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ItemConsumable::OnSceneInit);
  UpdateVisual();
}

void ItemConsumable::TryListenToCombineAction() {
  const auto areas = GetSaveableAreas();
  const auto found = std::ranges::find_if(areas, [](auto* area) { return area->GetClass().IsKindOf(ActionAreaCombineFood::Info()); });
  if (found == areas.end()) {
    combinationHolder = nullptr;
    return Log::Info("This food item does not possess a ActionAreaCombineFood. Please add this if this item is able to be combined with other food.");
  }
  // The class check above makes this static cast valid.
  combinationHolder = static_cast<ActionAreaCombineFood*>(*found);
  combinationHolder->OnItemCombined.AddOnce(this, &ItemConsumable::OnItemAdded);
}

void ItemConsumable::OnSceneInit() {
  UpdateColliders(PictureSize());
  OnInited(this);
}

// Pictures

Vec2 ItemConsumable::PictureSize() const { return visual && visual->picture ? visual->picture->Size() : Vec2{}; }

void ItemConsumable::UpdateVisual() {
  FoodManager::BaseFoodSVGData look;
  if (combinationHolder && combinationHolder->IsSlotTaken()) {
    auto* other = dynamic_cast<ItemConsumable*>(combinationHolder->PossessedObjects().front());
    if (!other) return;
    look = DishOf(*this, *other);
    // The two foods make no dish, so the picture and colour shown so far stay.
    if (look.id == -1) return;
  } else {
    const auto* own = LookOf(foodType, foodSVGIndex);
    if (!own) return Log::Error("Cannot find data of " + NameOf(foodType));
    look = *own;
  }
  // Set before the picture is checked, so that stains get the right colour even if the picture is
  // missing.
  foodColor = look.foodColor;
  const auto picture = look.foodSVG.Get();
  if (!picture || !visual) return;
  visual->picture = picture;
  UpdateColliders(picture->Size());
}

void ItemConsumable::UpdateColliders(Vec2 svgSize) {
  // A zero size means that there is no picture, and the boxes keep their present size.
  if (svgSize != Vec2{}) FitBoxes(*this, svgSize);
}

// Making dishes and frying

void ItemConsumable::OnItemAdded(ItemConsumable* item, bool forced) {
  // Comes first, because CreateBlot uses the colour and picture size of the finished dish. It is
  // also needed while a save is loaded, unlike the steps below.
  UpdateVisual();
  if (forced) return;
  Log::Info("Added " + NameOf(item->foodType) + " to " + NameOf(foodType));
  SparkleAsNew();
  CreateBlot();
}

void ItemConsumable::SparkleAsNew() {
  if (auto* effects = dynamic_cast<ItemFoodVisualEffects*>(effectManager.Get())) effects->ShowCombineEffect();
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound(CombinedSound, &Owner(), true);
}

void ItemConsumable::Fry() {
  const auto fried = FriedLookOf(foodType);
  const bool isInPot = HoldingArea() && HoldingArea()->HidesLowerEnds();  // food in a pot boils, and isn't fried
  // Food that already shows its fried look is left alone, so repeated calls don't sparkle again. A
  // dish is skipped because its look comes from both foods, not from this index.
  if (!fried || foodSVGIndex == *fried || isInPot || (combinationHolder && combinationHolder->IsSlotTaken())) return;
  foodSVGIndex = *fried;
  UpdateVisual();
  SparkleAsNew();
}

void ItemConsumable::CreateBlot() {
  const Vec2 foot = Position().XY();
  // Passes the points at the top and foot of the picture. For food at (3, 1) with a picture 2
  // units high, these are (3, 3) and (3, 1).
  auto* blot = ItemBlotPoolManager::Instance().CreateBlot(foot + Vec2{0, PictureSize().y}, foot, foodColor);
  // Draws the stain right behind the dish.
  if (blot && !blot->HoldingArea()) blot->SetSortingLayerValueAndOrder(GetSortingLayerValue(), GetOrderInLayer() - 1);
}

// Eating

Tween ItemConsumable::ShrinkAway(std::function<void()> eaten) {
  // Another running scale tween would work against the shrinking.
  TryKillScaleSequence();
  if (effectManager) {
    effectManager->StopDrippingEffect();
    effectManager->StopSteamingEffect();
    effectManager->StopCookingEffect();
  }
  // The food may be destroyed before the tween ends, hence the Ref. `eaten` is called even then,
  // and must not be empty.
  return tween::Scale(&Owner(), 0, EatTime).OnComplete([food = Ref<ItemConsumable>(this), eaten = std::move(eaten)] {
    if (food) food->Consume();
    eaten();
  });
}

// There is no area to interrupt, as the food must already have left it.
void ItemConsumable::Consume() { DoConsumeAction(this, nullptr); }

// Works from the top down. For bread with cheese on it and a tomato on the cheese, the tomato goes
// first, then the cheese, then the bread. Each thing is passed with the area that holds it.
void ItemConsumable::DoConsumeAction(ItemDraggable* item, ActionAreaAttach* attachedArea) {
  for (auto* area : item->GetSaveableAreas())
    for (auto* object : area->PossessedObjects())
      if (auto* onTop = dynamic_cast<ItemDraggable*>(object)) DoConsumeAction(onTop, area);
  SetToOrphanItem(attachedArea, item);
}

// Frees one item: it leaves its area, is hidden and detached, and is then reported to the place,
// if there is one. Food without a fried look keeps its index, as an empty optional equals no
// number.
void ItemConsumable::SetToOrphanItem(ActionAreaAttach* area, ItemDraggable* item) {
  if (area) area->InterruptAction(item);
  // Eaten food reappears later, and must be raw then.
  if (auto* food = dynamic_cast<ItemConsumable*>(item); food && food->foodSVGIndex == FriedLookOf(food->foodType)) food->foodSVGIndex = 0;
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
  item->LeaveParent();
  if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(item, false);
}

// Saving

std::shared_ptr<SaveData> ItemConsumable::GetSaveData() {
  auto record = Extend<ConsumeableSaveData>(ItemDraggable::GetSaveData());
  record->foodType = foodType;
  record->foodSVGIndex = foodSVGIndex;
  return record;
}

void ItemConsumable::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ConsumeableSaveData>("food", *this, data);
  foodType = record->foodType;
  foodSVGIndex = record->foodSVGIndex;
  // Both fields must be set by now, since the picture is chosen from them.
  UpdateVisual();
  ItemDraggable::ApplySaveData(data);
}

}  // namespace QX::Vesk::Core
