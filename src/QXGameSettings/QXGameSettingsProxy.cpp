#include "QXGameSettings/QXGameSettingsProxy.h"

#include "engine/data/Preferences.h"

namespace QX::GameSettings {

bool GameSettingsDataManager::GetToggleState(const std::string& key) { return engine::Preferences::GetInt(Prefix + key, 1) == 1; }
void GameSettingsDataManager::SaveToggleState(const std::string& key, bool enabled) {
  engine::Preferences::Set(Prefix + key, int(enabled));
  engine::Preferences::Flush();
}

QXGameSettingsProxy::QXGameSettingsProxy()
    : sfxEnabled(GameSettingsDataManager::GetToggleState("SFX")), musicEnabled(GameSettingsDataManager::GetToggleState("Music")) {
  instance = this;
}

void QXGameSettingsProxy::DoOnSettingChanged(Base::QXGameSettingsProxySetting setting, bool state) {
  const bool isSFX = setting == Base::QXGameSettingsProxySetting::SFX;
  (isSFX ? sfxEnabled : musicEnabled) = state;
  OnSettingChanged(isSFX ? setting : Base::QXGameSettingsProxySetting::Music, state);
}

}  // namespace QX::GameSettings
