#include "QXGameSettings/QXGameSettingsProxy.h"

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::GameSettings {

using namespace engine;

namespace {

std::string FamilysFile() { return Platform::Current().SharedFolder() + "settings.json"; }

Json FamilysSwitches() {
  const auto file = FamilysFile();
  if (!Files::Exists(file)) return Json::Object();
  std::string error = "not an object";
  if (auto json = Json::ReadFile(file, &error); json && json->IsObject()) return std::move(*json);
  Log::Once(Log::Level::Error, file + ": " + error);
  return Json::Object();
}

}  // namespace

bool GameSettingsDataManager::GetToggleState(const std::string& key) {
  return FamilysSwitches()[key].Bool(Preferences::GetInt(Prefix + key, 1) == 1);
}

void GameSettingsDataManager::SaveToggleState(const std::string& key, bool enabled) {
  Preferences::Set(Prefix + key, int(enabled));
  Preferences::Flush();
  auto switches = FamilysSwitches();
  switches.Set(key, enabled);
  Files::Write(FamilysFile(), switches.Write());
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
