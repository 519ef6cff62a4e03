/*
 * Mutes the game's sounds in Initialize() and waits for the place to report that it is built. The
 * handler then ends leftover sounds, schedules the unmuting and may start the ambient sound.
 * Without a place nothing is muted, as no event would come to undo it.
 */
#include "game/core/world/SceneSoundPlayer.h"

#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float QuietAfterwards = 0.1f;

}  // namespace

void SceneSoundPlayer::Describe(Description& d) {
  SoundPlayer::Describe(d);
  d("ambientSoundName", ambientSoundName)("playAmbientOnInitialized", playAmbientOnInitialized);
  d("PlaySceneAmbient", &SceneSoundPlayer::PlaySceneAmbient)("StopSceneAmbient", &SceneSoundPlayer::StopSceneAmbient);
}

void SceneSoundPlayer::Initialize() {
  SoundPlayer::Initialize();
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  VeskGameSettings::ToggleSound(false);
  place->OnSceneInitialized.AddOnce(this, &SceneSoundPlayer::OnSceneInitialized);
}

void SceneSoundPlayer::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &SceneSoundPlayer::OnSceneInitialized);
  // Comes before PlaySceneAmbient(), so that it can't end the ambient sound that has just begun.
  StopAllButLoops();
  InvokeHelper::Invoke(this, &SceneSoundPlayer::EnableSound, QuietAfterwards);
  if (playAmbientOnInitialized) PlaySceneAmbient();
}

void SceneSoundPlayer::EnableSound() {
  // During loading, the sounds stay muted until the loading screen is gone.
  if (!VeskLoader::IsLoading()) VeskGameSettings::ToggleSound(true);
}

void SceneSoundPlayer::PlaySceneAmbient() {
  // The id doubles as a flag: while it isn't -1, another call starts nothing, so the ambient sound
  // isn't layered over itself.
  if (ambientSoundId == -1 && !ambientSoundName.empty()) ambientSoundId = Play(ambientSoundName);
}

void SceneSoundPlayer::StopSceneAmbient() {
  if (ambientSoundId == -1) return;
  Stop(ambientSoundName);
  // Lets PlaySceneAmbient() start the sound again.
  ambientSoundId = -1;
}

}  // namespace QX::Vesk::Core
