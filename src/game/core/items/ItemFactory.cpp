/*
 * Turns an item id into the path of its template, loads that through ResourceManager, and copies
 * it or reads its season. A missing template gives null, or the season Normal.
 */
#include "game/core/items/ItemFactory.h"

#include "engine/objects/Template.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {

std::string ItemFactory::ItemPath(int itemId) {
  std::string path = "GameItems/" + ItemTypeHelper::GetGameName(itemId);
  if (!ItemTypeHelper::GetSceneType(itemId)) return path;  // the id belongs to no pack
  // The scene name comes before the item name, and an empty name ends the path. Without a scene
  // name the item name is therefore left out too.
  for (auto& name : {ItemTypeHelper::GetSceneName(itemId), ItemTypeHelper::GetItemName(itemId)}) {
    if (name.empty()) break;
    path += "/" + name;
  }
  return path;
}

const ItemDraggable* ItemFactory::LoadItemResource(int itemId) {
  return ResourceManager::GetObject<ItemDraggable>(ItemPath(itemId));
}

ItemDraggable* ItemFactory::InstantiateItem(int itemId) {
  auto* original = LoadItemResource(itemId);
  return original ? CopyWithOwner(*original) : nullptr;
}

VeskSeason ItemFactory::GetItemSeason(int itemId) {
  auto* original = LoadItemResource(itemId);
  return original ? original->ItemSeason() : VeskSeason::Normal;
}

}  // namespace QX::Vesk::Core
