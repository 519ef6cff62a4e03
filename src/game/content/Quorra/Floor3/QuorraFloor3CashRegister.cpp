/*
 * Lowers the sum of a cash drawer when something is taken off a scanned thing. AddPrice lists each
 * scan and listens to the areas of the item. When one of them loses a thing, OnChildItemDetached
 * subtracts its price and updates the display once. Payment empties the list.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3CashRegister.h"

#include <algorithm>

#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void QuorraFloor3CashRegisterArea::Describe(Description& d) {
  CashDrawer::Describe(d);
  d("itemsByHoovering", itemsByHoovering)("cloudParticle", cloudParticle);
}

void QuorraFloor3CashRegisterArea::Initialize() {
  CashDrawer::Initialize();
  listItemDraggable.clear();
}

bool QuorraFloor3CashRegisterArea::OpensFor(int itemID) const {
  // Compares IDs, so any item of the same kind as a sample will do. Empty entries are skipped.
  return std::ranges::any_of(itemsByHoovering, [=](auto& sample) { return sample && sample->ItemId() == itemID; });
}

void QuorraFloor3CashRegisterArea::PlayPaid() {
  if (cloudParticle) cloudParticle->Play(0);
  listItemDraggable.clear();  // the next sum doesn't contain the prices of paid things, so they must not be subtracted from it
}

// Prices

void QuorraFloor3CashRegisterArea::PlayPriced() { PlaceSounds::Play("Scanner", Transform()); }

void QuorraFloor3CashRegisterArea::AddPrice(ItemDraggable& item) {
  listItemDraggable.push_back(&item);
  for (auto* area : item.GetSaveableAreas()) area->OnItemDetached.Add(this, &QuorraFloor3CashRegisterArea::OnChildItemDetached);
  CashDrawer::AddPrice(item);
}

void QuorraFloor3CashRegisterArea::ReducePrice(ItemDraggable* item) {
  const auto counted = std::ranges::find(listItemDraggable, item, &Ref<ItemDraggable>::Get);
  // A thing that wasn't scanned, or is already paid, has added nothing to the sum.
  if (counted == listItemDraggable.end()) return;
  listItemDraggable.erase(counted);
  // Never goes below zero: a sum of 3 less a price of 3.5 gives 0.
  totalPrice = std::max(totalPrice - dicPrice[item->UniqueDataID()], 0.0f);
  for (auto* area : item->GetSaveableAreas()) area->OnItemDetached.Remove(this, &QuorraFloor3CashRegisterArea::OnChildItemDetached);
  // What stands on the item leaves with it, so its price goes too.
  for (auto* onTop : ThingsOn(*item)) ReducePrice(onTop);
}

void QuorraFloor3CashRegisterArea::OnChildItemDetached(ActionAreaAttach*, ItemDraggable* item) {
  ReducePrice(item);
  UpdatePrice();
}

// The scanner

void QuorraFloor3ScannerArea::Describe(Description& d) {
  PriceScanner::Describe(d);
  d("scanLight", scanLight);
}

void QuorraFloor3ScannerArea::PlayScan() {
  if (scanLight) scanLight->Play(0);
}

}  // namespace QX::Vesk::Quorra
