/*
 * Plays a sound when the slot opens and stops it when the slot closes, besides what the base does.
 * The sound is stopped by name, so both use StartSound.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3CoffeMachineArea.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr const char* StartSound = "Item_CoffeeMachine";

}  // namespace

void QuorraFloor3CoffeMachineArea::Open() {
  PlaceSounds::Play(StartSound, Transform());
  CoffeeMachineSlot::Open();
}

void QuorraFloor3CoffeMachineArea::Close() {
  CoffeeMachineSlot::Close();
  if (auto* player = PlaceSounds::Player()) player->Stop(StartSound);
}

}  // namespace QX::Vesk::Ostrel
