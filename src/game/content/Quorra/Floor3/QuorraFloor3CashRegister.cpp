#include "game/content/Quorra/Floor3/QuorraFloor3CashRegister.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Cheapest = 0.5f, Dearest = 1, TooMuch = 10, Most = 9.99f;
constexpr float ShowDelay = 0.3f;
constexpr double AwayTime = 1;  // seconds until the same thing is scanned again

template <class F> void EachOn(const ActionAreaAttach& area, F&& f) {
  for (auto* object : area.PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object)) f(item);
}

}  // namespace

// The display

void QuorraFloor3WeighingNumber::Describe(Description& d) {
  Component::Describe(d);
  d("numberAssets", numberAssets)("number1", number1)("number2", number2)("number3", number3);
}

void QuorraFloor3WeighingNumber::UpdateWithNumber(const std::string& strNumber) {
  size_t place = 0;
  for (PictureRenderer* number : {number1.Get(), number2.Get(), number3.Get()}) {
    const size_t digit = place < strNumber.size() ? static_cast<size_t>(strNumber[place] - '0') : 0;
    ++place;
    if (!number) continue;
    number->Owner().SetActive(true);
    if (digit < numberAssets.size()) number->picture = numberAssets[digit];
  }
}

void QuorraFloor3WeighingNumber::Close() { Owner().SetActive(false); }

// The drawer

void QuorraFloor3CashRegisterArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("cashOpenPoint", cashOpenPoint)("duration", duration)("weighingNumber", weighingNumber);
  d("itemsByHoovering", itemsByHoovering)("cloudParticle", cloudParticle)("Toggle", &QuorraFloor3CashRegisterArea::Toggle);
}

void QuorraFloor3CashRegisterArea::Initialize() {
  ActionAreaAttach::Initialize();
  cashClosePosition = Parent()->Position();
  listItemDraggable.clear();
  dicPrice.clear();
}

bool QuorraFloor3CashRegisterArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !item->IsWrapped() && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void QuorraFloor3CashRegisterArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttach::OnItemHovering(item);
  if (CanItemTriggerHooverArea(item)) OpenByHoovering(item->ItemId());
}

void QuorraFloor3CashRegisterArea::OpenByHoovering(int itemID) {
  if (!isOpen && std::ranges::any_of(itemsByHoovering, [=](auto& sample) { return sample && sample->ItemId() == itemID; })) Open();
}

void QuorraFloor3CashRegisterArea::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttach::OnActionTriggered(item);
  item->ToggleObject(ObjectState::InActive, true);
}

void QuorraFloor3CashRegisterArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  item->ToggleObject(ObjectState::InActive, true);
  totalPrice = std::max(totalPrice, 0.0f);
  UpdatePrice();
  Close();  // also when it was shut while the money was on its way: it would lie there and answer no finger
}

void QuorraFloor3CashRegisterArea::Open() {
  if (isTweening) return;
  isOpen = true;
  tween::Kill(Parent());
  const Vec3 goal = cashOpenPoint ? cashOpenPoint->Position() : cashClosePosition;
  openCloseTweener = tween::Move(Parent(), goal, duration);
  PlaceSounds::Play("General_CashRegister_Open", Transform());
}

void QuorraFloor3CashRegisterArea::Close() {
  isTweening = true;
  isOpen = false;
  tween::Kill(Parent());
  openCloseTweener = tween::Move(Parent(), cashClosePosition, duration).OnComplete([area = Ref(this)] {
    if (area) area->OnMoneyBoxClosed();
  });
  PlaceSounds::Play("General_CashRegister_Close", Transform());
}

void QuorraFloor3CashRegisterArea::OnMoneyBoxClosed() {
  isTweening = false;
  const auto paid = PossessedObjects();  // a list of its own: this one gets shorter
  if (paid.empty()) return;
  totalPrice = 0;
  UpdatePrice();
  if (cloudParticle) cloudParticle->Play(0);
  auto* place = LocalSceneManager::Find();
  for (auto* object : paid) {
    auto* money = dynamic_cast<ItemDraggable*>(object);
    if (!money) continue;
    money->ToggleObject(ObjectState::Active, true);
    money->Component::Owner().SetActive(false);
    InterruptAction(money);
    if (place) place->NotifyOrphanItem(money, false);
  }
}

