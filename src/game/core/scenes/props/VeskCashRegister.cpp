/*
 * Runs a till by events from its two areas, a tap collider and two countdowns that Update
 * advances. Things at the scanner go through TriggerScanFuncion, which adds a price and refreshes
 * the display. A tap, a held coin or a countdown reaches the drawer through ToggleDrawer, and
 * closing with payment then ends in TryRecycleCoinsInDrawer, which clears the price and removes
 * the coins. Initialize must run first, as it connects the events and records the closed position
 * of the drawer.
 */
#include "game/core/scenes/props/VeskCashRegister.h"

#include <cmath>

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {
namespace {

constexpr float DrawerTime = 0.5f, CloseAfterCoin = 0.7f, ScanPause = 0.25f, MoveTime = 1;

/// Counts the seconds down. Returns true in the step in which they run out.
bool CountDown(std::optional<float>& seconds) {
  if (!seconds) return false;
  *seconds -= Time::Delta();
  if (*seconds > 0) return false;
  // Empty means not running, so a countdown reports its end just once.
  seconds = {};
  return true;
}

}  // namespace

void VeskCashRegister::Display::Describe(Description& d) {
  d("numberAssets", numberAssets)("numberRenders", numberRenders)("dot", dot);
}

void VeskCashRegister::Display::Show(float number) {
  const int places = static_cast<int>(numberRenders.size());
  if (!places) return;
  // Measured once, before the loop below changes the digits' pictures, because the size of the
  // first digit depends on its picture.
  if (!dotOffset) dotOffset = GetDotOffset();
  // With 3 places the largest number is 999; negative numbers become 0.
  const double most = std::pow(10.0, places) - 1;
  const long long hundredths = std::llround(std::clamp<double>(number, 0, most) * 100);
  const std::string whole = std::to_string(hundredths / 100);
  std::string digits = whole;
  // Adding 100 keeps the leading zero: 5 hundredths become 105 and then 05, so 4.05 gives the
  // digits 405.
  if (dot) digits += std::to_string(100 + hundredths % 100).substr(1);

  // The number is aligned to the right. If it is too long, its last decimals are left out.
  const int shown = std::min(places, static_cast<int>(digits.size())), first = places - shown;
  for (int i = 0; i < places; ++i) {
    if (!numberRenders[i]) continue;
    const int digit = i < first ? -1 : digits[i - first] - '0';
    numberRenders[i]->picture = digit >= 0 && digit < static_cast<int>(numberAssets.size()) ? numberAssets[digit] : nullptr;
  }
  if (!dot) return;
  const int before = first + static_cast<int>(whole.size()) - 1;  // index of the digit before the decimal point
  // The point needs a digit after it. With 3 places, 12.5 gives 1250, shown as 125 with the point
  // after index 1; 123.45 shows 123 and hides the point.
  const bool fits = before <= places - 2 && numberRenders[before];
  dot->SetEnabled(fits);
  if (fits) dot->Owner().SetPosition(numberRenders[before]->Position() + *dotOffset);
}

Vec3 VeskCashRegister::Display::GetDotOffset() const {
  if (!dot || numberRenders.empty() || !numberRenders.front()) return {};
  const Vec3 digit = numberRenders.front()->WorldBounds().Size() * 0.5f, point = dot->WorldBounds().Size() * 0.5f;
  return {digit.x + 1.4f * point.x, dot->Position().y - numberRenders.front()->Position().y, digit.z + 1.4f * point.z};
}

void VeskCashRegister::Describe(Description& d) {
  Component::Describe(d);
  d("display", display)("coinArea", coinArea)("scanArea", scanArea)("drawerTapCollider", drawerTapCollider);
  d("disappearEffect", disappearEffect)("scanEffect", scanEffect)("drawer", drawer)("itemMoveTarget", itemMoveTarget);
  d("drawerOpenOffset", drawerOpenOffset);
}

void VeskCashRegister::Initialize() {
  if (coinArea) {
    coinArea->OnItemIsHovering.AddOnce(this, &VeskCashRegister::OnItemHoveringCoinArea);
    coinArea->OnItemAttached.AddOnce(this, &VeskCashRegister::OnItemTriggerCoinArea);
  }
  if (scanArea) {
    scanArea->OnItemIsHovering.AddOnce(this, &VeskCashRegister::OnItemHoveringScanArea);
    scanArea->OnItemInPosition.AddOnce(this, &VeskCashRegister::OnItemPositionInScanArea);
  }
  ResetPrice();
  if (drawer) drawerClosedY = drawer->LocalPosition().y;
  if (drawerTapCollider) drawerTapCollider->OnTap.AddOnce(this, &VeskCashRegister::OnTap);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &VeskCashRegister::HideCoins);
}

void VeskCashRegister::AddPrice(float price) {
  currentPrice += price;
  display.Show(currentPrice);
}

void VeskCashRegister::ResetPrice() {
  currentPrice = 0;
  display.Show(0);
}

// The thing itself has no influence; a draw of 250 gives 2.5.
float VeskCashRegister::GetPrice(ItemDraggable*) const { return static_cast<float>(Random::Range(10, 1000)) / 100; }

