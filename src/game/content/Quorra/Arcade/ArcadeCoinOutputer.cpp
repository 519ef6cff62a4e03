/*
 * Moves one random coin from a stock into the tray, at a random point within the tray's bounds.
 * The pool is tried first, then the recycled coins; if neither yields a coin, nothing happens.
 */
#include "game/content/Quorra/Arcade/ArcadeCoinOutputer.h"

#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Quorra {

void ArcadeCoinOutputer::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("coinPool", coinPool)("coinRecycleArea", coinRecycleArea);
}

Vec2 ArcadeCoinOutputer::GetRandomPosition() const { return OstrelUtils::GetRandomPointInBounds(AreaCollider(), Position()); }

void ArcadeCoinOutputer::DropCoin() {
  for (ActionAreaAttach* stock : {coinPool.Get(), coinRecycleArea.Get()}) {
    const auto coins = stock ? stock->PossessedObjects() : std::vector<SaveableObject*>();
    if (coins.empty()) continue;
    auto* coin = dynamic_cast<ItemDraggable*>(coins[Random::Range(0, static_cast<int>(coins.size()))]);
    if (!coin) continue;
    if (auto* place = LocalSceneManager::Find()) place->NotifyCancelledOrphanItem(coin);
    // The stock must let go of the coin before the tray can take it. If the tray refuses, the coin
    // is forced back into the same stock, so it isn't left without an owner.
    stock->InterruptAction(coin);
    if (!TriggerAction(coin, true, GetRandomPosition())) stock->ForceTriggerAction(coin);
    return;
  }
}

}  // namespace QX::Vesk::Quorra
