/*
 * Pays out prizes for tickets, one every 1.5 seconds. A prize joins the landing area as soon as it
 * is chosen, and only then travels: a gift through the tube and down the chute, a coin down the
 * chute alone. So the areas always tell which prizes are still free, and a moving prize can be
 * found in the landing area. If the place is saved in the meantime, PayAtOnce finishes the payout
 * without animation, and the delayed steps skip prizes that are already active.
 */
#include "game/content/Quorra/Arcade/ArcadePrizeCounter.h"

#include "game/content/Quorra/Arcade/ArcadePrizePipeline.h"
#include "game/content/Quorra/Arcade/ArcadeTicketAttachArea.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float GiftInterval = 1.5f, CoinDelay = 1, PointTime = 0.5f;
constexpr float SuckTime = 0.556f, RiseTime = 0.27f;

/// True if PayAtOnce has given out the prize before the tube or the chute could move it. Until then, a finger can't take the prize.
bool IsGivenOut(const ItemDraggable& prize) { return prize.CurrentState() == ObjectState::Active; }

}  // namespace

void ArcadePrizeMachineArea::Describe(Description& d) { ActionAreaAttach::Describe(d); }

void ArcadePrizeCounter::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("giftPool", giftPool)("dropArea", dropArea)("coinRecycleArea", coinRecycleArea)("coinPool", coinPool)("grabPath", grabPath)("dropPath", dropPath);
  d("eatTicketArea", eatTicketArea)("pipeline", pipeline);
}

void ArcadePrizeCounter::Initialize() {
  SaveableObjectStatic::Initialize();
  eatTicketArea->OnTicketInside.AddOnce(this, &ArcadePrizeCounter::OnTicketInside);
  giftPool->ToggleArea(ObjectState::InActive, true);  // the gifts on the shelf can only be won, not taken
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &ArcadePrizeCounter::PayAtOnce);
}

ItemDraggable* ArcadePrizeCounter::NextGift() const { return FirstHeld(giftPool); }
ItemDraggable* ArcadePrizeCounter::NextCoin() const { return FirstHeld(coinRecycleArea); }

void ArcadePrizeCounter::OnTicketInside(int amount) {
  grabGiftCounter = amount;
  // Must come before GrabGift, which lowers the counter and takes prizes off the shelf. The
  // calculation needs the full numbers.
  KeepCoinsInSave();
  GrabGift();
}

/// Reserves used coins if there are too few gifts. Otherwise, a save would put them away before PayAtOnce gives them out.
void ArcadePrizeCounter::KeepCoinsInSave() {
  auto* place = LocalSceneManager::Find();
  if (!place || !coinRecycleArea) return;
  // With 5 tickets and 3 gifts, 2 coins are needed. With enough gifts the number is 0 or less, and
  // neither the fetch nor the loop does anything.
  int missing = grabGiftCounter - static_cast<int>(giftPool->PossessedObjects().size());
  FetchCoins(missing);
  for (auto* object : coinRecycleArea->PossessedObjects())
    if (auto* coin = dynamic_cast<ItemDraggable*>(object); coin && missing-- > 0) place->NotifyCancelledOrphanItem(coin);
}

/// If the machines have put fewer than `wanted` coins into `coinRecycleArea`, adds coins from the coin lever's stock.
void ArcadePrizeCounter::FetchCoins(int wanted) {
  while (static_cast<int>(coinRecycleArea->PossessedObjects().size()) < wanted) {
    auto* coin = coinPool ? FirstHeld(coinPool) : nullptr;
    // The stock can run out first. Then fewer coins than wanted are in the area.
    if (!coin) return;
    coinPool->InterruptAction(coin);
    coinRecycleArea->ForceTriggerAction(coin);
  }
}

void ArcadePrizeCounter::GrabGift() {
  auto* gift = NextGift();
  auto* coin = gift ? nullptr : NextCoin();
  // This also ends a normal payout. For 2 tickets, prizes start at 0 and 1.5 seconds, and the call
  // at 3 seconds sends the tube back and lets tickets in again.
  if (grabGiftCounter < 1 || (!gift && !coin)) {
    grabGiftCounter = 0;
    pipeline->MoveToStopPoint();
    eatTicketArea->SetAreaEnable(true);
    return;
  }
  --grabGiftCounter;
  if (gift) {
    // The gift leaves the shelf before the tube sets off, so the next call can't choose it again.
    AddItemToDropArea(gift, giftPool);
    pipeline->MoveToItem(gift, [this](ItemDraggable* item) { GrabItem(item); });
  } else {
    AddItemToDropArea(coin, coinRecycleArea);
    coin->ToggleObject(ObjectState::InActive, true);
    // The coin doesn't use the tube. It waits for 1 second and then appears at the top of the
    // chute.
    InvokeHelper::Invoke(this, &ArcadePrizeCounter::DropItem, coin, CoinDelay);
    if (!pipeline->IsInStopPoint()) pipeline->MoveToStopPoint();
  }
  InvokeHelper::Invoke(this, &ArcadePrizeCounter::GrabGift, GiftInterval);
}

