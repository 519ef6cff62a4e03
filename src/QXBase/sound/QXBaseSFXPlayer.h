#pragma once
#include <memory>
#include <string>

#include "QXBase/QXGameSettingsProxyManager.h"
#include "engine/objects/Component.h"

namespace engine {
class SoundClip;
class SoundSource;
}  // namespace engine

namespace QX::Base {

/// Plays the framework's sounds and voices, one at a time, as long as the grown-ups' settings let it. Its object is
/// active only while something is heard.
class QXBaseSFXPlayer : public Component {
  NAMED(QXBaseSFXPlayer, Component, "QX.Base.QXBaseSFXPlayer")
 public:
  static constexpr int EmptySoundID = -1;
  Event<int> OnSFXPlaybackComplete;  ///< it was heard to its end

  static QXBaseSFXPlayer& Instance();
  int CurrentSoundID() const { return currentSoundID; }
  /// Gives the sound's number, or EmptySoundID when nothing is played.
  int PlaySFX(std::shared_ptr<SoundClip> clip, bool ignoreGameSFXState);
  /// The folder's sound in the current language: "ParentalGuidance" has "ParentalGuidance/German".
  int PlayLocalizedSFX(const std::string& sfxResourcesFolderPath, const std::string& suffix, bool ignoreGameSFXState);
  int PlayLocalizedSFX(const std::string& sfxResourcesFolderPath, bool ignoreGameSFXState) {
    return PlayLocalizedSFX(sfxResourcesFolderPath, "", ignoreGameSFXState);
  }
  void StopSFX(int id);

  void Update() override;
  void OnDestroy() override;

 private:
  void Initialize();
  void HandleOnSettingChanged(QXGameSettingsProxySetting setting, bool on);
  void StopCurrent();
  void Reset();
  Ref<SoundSource> audioSource;
  bool canPlaySFX = false;
  int currentSoundID = EmptySoundID;
  static inline Ref<QXBaseSFXPlayer> instance;
};

}  // namespace QX::Base
