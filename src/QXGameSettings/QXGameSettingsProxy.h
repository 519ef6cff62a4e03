#pragma once
#include <string>

#include "QXBase/QXGameSettingsProxyManager.h"

namespace QX::GameSettings {

/// Keeps the switches on this device, from run to run, for all games of the family. What was never switched is on.
struct GameSettingsDataManager {
  static constexpr const char* Prefix = "QXGameSettings_";
  static bool GetToggleState(const std::string& key);
  static void SaveToggleState(const std::string& key, bool enabled);
};

/// Through this the game learns whether sounds and music may be heard.
class QXGameSettingsProxy : public Base::IQXGameSettingsProxy {
 public:
  QXGameSettingsProxy();
  ~QXGameSettingsProxy() override { Dispose(); }
  static QXGameSettingsProxy* Instance() { return instance; }
  void Dispose() override { if (instance == this) instance = nullptr; }
  bool GetSettingState(Base::QXGameSettingsProxySetting setting) const override {
    return setting == Base::QXGameSettingsProxySetting::SFX ? sfxEnabled : musicEnabled;
  }
  void DoOnSettingChanged(Base::QXGameSettingsProxySetting setting, bool state);

 private:
  bool sfxEnabled, musicEnabled;
  static inline QXGameSettingsProxy* instance = nullptr;
};

}  // namespace QX::GameSettings
