#include "game/content/Quorra/Floor3/QuorraFloor3CashRegister.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float ShowDelay = 0.3f;
constexpr double ScanTime = 1;  // seconds until the next price

template <class F> void EachOn(const ActionAreaAttach& area, F&& f) {
  for (auto* object : area.PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object)) f(item);
}

}  // namespace

void QuorraFloor3CashRegisterArea::Describe(Description& d) {
  CashDrawer::Describe(d);
  d("itemsByHoovering", itemsByHoovering)("cloudParticle", cloudParticle);
}

void QuorraFloor3CashRegisterArea::Initialize() {
  CashDrawer::Initialize();
  listItemDraggable.clear();
}

bool QuorraFloor3CashRegisterArea::OpensFor(int itemID) const {
  return std::ranges::any_of(itemsByHoovering, [=](auto& sample) { return sample && sample->ItemId() == itemID; });
}

void QuorraFloor3CashRegisterArea::PlayPaid() {
  if (cloudParticle) cloudParticle->Play(0);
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
  Charge(*item);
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

// The counter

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
  if (!CanItemTriggerHooverArea(item)) return;
  CameraControllerNavigationItem::Works(*item, CameraControllerNavigationItem::Rim);
  Scan(item);
}

void QuorraFloor3ScannerArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemPositioned(item);
  if (isInit && !item->IsBlot()) Scan(item);
}

void QuorraFloor3ScannerArea::Scan(ItemDraggable* item) {
  if (Time::Now() < busyUntil || !cashRegisterArea) return;
  busyUntil = Time::Now() + ScanTime;
  cashRegisterArea->AddItemPrice(item, true);
  if (scanLight) scanLight->Play(0);
}

}  // namespace QX::Vesk::Quorra
