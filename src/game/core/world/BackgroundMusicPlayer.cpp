/*
 * Keeps one background tune going across scene changes and silences it while something else plays
 * music. The tune's name and the ID of the running sound are kept apart: an instrument stops the
 * sound but leaves the name, so that the last one to finish can start the tune again. Loading a
 * place stops the tune, and the end of loading calls the subclass's PlaySceneMusic.
 */
#include "game/core/world/BackgroundMusicPlayer.h"

#include "common/sound/SoundPlayer.h"
#include "engine/objects/Template.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Core {
namespace {

Ref<BackgroundMusicPlayer> live;

}  // namespace

void BackgroundMusicPlayer::Describe(Description& d) { Component::Describe(d); }

BackgroundMusicPlayer* BackgroundMusicPlayer::Current() { return live; }

void BackgroundMusicPlayer::Instantiate() const {
  if (live) return;
  live = CopyWithOwner(*this);
  live->Owner().KeepAcrossScenes();
  live->Initialize();
}

void BackgroundMusicPlayer::Initialize() {
  soundPlayer = Get<SoundPlayer>();
  VeskLoader::OnLoadingAnimationInStart.AddOnce(this, &BackgroundMusicPlayer::OnLoadingAnimationInStart);
  VeskLoader::OnLoadProcessComplete.AddOnce(this, &BackgroundMusicPlayer::PlaySceneMusic);
  SoundPlayer::onTuneAlone.AddOnce(this, &BackgroundMusicPlayer::OnTuneAlone);
  PlaySceneMusic();
}

void BackgroundMusicPlayer::ToggleToSound(const std::string& sound) {
  if (sound == currentSoundName) return;
  StopCurrentMusic(true);
  // While an instrument plays, only the name is noted, and OnInstrumentMusicStop starts the sound
  // later.
  if (playingInstrument == 0 && soundPlayer) currentSoundID = soundPlayer->Play(sound);
  currentSoundName = sound;
}

void BackgroundMusicPlayer::StopCurrentMusic(bool cleanSoundName) {
  if (!currentSoundID) return;
  if (soundPlayer) soundPlayer->Stop(*currentSoundID);
  currentSoundID.reset();
  if (cleanSoundName) currentSoundName.clear();
}

void BackgroundMusicPlayer::SetCurrentMusicVolume(float share) {
  // Stored even in silence, so that OnInstrumentMusicStop can apply it to the restarted music.
  volumeShare = share;
  if (currentSoundID && soundPlayer) soundPlayer->SetVolume(*currentSoundID, share * soundPlayer->GetTargetVolume(*currentSoundID), true);
}

void BackgroundMusicPlayer::OnInstrumentMusicStart() {
  StopCurrentMusic(false);
  ++playingInstrument;
}

void BackgroundMusicPlayer::OnInstrumentMusicStop() {
  if (VeskLoader::IsLoading()) currentSoundName.clear();  // the next place has its own music
  // With two instruments, the first stop lowers the count to 1 and returns, and the second goes
  // on. A stop without a start is ignored.
  if (playingInstrument == 0 || --playingInstrument > 0) return;
  if (!soundPlayer || currentSoundName.empty()) return;
  currentSoundID = soundPlayer->Play(currentSoundName);
  if (volumeShare < 1) SetCurrentMusicVolume(volumeShare);
}

}  // namespace QX::Vesk::Core
