#include "game/core/scenes/props/PriceScanner.h"

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/world/CameraControllerNavigationItem.h"

namespace QX::Vesk::Core {
namespace {

constexpr double ScanTime = 1;  // shortest time between two scans, in seconds

}  // namespace

void PriceScanner::Describe(Description& d) {
  ActionAreaAttachRedirect::Describe(d);
  d("cashRegisterArea", cashRegisterArea);
}

void PriceScanner::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemHovering(item);
  CameraControllerNavigationItem::KeepViewStill(*item, CameraControllerNavigationItem::Rim);
  Price(item);
}

void PriceScanner::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemPositioned(item);
  // Stains cost nothing, nor do things that lie here when the place opens.
  if (!IsPlaceOpening() && !item->IsBlot()) Price(item);
}

void PriceScanner::Price(ItemDraggable* item) {
  if (Time::Now() < busyUntil || !cashRegisterArea) return;
  busyUntil = Time::Now() + ScanTime;
  cashRegisterArea->AddItemPrice(item, true);
  PlayScan();
}

}  // namespace QX::Vesk::Core