void VeskCashRegister::Update() {
  // The result isn't needed: OnItemHoveringScanArea only checks whether this countdown is still
  // running.
  CountDown(scanCountdown);
  if (CountDown(closeDrawerCountdown)) ToggleDrawer(false);
}

// The scanner

void VeskCashRegister::TriggerScanFuncion(ItemDraggable* item) {
  Scan();
  AddPrice(GetPrice(item));
}

void VeskCashRegister::Scan() {
  // While the effect still plays, light and sound aren't started again, but TriggerScanFuncion
  // adds the price all the same.
  if (!scanEffect || scanEffect->IsPlaying()) return;
  scanEffect->Play(0);
  PlaceSounds::Play("General_Scanner", Owner());
}

void VeskCashRegister::OnItemHoveringScanArea(ActionAreaAttach*, ItemDraggable* item) {
  if (!scanCountdown) TriggerScanFuncion(item);
  scanCountdown = ScanPause;  // a thing must be away for this time before it is scanned again
  CameraControllerNavigationItem::KeepViewStill(*item, CameraControllerNavigationItem::Rim);
}

void VeskCashRegister::OnItemPositionInScanArea(ActionAreaAttach*, ItemDraggable* item) {
  if (itemMoveTarget) MoveItem(item);
  TriggerScanFuncion(item);
}

void VeskCashRegister::MoveItem(ItemDraggable* item) {
  auto way = tween::Move(&item->Owner(), itemMoveTarget->Position(), MoveTime);
  // The Refs are checked because the till or the thing may be gone when the tween ends.
  way.OnComplete([self = Ref(this), item = Ref(item)] { if (self && item) self->OnItemMoved(item); });
  scanArea->SetPlacementTween(item, way);
}

void VeskCashRegister::OnItemMoved(ItemDraggable* item) {
  if (item->HoldingArea() != scanArea) return;  // the thing was taken away meanwhile
  scanArea->InterruptAction(item);
  item->TryToAttach();
}

// The drawer

void VeskCashRegister::OnTap(TapInfo) { ToggleDrawer(!drawerOpenned); }

void VeskCashRegister::OnItemHoveringCoinArea(ActionAreaAttach* area, ItemDraggable* item) { HeldOver(*item, *area); }

void VeskCashRegister::OnItemTriggerCoinArea(ActionAreaAttach*, ItemDraggable*) {
  if (!drawerOpenned) return;  // when the place opens, saved coins arrive in the closed drawer
  StayOpen();
  // Each further coin sets the time back to the full 0.7 seconds.
  closeDrawerCountdown = CloseAfterCoin;
}

void VeskCashRegister::ToggleCoins(ObjectState state) {
  if (!coinArea) return;
  for (auto* coin : coinArea->PossessedObjects()) coin->ToggleObject(state, true);
}

void VeskCashRegister::HideCoins() { ToggleCoins(ObjectState::InActiveAndHiding); }

void VeskCashRegister::ToggleDrawer(bool open, bool pays) {
  drawerOpenned = open;
  // Drops a pending close, which could otherwise shut a drawer that was closed and opened again in
  // the meantime.
  closeDrawerCountdown.reset();
  ToggleCoins(open ? ObjectState::Active : ObjectState::InActive);
  const auto done = [this, takesCoins = !open && pays] { if (takesCoins) TryRecycleCoinsInDrawer(); };
  if (!drawer) return done();
  tween::Kill(drawer.Get());
  const float endY = drawerClosedY + (open ? drawerOpenOffset : 0);
  // The share of the full way that is left, so a drawer reversed midway needs less time. With an
  // offset of -2 and 0.5 units left to go, it is 0.25, and the tween takes 0.125 seconds. An
  // offset of 0 would divide by zero.
  const float way = drawerOpenOffset != 0 ? std::abs((drawer->LocalPosition().y - endY) / drawerOpenOffset) : 0;
  tween::MoveLocalY(drawer, endY, way * DrawerTime).OnComplete(done);
  PlaceSounds::Play(open ? "General_CashRegister_Open" : "General_CashRegister_Close", Owner());
}

void VeskCashRegister::TryRecycleCoinsInDrawer() {
  // A copy of its own, so the list stays whole while the loop takes coins out of the area.
  const auto coins = coinArea ? coinArea->PossessedObjects() : std::vector<SaveableObject*>();
  // Closing an empty drawer keeps the price.
  if (coins.empty()) return;
  ResetPrice();
  if (disappearEffect) disappearEffect->Play(0);
  auto* place = LocalSceneManager::Find();
  for (auto* object : coins) {
    auto* coin = dynamic_cast<ItemDraggable*>(object);
    if (!coin) continue;
    // Replaces the InActive state that ToggleDrawer gave the coin; the whole object is switched
    // off instead.
    coin->ToggleObject(ObjectState::Active, true);
    coin->Owner().SetActive(false);
    coinArea->InterruptAction(coin);
    if (place) place->NotifyOrphanItem(coin, false);
  }
}

}  // namespace QX::Vesk::Core
