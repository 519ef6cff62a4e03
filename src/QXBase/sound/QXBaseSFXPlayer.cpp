/*
 * Plays one clip at a time through a single SoundSource. PlaySFX activates the object, Update
 * notices the end of the clip, and Reset deactivates the object again. The current ID ties StopSFX
 * and the completion event to one particular sound.
 */
#include "QXBase/sound/QXBaseSFXPlayer.h"

#include <limits>

#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/Single.h"
#include "engine/math/Random.h"
#include "engine/sound/Sound.h"

namespace QX::Base {

constexpr float VolumeOfVoices = 0.56f;  // from 0 to 1; makes voices as loud as the game's sounds

QXBaseSFXPlayer& QXBaseSFXPlayer::Instance() {
  if (!instance) SingleComponent(instance).Initialize();
  return *instance;
}

void QXBaseSFXPlayer::Initialize() {
  audioSource = Owner().Add<SoundSource>();
  audioSource->SetVolume(VolumeOfVoices);
  Owner().SetActive(false);
  auto& settings = QXGameSettingsProxyManager::Instance();
  canPlaySFX = settings.GetSettingState(QXGameSettingsProxySetting::SFX);
  settings.OnSettingChanged.Add(this, &QXBaseSFXPlayer::HandleOnSettingChanged);
}

// The settings manager's event still refers to this object and must not call it after its
// destruction.
void QXBaseSFXPlayer::OnDestroy() { QXGameSettingsProxyManager::Instance().OnSettingChanged.RemoveAll(this); }

void QXBaseSFXPlayer::HandleOnSettingChanged(QXGameSettingsProxySetting setting, bool on) {
  if (setting != QXGameSettingsProxySetting::SFX) return;
  // Also stops a sound that was started with `ignoreGameSFXState`.
  if (!on) StopCurrent();
  canPlaySFX = on;
}

int QXBaseSFXPlayer::PlaySFX(std::shared_ptr<SoundClip> clip, bool ignoreGameSFXState) {
  // A refused request returns before StopCurrent, so the sound that is playing goes on.
  if (!clip || (!canPlaySFX && !ignoreGameSFXState)) return EmptySoundID;
  StopCurrent();
  Owner().SetActive(true);
  audioSource->clip = std::move(clip);
  audioSource->Play();
  // The range starts at 0, so an ID can't equal EmptySoundID, which is -1.
  return currentSoundID = Random::Range(0, std::numeric_limits<int>::max());
}

int QXBaseSFXPlayer::PlayLocalizedSFX(const std::string& sfxResourcesFolderPath, const std::string& suffix, bool ignoreGameSFXState) {
  const auto& languages = QXBaseLanguageManager::Instance();
  const std::string language = languages.IsCurrentLanguageEnglish() ? "English" : NameOf(languages.Language());
  const std::string name = sfxResourcesFolderPath + "/" + language + suffix;
  // A missing file becomes a null clip, for which PlaySFX returns EmptySoundID.
  return PlaySFX(Resources::Exists(SoundClip::Info(), name) ? Resources::Load<SoundClip>(name) : nullptr, ignoreGameSFXState);
}

void QXBaseSFXPlayer::StopSFX(int id) {
  // An old ID must not stop a sound that was started later.
  if (audioSource->IsPlaying() && id == currentSoundID) StopCurrent();
}

void QXBaseSFXPlayer::StopCurrent() {
  audioSource->Stop();
  Reset();
}

void QXBaseSFXPlayer::Reset() {
  currentSoundID = EmptySoundID;
  audioSource->clip = nullptr;
  Owner().SetActive(false);
}

void QXBaseSFXPlayer::Update() {
  if (audioSource->IsPlaying()) return;
  // Raised before Reset, while `currentSoundID` still belongs to the finished sound.
  OnSFXPlaybackComplete(currentSoundID);
  if (!audioSource->IsPlaying()) Reset();  // a listener may have started the next sound
}

}  // namespace QX::Base
