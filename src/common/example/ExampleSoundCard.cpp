/*
 * Starts or stops a sound on a tap, then asks the player in each update whether it still sounds,
 * to colour the card and swing the picture.
 */
#include "common/example/ExampleSoundCard.h"

#include <cmath>

#include "common/sound/SoundPlayer.h"
#include "engine/time/Time.h"
#include "engine/ui/Elements.h"

namespace QXCommon {

void ExampleSoundCard::Describe(Description& d) {
  Component::Describe(d);
  d("sound", sound)("stops", stops)("player", player)("picture", picture)("silent", silent)("sounding", sounding);
}

void ExampleSoundCard::OnPointerClick(const PointerData&) {
  if (!player) return;
  // A sound that is fading out counts as stopped, so a tap then plays it again.
  if (stops && player->IsSoundPlaying(id) && !player->IsFadingOut(id)) return player->Stop(id);
  id = player->Play(sound);
  since = Time::Now();
}

void ExampleSoundCard::Update() {
  const bool isSounding = player && player->IsSoundPlaying(id);
  if (auto* card = Get<Graphic>()) card->color = isSounding ? sounding : silent;
  if (picture) picture->SetLocalAngle(isSounding ? 10 * std::sin((Time::Now() - since) * 12) : 0);
}

}  // namespace QXCommon