void ArcadePrizeCounter::AddItemToDropArea(ItemDraggable* item, ActionAreaAttach* curArea) {
  if (auto* place = LocalSceneManager::Find()) place->NotifyCancelledOrphanItem(item);
  curArea->InterruptAction(item);
  const Vec3 at = item->Position();
  dropArea->ForceTriggerAction(item);
  // Puts the prize back where it was, so that it is still in its old place when its animation
  // begins.
  item->Owner().SetPosition(at);
}

void ArcadePrizeCounter::GrabItem(ItemDraggable* item) {
  // The save may have come while the tube was on its way. An active prize must not be pulled out
  // of its final place.
  if (IsGivenOut(*item)) return;
  pipeline->PlayEffect();
  PlaceSounds::Play("Arcade_Prize_Tube_Vacuum", Owner());
  auto* object = &item->Owner();
  // The prize is sucked to the first point and lifted to the second, about 0.83 seconds in all.
  // The `Ref` is checked at the end because the prize may be gone by then.
  Sequence::Create()
      .Append(tween::Move(object, grabPath[0]->Position(), SuckTime).SetEase(Ease::InQuad)
                  .OnStart([this] { PlaceSounds::Play("Arcade_Prize_Tube_Enter", Owner()); }))
      .Append(tween::Move(object, grabPath[1]->Position(), RiseTime).SetEase(Ease::Linear))
      .OnComplete([this, item = Ref<ItemDraggable>(item)] { if (item) DropItem(item); });
}

// The prize jumps to the first point of the chute, which must exist, and takes 0.5 seconds to each
// further one. Four points make a fall of 1.5 seconds.
void ArcadePrizeCounter::DropItem(ItemDraggable* item) {
  if (IsGivenOut(*item)) return;
  auto* object = &item->Owner();
  object->SetPosition(dropPath.front()->Position());
  auto fall = Sequence::Create();
  for (size_t i = 1; i < dropPath.size(); ++i) fall.Append(tween::Move(object, dropPath[i]->Position(), PointTime));
  fall.OnComplete([this, item = Ref<ItemDraggable>(item)] { if (item) OnItemDropped(item); });
}

void ArcadePrizeCounter::OnItemDropped(ItemDraggable* item) {
  PlaceSounds::Play("Arcade_Prize_Tube_Exit", Owner());
  dropArea->InterruptAction(item);
  HandOut(*item, dropArea);
}

Vec2 ArcadePrizeCounter::GetRandomPosition() const {
  return OstrelUtils::GetRandomPointInBounds(dropArea->AreaCollider(), dropArea->Position());
}

/// Gives out all remaining prizes before the place is saved. The tickets for them are already gone.
void ArcadePrizeCounter::PayAtOnce() {
  // Prizes that are still above the tray would be saved at the chute's end, one behind the other.
  const float trayTop = dropArea->AreaCollider()->WorldBounds().max.y;
  for (auto* object : dropArea->PossessedObjects()) {
    auto* prize = dynamic_cast<ItemDraggable*>(object);
    if (!prize || prize->Position().y < trayTop + 0.1f) continue;
    // Without this, the animation would go on moving the prize and hand it out a second time at
    // its end.
    tween::Kill(&prize->Owner());
    dropArea->InterruptAction(prize);
    if (HandOut(*prize, dropArea)) dropArea->EndPlacement(prize);
  }
  for (; grabGiftCounter > 0; --grabGiftCounter) {
    auto* gift = NextGift();
    auto* prize = gift ? gift : NextCoin();
    if (!prize) return;
    AddItemToDropArea(prize, gift ? giftPool : coinRecycleArea);
    dropArea->ForceTriggerAction(prize, GetRandomPosition());
    // The active state is what IsGivenOut looks for in GrabItem and DropItem.
    prize->ToggleObject(ObjectState::Active, true);
  }
}

void ArcadePrizeCounter::OnDestroy() {
  // Moving prizes belong to the landing area from the start, so this loop reaches their
  // animations, whose callbacks use this counter.
  if (dropArea)
    for (auto* object : dropArea->PossessedObjects()) tween::Kill(&object->Owner());
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
