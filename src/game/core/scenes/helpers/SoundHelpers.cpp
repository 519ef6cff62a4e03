/*
 * Starts and stops sounds by name, either through the shared player of things or through the
 * player of a place. The static functions pick the player and turn an empty name into the id -1,
 * which their Stop functions ignore, so callers can stop without checking first. SoundPlayerHelper
 * lists the sounds it must not start twice and drops them as they complete, while
 * OstrelSoundHelper remembers just its latest id.
 */
#include "game/core/scenes/helpers/SoundHelpers.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

int ThingSounds::Play(const std::string& name, SceneObject& at, bool allowDuplicate) {
  auto* sounds = ItemSoundManager::Instance();
  return sounds && !name.empty() ? sounds->PlayCustomItemSound(name, &at, allowDuplicate) : -1;
}

void ThingSounds::Stop(int id) {
  if (auto* sounds = ItemSoundManager::Instance(); sounds && id != -1) sounds->StopCustomItemSound(id);
}

int ThingOrPlaceSounds::Play(bool isItem, const std::string& name, SceneObject& at, bool allowDuplicate) {
  // `allowDuplicate` only reaches things. The empty name is checked here for places because
  // ThingSounds::Play does so itself.
  return isItem ? ThingSounds::Play(name, at, allowDuplicate) : name.empty() ? -1 : PlaceSounds::Play(name, at);
}

void ThingOrPlaceSounds::Stop(bool isItem, int id, float fadeOut) {
  if (isItem) ThingSounds::Stop(id);
  else if (id != -1) PlaceSounds::Stop(id, fadeOut);
}

void SoundPlayerHelper::Describe(Description& d) {
  Component::Describe(d);
  d("soundPlayer", soundPlayer);
  d("PlayByName", &SoundPlayerHelper::PlayByName)("PlayOnceByName", &SoundPlayerHelper::PlayOnceByName);
  d("ToggolePlayByName", &SoundPlayerHelper::ToggolePlayByName)("StopByName", &SoundPlayerHelper::StopByName);
}

void SoundPlayerHelper::Initialize() {
  if (!soundPlayer) {  // null at first, and again after this object was carried to another place
    listEventID.clear();
    listSoundName.clear();
    soundPlayer = PlaceSounds::Player();
    if (!soundPlayer) soundPlayer = Get<SoundPlayer>();
  }
  // Initialize runs before each play and stop, so this line is reached many times with the same
  // player.
  if (soundPlayer) soundPlayer->OnSoundComplete.AddOnce(this, &SoundPlayerHelper::OnSoundComplete);
}

void SoundPlayerHelper::PlayByName(std::string soundName) {
  Initialize();
  if (soundPlayer) soundPlayer->Play(soundName, &Owner());
}

void SoundPlayerHelper::PlayOnceByName(std::string soundName) {
  Initialize();
  if (!soundPlayer || FindSoundIndex(soundName) >= 0) return;
  const int id = soundPlayer->Play(soundName, &Owner());
  // A sound that didn't start isn't listed, or its name would block later calls without ever
  // completing.
  if (id == -1) return;
  listEventID.push_back(id);
  listSoundName.push_back(soundName);
}

void SoundPlayerHelper::ToggolePlayByName(std::string soundName) {
  Initialize();
  FindSoundIndex(soundName) >= 0 ? StopByName(soundName) : PlayOnceByName(soundName);
}

void SoundPlayerHelper::StopByName(std::string soundName) {
  Initialize();
  const int index = FindSoundIndex(soundName);
  if (index < 0) return;
  // `soundPlayer` can't be null here: Initialize empties both lists when it finds it null, so no
  // index would be found.
  soundPlayer->Stop(listEventID[index]);
  Forget(index);
}

void SoundPlayerHelper::OnSoundComplete(int eventID) {
  // Sounds from PlayByName aren't listed, so their ids are passed over.
  const auto at = std::ranges::find(listEventID, eventID);
  if (at != listEventID.end()) Forget(static_cast<int>(at - listEventID.begin()));
}

int SoundPlayerHelper::FindSoundIndex(const std::string& name) const {
  const auto at = std::ranges::find(listSoundName, name);
  return at == listSoundName.end() ? -1 : static_cast<int>(at - listSoundName.begin());
}

// An id and its name are matched by position alone, so both lists must lose the same index. With
// ids 7, 9 and names a, b, the end of sound 7 leaves 9 and b at index 0.
void SoundPlayerHelper::Forget(int index) {
  listEventID.erase(listEventID.begin() + index);
  listSoundName.erase(listSoundName.begin() + index);
}

void OstrelSoundHelper::Describe(Description& d) {
  Component::Describe(d);
  d("soundName", soundName)("isItem", isItem)("allowDuplicate", allowDuplicate)("fadeOut", fadeOut)("playOnStart", playOnStart);
  // PlaySound is overloaded, so the casts select which version each name calls.
  d("PlaySound", static_cast<void (OstrelSoundHelper::*)()>(&OstrelSoundHelper::PlaySound));
  d("PlaySoundWithInterval", static_cast<void (OstrelSoundHelper::*)(float)>(&OstrelSoundHelper::PlaySound));
  d("PlayDelaySound", &OstrelSoundHelper::PlayDelaySound)("StopSound", &OstrelSoundHelper::StopSound);
}

void OstrelSoundHelper::Initialize() {
  if (playOnStart) PlaySound();
}

void OstrelSoundHelper::PlaySound() {
  if (playInvertal <= 0 && !soundName.empty()) soundID = ThingOrPlaceSounds::Play(isItem, soundName, Owner(), allowDuplicate);
}

void OstrelSoundHelper::PlaySound(float interval) {
  PlaySound();
  // Set even if PlaySound was silent, so a call during the wait extends it. With an interval of 2,
  // calls at 0 and 1 seconds play once, and the next sound has to wait until 3.
  playInvertal = interval;
}

void OstrelSoundHelper::PlayDelaySound(float delayTime) {
  // The interval is checked when the delay ends, not now.
  InvokeHelper::Invoke(this, static_cast<void (OstrelSoundHelper::*)()>(&OstrelSoundHelper::PlaySound), delayTime);
}

void OstrelSoundHelper::StopSound() {
  ThingOrPlaceSounds::Stop(isItem, soundID, fadeOut);
  soundID = -1;
}

void OstrelSoundHelper::Update() {
  if (playInvertal > 0) playInvertal -= Time::Delta();
}

}  // namespace QX::Vesk::Core
