/*
 * Runs the effects of a supermarket till and moves scanned things along. Once a thing is
 * positioned on the scanner, PassOnSoon starts a timer, and PassOn hands the first held thing to
 * the next area. PassOn then calls PassOnSoon again, so several things leave one by one, a delay
 * apart.
 */
#include "game/content/Ostrel/Supermarket/Checkout.h"

#include <algorithm>

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float PassOnDelay = 1;

}  // namespace

void CashRegisterArea::Describe(Description& d) {
  CashDrawer::Describe(d);
  d("scanParticlePlayer", scanParticlePlayer)("cloudParticlePlayer", cloudParticlePlayer);
  d("itemsByHoovering", itemsByHoovering);
}

bool CashRegisterArea::OpensFor(int itemID) const {
  // An empty list opens the drawer for no item.
  return std::ranges::find(itemsByHoovering, itemID) != itemsByHoovering.end();
}

void CashRegisterArea::PlayPaid() {
  if (cloudParticlePlayer) cloudParticlePlayer->Play();
}

void CashRegisterArea::PlayPriced() {
  if (scanParticlePlayer) scanParticlePlayer->Play();
  PlaceSounds::Play("General_Scanner", Transform());
}

void ActionAreaScanner::Describe(Description& d) {
  PriceScanner::Describe(d);
  d("nextArea", nextArea);
}

void ActionAreaScanner::OnItemPositioned(ItemDraggable* item) {
  PriceScanner::OnItemPositioned(item);
  PassOnSoon();
}

void ActionAreaScanner::PassOnSoon() {
  // Without held things no timer is started, which ends the chain of PassOn calls.
  if (!PossessedObjects().empty()) InvokeHelper::Invoke(this, &ActionAreaScanner::PassOn, PassOnDelay);
}

void ActionAreaScanner::PassOn() {
  const auto held = PossessedObjects();
  // The scanner may have been emptied during the delay, so what it holds is looked up afresh.
  auto* item = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  if (!item) return;
  auto* next = nextArea ? nextArea.Get() : FallbackArea();
  // If the next area can't take the thing, the scanner keeps it, so that it doesn't hang in the air.
  if (!next || !next->CanItemTriggerArea(item, false)) return;
  // The scanner must let go before the next area takes the thing. If TriggerAction still refuses,
  // the thing is put back on the scanner where it is, so that it isn't left without an area.
  InterruptAction(item);
  if (!next->TriggerAction(item, true)) ForceTriggerAction(item, item->Position().XY());
  PassOnSoon();
}

}  // namespace QX::Vesk::Ostrel
