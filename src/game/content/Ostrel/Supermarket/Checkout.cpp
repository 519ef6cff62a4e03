#include "game/content/Ostrel/Supermarket/Checkout.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float DisplayDelay = 0.3f;  // the beep comes first
constexpr double ScanTime = 1;        // seconds until the next price
constexpr float PassOnDelay = 1;

}  // namespace

void CashRegisterArea::Describe(Description& d) {
  CashDrawer::Describe(d);
  d("scanParticlePlayer", scanParticlePlayer)("cloudParticlePlayer", cloudParticlePlayer);
  d("itemsByHoovering", itemsByHoovering);
}

void CashRegisterArea::AddPrice(ItemDraggable* item) {
  for (auto* onTop : ThingsOn(*item)) AddPrice(onTop);
  Charge(*item);
}

void CashRegisterArea::AddItemPrice(ItemDraggable* item, bool /*useTween*/) {
  AddPrice(item);
  if (scanParticlePlayer) scanParticlePlayer->Play();
  PlaceSounds::Play("General_Scanner", Transform());
  InvokeExtensions::Invoke(this, [this] { UpdatePrice(); }, DisplayDelay);
}

bool CashRegisterArea::OpensFor(int itemID) const {
  return std::ranges::find(itemsByHoovering, itemID) != itemsByHoovering.end();
}

void CashRegisterArea::PlayPaid() {
  if (cloudParticlePlayer) cloudParticlePlayer->Play();
}

void ActionAreaScanner::Describe(Description& d) {
  ActionAreaAttachRedirect::Describe(d);
  d("cashRegisterArea", cashRegisterArea)("nextArea", nextArea);
}

void ActionAreaScanner::Price(ItemDraggable* item) {
  if (Time::Now() < busyUntil || !cashRegisterArea) return;
  busyUntil = Time::Now() + ScanTime;
  cashRegisterArea->AddItemPrice(item, false);
}

void ActionAreaScanner::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemHovering(item);
  CameraControllerNavigationItem::Works(*item, CameraControllerNavigationItem::Rim);
  Price(item);
}

void ActionAreaScanner::OnItemPositioned(ItemDraggable* item) {
  Price(item);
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
