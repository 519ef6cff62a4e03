/*
 * A coin passes through in steps: the slot closes when it accepts the coin, the coin is
 * positioned, slides to the end point, and goes to the recycle area. Only then does OnCoinInside
 * tell the machine. The slot stays closed until SetAreaEnable(true).
 */
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"

#include "game/content/Quorra/Arcade/CoinNotice.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SlideTime = 0.5f;

}  // namespace

void ArcadeCoinAttachArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("coinRecycleArea", coinRecycleArea)("moveEndPoint", moveEndPoint)("coinNotice", coinNotice);
}

void ArcadeCoinAttachArea::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (coinNotice) coinNotice->Initialize();
  SetAreaEnable(true);
  isItemTransitionSmooth = true;
}

void ArcadeCoinAttachArea::SetAreaEnable(bool isEnable) {
  ToggleArea(isEnable ? ObjectState::Active : ObjectState::InActive, true);
  if (coinNotice) coinNotice->ToggleActive(isEnable);
}

// The slot closes before the base class handles the coin, so no second coin can come in meanwhile.
void ArcadeCoinAttachArea::OnActionTriggered(ItemDraggable* item) {
  SetAreaEnable(false);
  item->ToggleObject(ObjectState::InActive, true);
  ActionAreaAttachSlot::OnActionTriggered(item);
}

void ArcadeCoinAttachArea::PositionItem(ItemDraggable* item, bool, std::optional<Vec2> desiredPosition) {
  PlaceSounds::Play("Arcade_Coin_Insert", Transform());
  ActionAreaAttachSlot::PositionItem(item, true, desiredPosition);
}

/// Slides the coin out of sight. Meanwhile, the child can't take it back.
void ArcadeCoinAttachArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  // Without an end point the coin stays in place for the same 0.5 seconds, so the later steps
  // still follow.
  const Vec3 end = moveEndPoint ? moveEndPoint->Position() : item->Position();
  tween::Move(&item->Owner(), end, SlideTime).OnComplete([area = Ref<ArcadeCoinAttachArea>(this)] { if (area) area->RecycleCoin(); });
}

// If the coin is gone, the slot opens again and no payment is reported. Otherwise the slot lets go
// of the coin before the recycle area takes it.
void ArcadeCoinAttachArea::RecycleCoin() {
  auto* coin = FirstHeld(this);
  if (!coin) return SetAreaEnable(true);
  InterruptAction(coin);
  if (coinRecycleArea) coinRecycleArea->ForceTriggerAction(coin);
  OnCoinInside();
}

}  // namespace QX::Vesk::Quorra
