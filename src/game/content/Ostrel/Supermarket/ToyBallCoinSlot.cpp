/*
 * Trades a coin for a surprise ball and gives the coin back. Positioning a coin starts a short
 * wait, after which GiveBall frees the coin, plays the sound and hands out the ball, then the
 * coin.
 */
#include "game/content/Ostrel/Supermarket/ToyBallCoinSlot.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/kinds/ItemGenerator.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float TimeInSlot = 0.4f;

}  // namespace

void ToyBallCoinSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("balls", balls);
}

void ToyBallCoinSlot::OnItemPositioned(ItemDraggable* coin) {
  ActionAreaAttachSlot::OnItemPositioned(coin);
  CallLater(&ToyBallCoinSlot::GiveBall, TimeInSlot);
}

void ToyBallCoinSlot::GiveBall() {
  auto* coin = FirstHeld(this);
  if (!coin) return;  // a finger has taken the coin back
  // Takes the coin out of the slot before it is handed out below.
  InterruptAction(coin);
  PlaceSounds::Play("GumBall", Transform());
  ItemDraggable* ball = nullptr;
  // If there is no generator or it makes no ball, the coin is still returned.
  if (balls && balls->DoGenerate(ball)) HandOut(*ball, nullptr);
  HandOut(*coin, nullptr);
}

}  // namespace QX::Vesk::Ostrel