void QuorraFloor3CashRegisterArea::OnDestroy() {
  ActionAreaAttach::OnDestroy();
  openCloseTweener.Kill();
}

// Prices

void QuorraFloor3CashRegisterArea::AddItemPrice(ItemDraggable* item, bool /*useTween*/) {
  AddPrice(item);
  PlaceSounds::Play("Scanner", Transform());
  CallLater(&QuorraFloor3CashRegisterArea::UpdatePrice, ShowDelay);
}

void QuorraFloor3CashRegisterArea::AddPrice(ItemDraggable* item) {
  listItemDraggable.push_back(item);
  for (auto* area : item->GetSaveableAreas()) {
    area->OnItemDetached.Add(this, &QuorraFloor3CashRegisterArea::OnChildItemDetached);
    EachOn(*area, [this](ItemDraggable* onTop) { AddPrice(onTop); });
  }
  const auto known = dicPrice.find(item->UniqueDataID());
  const float price = known != dicPrice.end() ? known->second : dicPrice[item->UniqueDataID()] = Random::Range(Cheapest, Dearest);
  totalPrice += price;
  if (totalPrice >= TooMuch) totalPrice = Most;
}

void QuorraFloor3CashRegisterArea::ReducePrice(ItemDraggable* item) {
  const auto counted = std::ranges::find(listItemDraggable, item, &Ref<ItemDraggable>::Get);
  if (counted == listItemDraggable.end()) return;
  listItemDraggable.erase(counted);
  totalPrice = std::max(totalPrice - dicPrice[item->UniqueDataID()], 0.0f);
  for (auto* area : item->GetSaveableAreas()) {
    area->OnItemDetached.Remove(this, &QuorraFloor3CashRegisterArea::OnChildItemDetached);
    EachOn(*area, [this](ItemDraggable* onTop) {
      ReducePrice(onTop);
      UpdatePrice();
    });
  }
}

void QuorraFloor3CashRegisterArea::OnChildItemDetached(ActionAreaAttach*, ItemDraggable* item) {
  ReducePrice(item);
  UpdatePrice();
}

void QuorraFloor3CashRegisterArea::UpdatePrice() {
  if (!weighingNumber) return;
  std::string digits = std::to_string(static_cast<int>(totalPrice * 100));
  digits.insert(0, digits.size() < 3 ? 3 - digits.size() : 0, '0');
  weighingNumber->UpdateWithNumber(digits);
}

// What leads there

void QuorraFloor3CashRegisterLink::Describe(Description& d) {
  ActionAreaLink::Describe(d);
  d("cashRegisterArea", cashRegisterArea);
}

void QuorraFloor3CashRegisterLink::OnItemHovering(ItemDraggable* item) {
  ActionAreaLink::OnItemHovering(item);
  if (cashRegisterArea) cashRegisterArea->OpenByHoovering(item->ItemId());
}

void QuorraFloor3ScannerArea::Describe(Description& d) {
  ActionAreaAttachRedirect::Describe(d);
  d("cashRegisterArea", cashRegisterArea)("scanLight", scanLight);
}

void QuorraFloor3ScannerArea::Initialize() {
  ActionAreaAttachRedirect::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraFloor3ScannerArea::OnSceneInitialized);
}

void QuorraFloor3ScannerArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemHovering(item);
  if (CanItemTriggerHooverArea(item)) Scan(item);
}

void QuorraFloor3ScannerArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemPositioned(item);
  if (isInit && !item->IsBlot()) Scan(item);
}

void QuorraFloor3ScannerArea::Scan(ItemDraggable* item) {
  const double now = Time::Now();
  const bool again = lastItem == item && now - lastTime < AwayTime;
  lastItem = item;
  lastTime = now;
  if (again || !cashRegisterArea) return;
  cashRegisterArea->AddItemPrice(item, true);
  if (scanLight) scanLight->Play(0);
}

}  // namespace QX::Vesk::Quorra
