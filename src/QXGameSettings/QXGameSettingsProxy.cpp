/*
 * Reads each switch from the family settings, with the local preference as the fallback, and holds
 * the sound and music states in memory. A change updates that memory before the event goes out, so
 * a listener that asks back sees the new state. Saving is a separate call.
 */
#include "QXGameSettings/QXGameSettingsProxy.h"

#include "QXBase/data/FamilySettings.h"
#include "engine/data/Preferences.h"

namespace QX::GameSettings {

using namespace engine;

bool GameSettingsDataManager::GetToggleState(const std::string& key) {
  // An absent preference reads as 1, so the fallback is on; a stored 0 gives off.
  return Base::FamilySettings::Get(key).Bool(Preferences::GetInt(Prefix + key, 1) == 1);
}

void GameSettingsDataManager::SaveToggleState(const std::string& key, bool enabled) {
  Preferences::Set(Prefix + key, int(enabled));
  Preferences::Flush();
  Base::FamilySettings::Set(key, enabled);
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
