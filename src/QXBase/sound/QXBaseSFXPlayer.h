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

/// Plays the framework's sounds and voices, one at a time. The object with this component is active only while a sound plays.
class QXBaseSFXPlayer : public Component {
  NAMED(QXBaseSFXPlayer, Component, "QX.Base.QXBaseSFXPlayer")
 public:
  static constexpr int EmptySoundID = -1;
  Event<int> OnSFXPlaybackComplete;  ///< called with the ID of a sound that has played to its end

  static QXBaseSFXPlayer& Instance();
  int CurrentSoundID() const { return currentSoundID; }
  /// Returns the sound's ID, or EmptySoundID if nothing is played. With `ignoreGameSFXState`, the sound is played even if sounds
  /// are switched off.
  int PlaySFX(std::shared_ptr<SoundClip> clip, bool ignoreGameSFXState);
  /// Plays the folder's sound for the current language, such as "ParentalGuidance/German". `suffix` is added to this name.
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
