/*
 * Runs a checkout: adds up prices, shows the total and moves the money drawer. AddItemPrice raises
 * the total at once, and the display follows after a short delay. Hovering money opens the drawer
 * if a subclass accepts it in OpensFor. Money that is put in starts Close, and when the tween
 * ends, OnClosed resets the total and removes the money.
 */
#include "game/core/scenes/props/CashDrawer.h"

#include <algorithm>
#include <cstdio>

#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float LowestPrice = 0.5f, HighestPrice = 1, MostToPay = 9.99f;
constexpr float DisplayDelay = 0.3f;  // seconds from the scanner's beep until the new price is shown

}  // namespace

void PriceDisplay::Describe(Description& d) {
  Component::Describe(d);
  d("numberAssets", numberAssets)("number1", number1)("number2", number2)("number3", number3);
}

void PriceDisplay::UpdateWithNumber(const std::string& strNumber) {
  size_t at = 0;
  for (auto* digit : {number1.Get(), number2.Get(), number3.Get()}) {
    // A string that is too short yields an index past the pictures, so the remaining digits keep
    // what they show. A character below '0' wraps to a huge index and is skipped too.
    const size_t value = at < strNumber.size() ? strNumber[at++] - '0' : numberAssets.size();
    if (!digit || value >= numberAssets.size()) continue;
    digit->Owner().SetActive(true);
    digit->picture = numberAssets[value];
  }
}

void CashDrawer::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("cashOpenPoint", cashOpenPoint)("duration", duration)("weighingNumber", weighingNumber);
  d("Open", &CashDrawer::Open)("Close", &CashDrawer::Close)("Toggle", &CashDrawer::Toggle);
}

void CashDrawer::Initialize() {
  ActionAreaAttach::Initialize();
  // The position at this moment counts as closed, so the drawer must be shut when the area is
  // initialized.
  cashClosePosition = Parent()->Position();
  dicPrice.clear();
}

void CashDrawer::AddItemPrice(ItemDraggable* item, bool /*useTween*/) {
  AddPrice(*item);
  PlayPriced();
  InvokeExtensions::Invoke(this, [this] { UpdatePrice(); }, DisplayDelay);
}

void CashDrawer::AddPrice(ItemDraggable& item) {
  // Calls itself for things on things, so a loaded tray is charged with its whole stack. AddPrice
  // is virtual, so a subclass's version also applies to each of them.
  for (auto* onTop : ThingsOn(item)) AddPrice(*onTop);
  Charge(item);
}

void CashDrawer::Charge(ItemDraggable& item) {
  // A thing gets its random price the first time and keeps it. Charging it again adds the same
  // price again.
  const auto [price, isNew] = dicPrice.try_emplace(item.UniqueDataID());
  if (isNew) price->second = Random::Range(LowestPrice, HighestPrice);
  totalPrice += price->second;
  // Keeps the total within three digits: 9.6 plus 0.7 would be 10.3 and becomes 9.99.
  if (totalPrice >= 10) totalPrice = MostToPay;
}

void CashDrawer::UpdatePrice() {
  // Must be a float: 9.99f * 100 is then exactly 999. As a double, it would be slightly less, and 998 would be shown.
  const float cents = totalPrice * 100.0f;
  char digits[16];
  // Pads with zeros, as the display needs a character for each digit: 0.75 gives 75 and is written
  // as "075".
  std::snprintf(digits, sizeof digits, "%03d", std::clamp(static_cast<int>(cents), 0, 999));
  if (weighingNumber) weighingNumber->UpdateWithNumber(digits);
}

void CashDrawer::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttach::OnItemHovering(item);
  if (CanItemTriggerHooverArea(item)) OpenByHoovering(item->ItemId());
}

void CashDrawer::OpenByHoovering(int itemID) {
  if (!isOpen && OpensFor(itemID)) Open();
}

void CashDrawer::Open() {
  // While the drawer is closing, it can't be opened, so OnClosed always gets to deal with the
  // money inside.
  if (isTweening) return;
  isOpen = true;
  tween::Kill(Parent());
  if (cashOpenPoint) openCloseTweener = tween::Move(Parent(), cashOpenPoint->Position(), duration);
  PlaceSounds::Play("General_CashRegister_Open", Transform());
}

void CashDrawer::Close() {
  // Set until OnClosed runs. Opening doesn't set it, so a drawer that is still opening can be
  // closed at once.
  isTweening = true;
  isOpen = false;
  tween::Kill(Parent());
  // The callback holds a Ref instead of a plain pointer, so it does nothing if the drawer has been
  // destroyed meanwhile.
  openCloseTweener = tween::Move(Parent(), cashClosePosition, duration).OnComplete([till = Ref(this)] { if (till) till->OnClosed(); });
  PlaceSounds::Play("General_CashRegister_Close", Transform());
}

void CashDrawer::OnClosed() {
  isTweening = false;
  const auto money = PossessedObjects();  // a copy, as the loop removes objects from the area
  // A drawer that was shut without money leaves the total as it is, so the customer still has to
  // pay.
  if (money.empty()) return;
  totalPrice = 0;
  UpdatePrice();
  PlayPaid();
  for (auto* object : money) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!item) continue;
    // Reverts the InActive state that the money got when it was put in, before it is hidden and
    // released.
    item->ToggleObject(ObjectState::Active, true);
    item->Owner().SetActive(false);
    InterruptAction(item);
    item->LeaveParent();
    if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(item, false);
  }
}

void CashDrawer::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttach::OnActionTriggered(item);
  item->ToggleObject(ObjectState::InActive, true);
}

void CashDrawer::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  item->ToggleObject(ObjectState::InActive, true);
  // Subclasses can change totalPrice, so a negative value is raised to 0 before it is shown.
  totalPrice = std::max(totalPrice, 0.0f);
  UpdatePrice();
  Close();
}

void CashDrawer::OnDestroy() {
  ActionAreaAttach::OnDestroy();
  openCloseTweener.Kill();
}

void CashDrawerLink::Describe(Description& d) {
  ActionAreaLink::Describe(d);
  d("cashRegisterArea", cashRegisterArea);
}

void CashDrawerLink::OnItemHovering(ItemDraggable* item) {
  ActionAreaLink::OnItemHovering(item);
  // Goes straight to the drawer's OpensFor check, without the hover test that the drawer makes for
  // its own area.
  if (cashRegisterArea) cashRegisterArea->OpenByHoovering(item->ItemId());
}

}  // namespace QX::Vesk::Core
