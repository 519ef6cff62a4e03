#include "game/content/Ostrel/Supermarket/Checkout.h"

#include <algorithm>
#include <cstdio>

#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float LowestPrice = 0.5f, HighestPrice = 1, MostToPay = 9.99f;
constexpr float DisplayDelay = 0.3f;             // the beep comes first
constexpr float ScanPause = 1, PassOnDelay = 1;  // seconds

}  // namespace

void WeighingNumber::Describe(Description& d) {
  Component::Describe(d);
  d("numberAssets", numberAssets)("number1", number1)("number2", number2)("number3", number3);
}

void WeighingNumber::UpdateWithNumber(const std::string& strNumber) {
  size_t at = 0;
  for (auto* digit : {number1.Get(), number2.Get(), number3.Get()}) {
    const size_t value = at < strNumber.size() ? strNumber[at++] - '0' : numberAssets.size();
    if (!digit || value >= numberAssets.size()) continue;
    digit->Owner().SetActive(true);
    digit->picture = numberAssets[value];
  }
}

// The drawer

void CashRegisterArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("cashOpenPoint", cashOpenPoint)("duration", duration)("weighingNumber", weighingNumber);
  d("scanParticlePlayer", scanParticlePlayer)("cloudParticlePlayer", cloudParticlePlayer);
  d("itemsByHoovering", itemsByHoovering);
  d("Open", &CashRegisterArea::Open)("Close", &CashRegisterArea::Close)("Toggle", &CashRegisterArea::Toggle);
}

void CashRegisterArea::Initialize() {
  ActionAreaAttach::Initialize();
  cashClosePosition = Parent()->Position();
  dicPrice.clear();
}

void CashRegisterArea::AddPrice(ItemDraggable* item) {
  for (auto* onTop : ThingsOn(*item)) AddPrice(onTop);
  const auto [price, isNew] = dicPrice.try_emplace(item->UniqueDataID());
  if (isNew) price->second = Random::Range(LowestPrice, HighestPrice);
  totalPrice += price->second;
  if (totalPrice >= 10) totalPrice = MostToPay;
}

void CashRegisterArea::AddItemPrice(ItemDraggable* item, bool /*useTween*/) {
  AddPrice(item);
  if (scanParticlePlayer) scanParticlePlayer->Play();
  PlaceSounds::Play("General_Scanner", Transform());
  InvokeExtensions::Invoke(this, [this] { UpdatePrice(); }, DisplayDelay);
}

void CashRegisterArea::UpdatePrice() {
  // As a float: 9.99 is a little less in doubles, and would show 998.
  const float cents = totalPrice * 100.0f;
  char digits[16];
  std::snprintf(digits, sizeof digits, "%03d", std::clamp(static_cast<int>(cents), 0, 999));
  if (weighingNumber) weighingNumber->UpdateWithNumber(digits);
}

void CashRegisterArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttach::OnItemHovering(item);
  if (CanItemTriggerHooverArea(item)) OpenByHoovering(item->ItemId());
}

void CashRegisterArea::OpenByHoovering(int itemID) {
  if (!isOpen && std::ranges::find(itemsByHoovering, itemID) != itemsByHoovering.end()) Open();
}

void CashRegisterArea::Open() {
  if (isTweening) return;
  isOpen = true;
  tween::Kill(Parent());
  if (cashOpenPoint) openCloseTweener = tween::Move(Parent(), cashOpenPoint->Position(), duration);
  PlaceSounds::Play("General_CashRegister_Open", Transform());
}

void CashRegisterArea::Close() {
  isTweening = true;
  isOpen = false;
  tween::Kill(Parent());
  openCloseTweener = tween::Move(Parent(), cashClosePosition, duration).OnComplete([till = Ref(this)] { if (till) till->OnClosed(); });
  PlaceSounds::Play("General_CashRegister_Close", Transform());
}

void CashRegisterArea::OnClosed() {
  isTweening = false;
  const auto money = PossessedObjects();
  if (money.empty()) return;
  totalPrice = 0;
  UpdatePrice();
  if (cloudParticlePlayer) cloudParticlePlayer->Play();
  for (auto* object : money) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!item) continue;
    item->ToggleObject(ObjectState::Active, true);
    item->Owner().SetActive(false);
    InterruptAction(item);
    if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(item, false);
  }
}

bool CashRegisterArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !item->IsWrapped() && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void CashRegisterArea::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttach::OnActionTriggered(item);
  item->ToggleObject(ObjectState::InActive, true);
}

void CashRegisterArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  item->ToggleObject(ObjectState::InActive, true);
  totalPrice = std::max(totalPrice, 0.0f);
  UpdatePrice();
  // A tap may have shut it while the money fell: it is taken all the same, or it would lie there out of reach.
  if (!isTweening) Close();
}

void CashRegisterArea::OnDestroy() {
  ActionAreaAttach::OnDestroy();
  openCloseTweener.Kill();
}

void CashRegisterLink::Describe(Description& d) {
  ActionAreaLink::Describe(d);
  d("cashRegisterArea", cashRegisterArea);
}

void CashRegisterLink::OnItemHovering(ItemDraggable* item) {
  ActionAreaLink::OnItemHovering(item);
  if (cashRegisterArea) cashRegisterArea->OpenByHoovering(item->ItemId());
}

// The scanner

void ActionAreaScanner::Describe(Description& d) {
  ActionAreaAttachRedirect::Describe(d);
  d("cashRegisterArea", cashRegisterArea)("nextArea", nextArea);
}

void ActionAreaScanner::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemHovering(item);
  if (processing) return;
  processing = true;
  if (cashRegisterArea) cashRegisterArea->AddItemPrice(item, false);
  InvokeHelper::Invoke([scanner = Ref(this)] { if (scanner) scanner->processing = false; }, ScanPause);
}

void ActionAreaScanner::OnItemPositioned(ItemDraggable* item) {
  if (!processing && cashRegisterArea) cashRegisterArea->AddItemPrice(item, false);
  ActionAreaAttachRedirect::OnItemPositioned(item);
  PassOnSoon();
}

void ActionAreaScanner::PassOnSoon() {
  if (!PossessedObjects().empty()) InvokeHelper::Invoke(this, &ActionAreaScanner::PassOn, PassOnDelay);
}

void ActionAreaScanner::PassOn() {
  const auto held = PossessedObjects();
  auto* item = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  if (!item) return;
  auto* next = nextArea ? nextArea.Get() : FallbackArea();
  // What nobody takes stays on the scanner: let go of, it would hang in the air.
  if (!next || !next->CanItemTriggerArea(item, false)) return;
  InterruptAction(item);
  if (!next->TriggerAction(item, true)) ForceTriggerAction(item, item->Position().XY());
  PassOnSoon();
}

}  // namespace QX::Vesk::Ostrel
