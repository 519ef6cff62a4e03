#pragma once
#include <vector>

#include "engine/objects/SceneObject.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Keeps the things of places that the child has left. Later places reuse them.
class ItemDraggablePoolManager {
 public:
  static ItemDraggablePoolManager& Instance();
  static void CreateInstance();
  static void DestroyInstance();
  void Initialize();

  /// Returns an inactive thing with this item id, from the pool or new. Null if the id has no template.
  ItemDraggable* GetItem(int id);
  ItemDraggable* AddItemToPool(int id);
  /// Resets a thing and puts it into the pool, without the things that lie on it.
  void ReturnItem(ItemDraggable* item);
  void ResetItem(ItemDraggable* item);
  /// Tells ItemSoundManager the sounds of all things in the place.
  void RefreshItemSoundList();

  const std::vector<Ref<ItemDraggable>>& ItemPool() const { return itemPool; }
  const std::vector<Ref<ItemDraggable>>& ItemsInScene() const { return itemsInScene; }

 private:
  bool initialized = false;
  Ref<SceneObject> itemPoolTransform;
  std::vector<Ref<ItemDraggable>> itemPool, itemsInScene;
};

}  // namespace QX::Vesk::Core
