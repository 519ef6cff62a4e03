/*
 * Chooses the tune by scene and time of day. The start scene and the shared scene have tunes of
 * their own, and the others go through the virtual PlayBackgroundSound.
 */
#include "game/core/world/VeskMusicPlayer.h"

#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Core {

void VeskMusicPlayer::Describe(Description& d) { BackgroundMusicPlayer::Describe(d); }

VeskMusicPlayer* VeskMusicPlayer::IMusicPlayerInsance() { return dynamic_cast<VeskMusicPlayer*>(Current()); }

void VeskMusicPlayer::ToggleDayNight(bool toDay) {
  // Must be stored before the call, as PlayBackgroundSound chooses the tune by it.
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

}  // namespace QX::Vesk::Core
