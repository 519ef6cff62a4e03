#pragma once
#include <string>

#include "QXBase/QXGameSettingsProxyManager.h"

namespace QX::GameSettings {

/// Stores which settings are on, for all editions of the game. Settings are on by default.
struct GameSettingsDataManager {
  static constexpr const char* Prefix = "QXGameSettings_";
  static bool GetToggleState(const std::string& key);
  static void SaveToggleState(const std::string& key, bool enabled);
};

/// Tells the game whether sounds and music are switched on.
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
