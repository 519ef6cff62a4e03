/*
 * Fills other areas from its own stock once the scene is initialized. TryFillAreas() goes through
 * areasToFill in order, and Fill() draws random items until the area holds its amount or the stock
 * is empty. Things already in an area count, so only the shortfall is added.
 */
#include "game/core/items/areas/ActionAreaRandomFiller.h"

#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {

void ActionAreaRandomFiller::FillAreaData::Describe(Description& d) {
  d("area", area)("amount", amount)("targetPositions", targetPositions);
}

void ActionAreaRandomFiller::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("areasToFill", areasToFill);
}

void ActionAreaRandomFiller::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &ActionAreaRandomFiller::OnSceneInitialized);
  Transform().SetActive(false);
}

void ActionAreaRandomFiller::OnSceneInitialized() {
  if (!DefaultDataAuthor::AtWork()) TryFillAreas();
}

void ActionAreaRandomFiller::TryFillAreas() {
  std::vector<ItemDraggable*> refused;
  for (auto& data : areasToFill) {
    if (data.area) Fill(data, refused);
    // Returns refused things to the stock, for the next area.
    for (auto* item : std::exchange(refused, {})) ForceTriggerAction(item);
  }
}

// Refused items are set aside and not returned at once, because GetRandomItem() could then draw
// the same one again without end. As it is, each round uses up one item, so the loop ends at the
// latest with an empty stock.
void ActionAreaRandomFiller::Fill(const FillAreaData& data, std::vector<ItemDraggable*>& refused) {
  for (;;) {
    // The count is also the index of the next spot. With an amount of 3 and one item present,
    // targetPositions[1] comes next, then [2]. After a refusal the count is unchanged, so the same
    // spot is tried again.
    const size_t count = data.area->PossessedObjects().size();
    ItemDraggable* item = static_cast<int>(count) < data.amount ? GetRandomItem() : nullptr;
    if (!item) return;
    SceneObject* point = count < data.targetPositions.size() ? data.targetPositions[count].Get() : nullptr;
    const Vec2 at = point ? point->Position().XY() : OstrelUtils::GetRandomPointInBounds(data.area->AreaCollider(), data.area->Position());
    if (!data.area->ForceTriggerAction(item, at)) refused.push_back(item);
  }
}

ItemDraggable* ActionAreaRandomFiller::GetRandomItem() {
  std::vector<ItemDraggable*> items;
  // Held objects that aren't ItemDraggables are never drawn and stay in the stock.
  for (auto* object : PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object)) items.push_back(item);
  if (items.empty()) return nullptr;
  auto* item = items[Random::Range(0, static_cast<int>(items.size()))];
  InterruptAction(item);
  return item;
}

}  // namespace QX::Vesk::Core
