/*
 * Builds sound names from the place or a music type and passes them to the current player. The
 * static functions find that player through Instance.
 */
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"

#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Quorra {
namespace {

const std::string Prefix = "BGM_";

}  // namespace

void QuorraMusicPlayer::Describe(Description& d) { BackgroundMusicPlayer::Describe(d); }

// The cast also gives null if the current player is of another class.
QuorraMusicPlayer* QuorraMusicPlayer::Instance() { return dynamic_cast<QuorraMusicPlayer*>(Current()); }

void QuorraMusicPlayer::PlaySceneMusic() { TryPlayMusic(Prefix + LocationTypeHelper::GetCurrentSceneName()); }

void QuorraMusicPlayer::PlayLoadedSceneMusic() {
  if (auto* player = Instance()) player->PlaySceneMusic();
}
void QuorraMusicPlayer::PlayMusic(const std::string& name) {
  if (auto* player = Instance()) player->TryPlayMusic(name);
}
// General becomes "BGM_General"; the overload for strings adds no prefix.
void QuorraMusicPlayer::PlayMusic(MusicType type) { PlayMusic(Prefix + NameOf(type)); }

}  // namespace QX::Vesk::Quorra
