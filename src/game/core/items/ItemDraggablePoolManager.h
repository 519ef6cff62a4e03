#pragma once
#include <vector>

#include "engine/objects/SceneObject.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Keeps the things of places that were left, so that the next place need not make them anew. One for the
/// whole run.
class ItemDraggablePoolManager {
 public:
  static ItemDraggablePoolManager& Instance();
  static void CreateInstance();
  static void DestroyInstance();
  void Initialize();

  /// Parked or new; asleep until its place sets it up. Null when there is no such item.
  ItemDraggable* GetItem(int id);
  ItemDraggable* AddItemToPool(int id);
  /// Whatever stands on it is let go first, and whoever holds it lets go of it.
  void ReturnItem(ItemDraggable* item);
  void ResetItem(ItemDraggable* item);
  /// Makes the sounds of the things in the place known.
  void RefreshItemSoundList();

  const std::vector<Ref<ItemDraggable>>& ItemPool() const { return itemPool; }
  const std::vector<Ref<ItemDraggable>>& ItemsInScene() const { return itemsInScene; }

 private:
  bool initialized = false;
  Ref<SceneObject> itemPoolTransform;
  std::vector<Ref<ItemDraggable>> itemPool, itemsInScene;
};

}  // namespace QX::Vesk::Core
