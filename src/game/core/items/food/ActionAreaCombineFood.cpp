#include "game/core/items/food/ActionAreaCombineFood.h"

#include <algorithm>
#include <cmath>

#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/food/FoodManager.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ServedMeal.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {
namespace {

constexpr size_t MostBalls = 3;  // balls of ice cream on one cone
// Distance between balls of ice cream on top of a dish, and how deep the lowest one sinks into the dish, in units.
constexpr float BallHeight = 0.36f, Sunk = 0.1f;
// How far beside or above the food's picture a thing may be dropped to land on the food, in units.
constexpr float Beside = 0.08f, Above = 0.45f;

bool IsCone(const ItemConsumable& food) {
  return food.FoodType() == FoodItemTypes::IceCreamCone || food.FoodType() == FoodItemTypes::CafeIcecreamCone;
}

bool IsStock(const ItemConsumable& food) {
  auto& looks = FoodManager::GetFoodItemData(food.FoodType()).foodSVGs;
  const auto look = static_cast<size_t>(food.FoodSVGIndex());
  return look < looks.size() && looks[look].isStock;
}

/// Creates one piece of the food in a stock, such as a basket of bread. Unlike other food, it doesn't reappear after it was eaten.
ItemConsumable* PieceOf(const ItemConsumable& stock) {
  constexpr int AnyFood = 300, NoHome = -1;
  auto* piece = dynamic_cast<ItemConsumable*>(ItemDraggablePoolManager::Instance().GetItem(AnyFood));
  if (!piece) return nullptr;
  const auto record = std::dynamic_pointer_cast<ConsumeableSaveData>(piece->GetSaveData());
  record->DefaultLocationId = NoHome;
  record->foodType = stock.FoodType();
  piece->Initialize();
  piece->ApplySaveData(record);
  piece->Component::Owner().SetActive(true);
  return piece;
}

/// Turns the food into a dish by adding a new piece from the stock. The stock itself doesn't change.
void MakeDishFromStock(ItemConsumable& food, const ItemConsumable& stock) {
  auto* dish = food.Owner().GetBelow<ActionAreaCombineFood>();
  auto* piece = dish ? PieceOf(stock) : nullptr;
  if (!piece) return;
  piece->Component::Owner().SetPosition(food.Position());
  if (!dish->TriggerAction(piece, false)) ItemDraggablePoolManager::Instance().ReturnItem(piece);
}

}  // namespace

void ActionAreaCombineFood::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("parentItem", parentItem);
}

ItemConsumable* ActionAreaCombineFood::PartnerFor(ItemDraggable* item) const {
  auto* food = ThingAs<ItemConsumable>(item);
  if (!food || !parentItem) return nullptr;
  return FoodManager::IsFoodCombination(parentItem->FoodType(), food->FoodType()) || IsBallForCone(*food) ? food : nullptr;
}

bool ActionAreaCombineFood::IsBallForCone(const ItemConsumable& food) const {
  const auto held = PossessedObjects();
  const auto* first = held.empty() ? nullptr : dynamic_cast<const ItemConsumable*>(held.front());
  if (!first || held.size() >= MostBalls || IsCone(food)) return false;
  const ItemConsumable* cone = IsCone(*parentItem) ? parentItem.Get() : IsCone(*first) ? first : nullptr;
  return cone && FoodManager::IsFoodCombination(cone->FoodType(), food.FoodType());
}

bool ActionAreaCombineFood::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* food = PartnerFor(item);
  // Foods in a basket or fridge don't become a dish, unless a save restores it (`ignoreActiveStatus`).
  if (!food || (!ignoreActiveStatus && IsStoredApart(*parentItem))) return false;
  if (IsBallForCone(*food)) return ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
  return ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

Vec2 ActionAreaCombineFood::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const auto held = PossessedObjects();
  const auto place = std::ranges::find(held, &item) - held.begin();
  if (place == 0 || !parentItem) return ActionAreaAttachSlot::RestingPointOf(item, letGo);
  return parentItem->Owner().ToWorld({0, HeightWith(static_cast<size_t>(place)) - Sunk, 0}).XY();
}

/// Returns the dish's height in units after `held` foods were added. All but the first lie on top.
float ActionAreaCombineFood::HeightWith(size_t held) const {
  return parentItem->PictureSize().y + (held > 1 ? static_cast<float>(held - 1) * BallHeight : 0);
}

bool ActionAreaCombineFood::IsOpenAt(Vec2 foot) const {
  if (!parentItem) return false;
  const Vec2 at = parentItem->Owner().ToLocal(Vec3(foot)).XY();
  return std::abs(at.x) < parentItem->PictureSize().x / 2 + Beside && at.y > -Beside && at.y < HeightWith(PossessedObjects().size()) + Above;
}

void ActionAreaCombineFood::Hide(ItemConsumable* item, bool forced) {
  if (item->HoldingArea() != this) return;  // another area, `fallbackArea`, has taken the food
  if (PossessedObjects().front() == item) item->Owner().SetActive(false);
  OnItemCombined(item, forced);
}

bool ActionAreaCombineFood::TriggerAction(ItemDraggable* item, bool, std::optional<Vec2>) {
  auto* partner = PartnerFor(item);
  if (!partner) return false;
  if (IsStock(*parentItem) || IsStock(*partner)) {
    if (!CanItemTriggerArea(item, false)) return false;
    IsStock(*parentItem) ? MakeDishFromStock(*partner, *parentItem) : MakeDishFromStock(*parentItem, *partner);
    partner->NoteDishMade();
    return false;  // the dropped food isn't taken, and comes to rest beside the other one
  }
  if (!ActionAreaAttachSlot::TriggerAction(item, false)) return false;
  Hide(partner, false);
  return true;
}

bool ActionAreaCombineFood::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  auto* partner = PartnerFor(item);
  if (!partner || !ActionAreaAttachSlot::ForceTriggerAction(item, desiredPosition)) return false;
  Hide(partner, true);
  return true;
}

void ActionAreaCombineFood::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  item->Owner().SetActive(true);  // food inside a dish is hidden, so it must be shown again
  // If a ball of ice cream was taken from between two others, the upper one sinks into the gap.
  for (auto* left : PossessedObjects())
    if (auto* ball = dynamic_cast<ItemDraggable*>(left); ball && left != PossessedObjects().front()) PlaceAt(ball, RestingPointOf(*ball, {}));
}

}  // namespace QX::Vesk::Core
