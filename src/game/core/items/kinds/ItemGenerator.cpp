/*
 * Takes things out of a pool area and places them, active, at a chosen spot. DoGenerate() builds
 * on TryGetItem(), which frees a thing from the pool, and then announces it through
 * OnItemGenerated. Initialize() must run first, as it fills in a missing `generatePosition`.
 */
#include "game/core/items/kinds/ItemGenerator.h"

#include "engine/math/Random.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void ItemGenerator::Describe(Description& d) {
  Component::Describe(d);
  d("itemPool", itemPool)("generatePosition", generatePosition)("randomOrder", randomOrder)("enableGenerate", enableGenerate);
  d("OnItemGenerated", OnItemGenerated);
  d("ToggleEnableGenerato", &ItemGenerator::ToggleEnableGenerato);
}

void ItemGenerator::Initialize() {
  if (!generatePosition) generatePosition = &Owner();
  DoInitialize();
}

bool ItemGenerator::TryGetItem(ItemDraggable*& item) {
  item = nullptr;
  const auto stock = itemPool ? itemPool->PossessedObjects() : std::vector<SaveableObject*>();
  if (stock.empty()) return false;
  item = dynamic_cast<ItemDraggable*>(stock[randomOrder ? Random::Range(0, static_cast<int>(stock.size())) : 0]);
  // Taking the thing out of the pool is what moves the queue on: with A, B, C and no random order,
  // the first call gives A and the next B.
  if (item) itemPool->InterruptAction(item);
  return item;
}

bool ItemGenerator::DoGenerate(ItemDraggable*& item) {
  item = nullptr;
  if (!enableGenerate || !TryGetItem(item)) return false;
  auto& object = item->Owner();
  // The parent comes first, so that the zero position and rotation are relative to
  // `generatePosition`.
  object.SetParent(generatePosition);
  object.SetLocalPosition({});
  object.SetLocalRotation({});
  object.SetActive(true);
  item->ToggleObject(ObjectState::Active, true);
  OnItemGenerated(item);
  return true;
}

}  // namespace QX::Vesk::Core
