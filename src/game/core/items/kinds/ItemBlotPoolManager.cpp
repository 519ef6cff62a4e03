/*
 * Keeps a fixed number of stains and hands them out in turn. Each call of Instance drops destroyed
 * stains and refills the pool before anyone uses it. CreateBlot takes a stain from the front of
 * the free list, and ReturnBlot resets it and puts it at the back.
 */
#include "game/core/items/kinds/ItemBlotPoolManager.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/kinds/ItemBlot.h"

namespace QX::Vesk::Core {
namespace {

constexpr int BlotId = 800;

bool IsGone(const Ref<ItemBlot>& blot) { return !blot; }

}  // namespace

ItemBlotPoolManager& ItemBlotPoolManager::Instance() {
  static ItemBlotPoolManager instance;
  instance.Initialize();
  return instance;
}

void ItemBlotPoolManager::Initialize() {
  if (!blotParent) {
    blotParent = SceneObject::Create("ItemBlotPool");
    blotParent->KeepAcrossScenes();
  }
  // Must come before the loop, which counts the entries: destroyed stains would otherwise still
  // fill the pool.
  std::erase_if(all, IsGone);
  std::erase_if(blotList, IsGone);
  while (all.size() < PoolSize) {
    auto* blot = dynamic_cast<ItemBlot*>(ItemDraggablePoolManager::Instance().GetItem(BlotId));
    // Leaves the pool smaller for now. The next call of Instance tries again.
    if (!blot) return;
    blot->Initialize();
    all.push_back(blot);
    ReturnBlot(blot);
  }
}

ItemBlot* ItemBlotPoolManager::CreateBlot(Vec2 appearPosition, Vec2 TargetPosition, Color color) {
  if (blotList.empty()) return nullptr;
  ItemBlot* blot = blotList.front();
  blotList.erase(blotList.begin());
  blot->SetupBlot();
  blot->SetColor(color);
  // Half the height is added to y. With a height of 2 and a target y of 0, the aim lies between 0
  // and 2.
  const Vec2 aim = TargetPosition + Vec2{Random::Range(-1.0f, 1.0f), blot->SvgHeight() / 2 + Random::Range(-1.0f, 1.0f)};
  blot->LeaveParent();
  blot->Owner().SetPosition(Vec3(appearPosition));
  blot->Owner().SetActive(true);
  blot->TryToAttach({}, aim, true);
  return blot;
}

void ItemBlotPoolManager::ReturnBlot(ItemBlot* item) {
  // A stain listed twice could be given to two callers at once, so a repeated return does nothing.
  if (!item || std::ranges::find(blotList, item, &Ref<ItemBlot>::Get) != blotList.end()) return;
  item->Owner().SetActive(false);
  item->Reset();
  item->Owner().SetParent(blotParent);
  blotList.push_back(item);
}

}  // namespace QX::Vesk::Core
