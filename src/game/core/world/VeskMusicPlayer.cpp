#include "game/core/world/VeskMusicPlayer.h"

#include "common/sound/SoundPlayer.h"
#include "engine/objects/Template.h"
#include "game/core/world/InstrumentMusicPlayer.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

Ref<VeskMusicPlayer> live;

}  // namespace

void VeskMusicPlayer::Describe(Description& d) { Component::Describe(d); }

VeskMusicPlayer* VeskMusicPlayer::IMusicPlayerInsance() { return live; }

void VeskMusicPlayer::Instantiate() const {
  if (live) return;
  live = CopyOf(*this);
  live->Owner().KeepAcrossScenes();
  live->Initialize();
}

void VeskMusicPlayer::Initialize() {
  soundPlayer = Get<SoundPlayer>();
  VeskLoader::OnLoadingAnimationInStart.AddOnce(this, &VeskMusicPlayer::OnLoadingAnimationInStart);
  VeskLoader::OnLoadProcessComplete.AddOnce(this, &VeskMusicPlayer::PlayLoadedSceneMusic);
  if (auto* instruments = InstrumentMusicPlayer::Instance()) {
    instruments->OnInstrumentMusicStart.AddOnce(this, &VeskMusicPlayer::OnInstrumentMusicStart);
    instruments->OnInstrumentMusicStop.AddOnce(this, &VeskMusicPlayer::OnInstrumentMusicStop);
  }
  PlayLoadedSceneMusic();
}

void VeskMusicPlayer::ToggleDayNight(bool toDay) {
  day = toDay;
  PlayBackgroundSound(LocationTypeHelper::GetCurrentSceneName());
}

void VeskMusicPlayer::PlayLoadedSceneMusic() {
  const std::string scene = LocationTypeHelper::GetCurrentSceneName();
  if (scene == VeskLoader::sceneStart) PlaySplashScreenSound();
  else if (scene == VeskLoader::sceneSharedOstrel) ToggleToSound(SOUND_SHARED_OSTREL);
  else PlayBackgroundSound(scene);
}

void VeskMusicPlayer::PlayBackgroundSound(const std::string&) { ToggleToSound(day ? SOUND_BGM_DAY : SOUND_BGM_NIGHT); }

void VeskMusicPlayer::ToggleToSound(const std::string& sound) {
  if (sound == currentSoundName) return;
  StopCurrentMusic(true);
  if (!playingInstrument && soundPlayer) currentSoundID = soundPlayer->Play(sound);
  currentSoundName = sound;
}

void VeskMusicPlayer::StopCurrentMusic(bool cleanSoundName) {
  if (!currentSoundID) return;
  if (soundPlayer) soundPlayer->Stop(*currentSoundID);
  currentSoundID.reset();
  if (cleanSoundName) currentSoundName.clear();
}

void VeskMusicPlayer::OnInstrumentMusicStart() {
  StopCurrentMusic(false);
  playingInstrument = true;
}

void VeskMusicPlayer::OnInstrumentMusicStop() {
  playingInstrument = false;
  if (VeskLoader::IsLoading()) currentSoundName.clear();  // the friends are left behind; the next place has its own
  if (soundPlayer && !currentSoundName.empty()) currentSoundID = soundPlayer->Play(currentSoundName);
}

}  // namespace QX::Vesk::Core
