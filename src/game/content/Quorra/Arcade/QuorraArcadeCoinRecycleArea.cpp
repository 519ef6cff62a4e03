/*
 * Attaches items like its base class and then reports them to the scene manager as orphans, but
 * only once OnSceneInited has been called.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeCoinRecycleArea.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {

void QuorraArcadeCoinRecycleArea::Describe(Description& d) { ActionAreaAttach::Describe(d); }

void QuorraArcadeCoinRecycleArea::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &QuorraArcadeCoinRecycleArea::OnSceneInited);
}

void QuorraArcadeCoinRecycleArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  // During loading the pointer is null, so an item that arrives then is attached and not reported.
  if (auto* place = isInited ? LocalSceneManager::Find() : nullptr) place->NotifyOrphanItem(item, false);
}

}  // namespace QX::Vesk::Quorra
