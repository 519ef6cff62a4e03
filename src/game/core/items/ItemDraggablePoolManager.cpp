#include "game/core/items/ItemDraggablePoolManager.h"

#include <algorithm>
#include <memory>

#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Core {
namespace {

std::unique_ptr<ItemDraggablePoolManager> instance;

bool Has(const std::vector<Ref<ItemDraggable>>& list, const ItemDraggable* item) {
  return std::ranges::find(list, item, &Ref<ItemDraggable>::Get) != list.end();
}

void Remove(std::vector<Ref<ItemDraggable>>& list, const ItemDraggable* item) {
  std::erase_if(list, [&](auto& entry) { return !entry || entry == item; });
}

void TellSounds(const std::vector<Ref<ItemDraggable>>& list) {
  std::vector<ItemDraggable*> items;
  for (ItemDraggable* item : list)
    if (item) items.push_back(item);
  if (auto* sounds = ItemSoundManager::Instance()) sounds->InitializeSoundList(items);
}

/// Resets the thing to the state of its template. Call `item.Reset()` before, for all that a template doesn't contain.
void MakeAsNew(ItemDraggable& item) {
  const int id = item.ItemId();
  auto* original = ItemFactory::LoadItemResource(id);
  if (original && &original->GetClass() == &item.GetClass()) Restore(item.Owner(), original->Owner());
  item.SetItemId(id);
  item.ToggleObject(ObjectState::Active, true);
  item.ToggleOwnedAreas(ObjectState::Active, true);
}

}  // namespace

ItemDraggablePoolManager& ItemDraggablePoolManager::Instance() {
  CreateInstance();
  instance->Initialize();
  return *instance;
}

void ItemDraggablePoolManager::CreateInstance() {
  if (instance && instance->itemPoolTransform) return;
  instance = std::make_unique<ItemDraggablePoolManager>();
  instance->itemPoolTransform = SceneObject::Create("ItemDraggablePool");
  instance->itemPoolTransform->KeepAcrossScenes();
}

void ItemDraggablePoolManager::DestroyInstance() {
  if (instance && instance->itemPoolTransform) DestroyNow(instance->itemPoolTransform);
  instance = nullptr;
}

void ItemDraggablePoolManager::Initialize() {
  if (initialized) return;
  initialized = true;
  TellSounds(itemPool);
}

void ItemDraggablePoolManager::RefreshItemSoundList() { TellSounds(itemsInScene); }

ItemDraggable* ItemDraggablePoolManager::GetItem(int id) {
  auto parked = std::ranges::find_if(itemPool, [&](auto& item) { return item && item->ItemId() == id; });
  ItemDraggable* item = parked != itemPool.end() ? parked->Get() : AddItemToPool(id);
  if (!item) return nullptr;
  Remove(itemPool, item);
  if (!Has(itemsInScene, item)) itemsInScene.push_back(item);
  return item;
}

ItemDraggable* ItemDraggablePoolManager::AddItemToPool(int id) {
  auto* item = ItemFactory::InstantiateItem(id);
  if (!item) return nullptr;
  item->SetItemId(id);
  ReturnItem(item);
  return item;
}

void ItemDraggablePoolManager::ReturnItem(ItemDraggable* item) {
  if (!item || Has(itemPool, item)) return;
  if (auto* place = LocalSceneManager::Find()) place->NotifyItemPooled(item);
  ResetItem(item);
  itemPool.push_back(item);
  Remove(itemsInScene, item);
}

void ItemDraggablePoolManager::ResetItem(ItemDraggable* item) {
  item->CancelDrag();
  const auto things = ThingsOn(*item);
  const std::vector<Ref<ItemDraggable>> onTop(things.begin(), things.end());
  for (auto* area : item->GetSaveableAreas()) area->ReleaseAllItems();
  for (ItemDraggable* carried : onTop)
    if (carried && !carried->Parent()) carried->LeaveParent();
  // If the item is in a bin, the things on it had to leave first. Otherwise, they would no longer count as thrown away.
  if (auto* area = item->HoldingArea()) area->InterruptAction(item);

  auto& object = item->Owner();
  // Detaches things that are still falling onto the item: they are its child objects already, but no area holds them.
  for (auto* falling : object.GetAllBelow<ItemDraggable>(Inactive::Include))
    if (falling != item && !falling->Parent()) falling->LeaveParent();
  object.SetParent(itemPoolTransform);
  object.SetLocalPosition({});
  object.SetLocalScale({1, 1, 1});
  object.SetLocalRotation({});
  item->Reset();
  object.SetActive(false);
  MakeAsNew(*item);

  // Drops the things that lay on the item. While a place is loading, the loader puts them into the pool, too.
  if (VeskLoader::IsLoading()) return;
  for (ItemDraggable* carried : onTop)
    if (carried && !carried->Parent()) carried->TryToAttach();
}

}  // namespace QX::Vesk::Core
