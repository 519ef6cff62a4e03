/*
 * Gives the game its access to the settings page: events to listen to, the current sound and music
 * states, and calls that add or change custom lines. The module is driven through the base
 * interfaces and forwards the page work to QXGameSettingsOverlay. It keeps a live and a saved copy
 * of both core states, so a temporary switch-off by the game doesn't overwrite the player's
 * choice.
 */
#pragma once
#include <string>
#include <vector>

#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/events/IServiceImplementer.h"
#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/ModuleInstance.h"

namespace QX::GameSettings {

using namespace engine;
using namespace Base;

class QXGameSettingsOverlay;

// NameOf turns these into the keys of the stored states, and Initialize reads the same keys as
// literals, so a renamed value has to be changed there too.
NAMED_ENUM(QXCoreGameSettingType, SFX, Music)

/// A setting with several choices that the game adds to the settings page.
struct QXGameSettingsMutiOptionConfig {
  // Id must differ from the ids of the custom buttons and toggles as well.
  std::string Id, Title, IconPathInResources;
  std::vector<std::string> Settings;
  // Counts from 0. An index outside Settings is logged and replaced by 0.
  int DefaultSelectedSettingIndex = 0;
};

/// The settings page in the parents' area. Once all modules are launched, the game can add its own settings.
class QXGameSettings : public IQXBaseModuleProxy, public IServiceImplementer {
 public:
  static constexpr const char *ClassName = "QXGameSettings", *GameSettingsServiceButtonContentName = "QXGameSettingsButtonContent";
  static constexpr const char* UIObjectName = "QXGameSettingsOverlay";
  static QXGameSettings& Instance() { return ModuleInstance<QXGameSettings>::Get(); }
  // Raised by a tap, by the proxy's enable and disable events, and by a changed store after the
  // focus returns.
  Event<QXCoreGameSettingType, bool> OnCoreSettingToggled;
  Event<std::string, int> OnCustomMultiOptionToggleToggled;
  Event<std::string, bool> OnCustomSettingToggled;
  Event<std::string> OnCustomButtonTapped;
  // The live state, which can be false while the stored setting is on.
  bool SFXEnabled() const { return sfxEnabled; }
  bool MusicEnabled() const { return musicEnabled; }
  ~QXGameSettings() override;

  // The game's own settings. Calls with a wrong id are logged and change nothing.
  void AddCustomSettingButton(const std::string& id, const std::string& title, const std::string& pathInResources);
  void AddCustomToggleableSettingButton(const std::string& id, const std::string& title, bool toggleState, const std::string& pathInResources);
  void AddCustomMultiOptionSettingToggle(const QXGameSettingsMutiOptionConfig& config);
  // Changes the display without raising OnCustomSettingToggled.
  void SetCustomToggleButtonState(const std::string& id, bool targetState);
  void SetCustomMultiOptionToggleState(const std::string& id, int buttonIndex);

  void Initialize() override;
  void Launch() override;
  std::string GetModuleKey() const override { return ClassName; }
  bool IsModuleOnScreen() const override;
  bool IsModuleInTheBackground() const override { return isInBackground; }
  bool TryMoveModuleToScreen() override;
  bool TryMoveModuleToBackground() override;
  std::string ServiceName() const override { return ClassName; }
  int ServiceOrder() const override { return 20; }

 private:
  void HandleOnShouldEnable(QXGameSettingsProxySetting setting) { SendCoreSettingToggledEvent(setting, true); }
  void HandleOnShouldDisable(QXGameSettingsProxySetting setting) { SendCoreSettingToggledEvent(setting, false); }
  void ApplyFamilySettings();  // applies changes from other editions of the game
  void SendCoreSettingToggledEvent(QXGameSettingsProxySetting setting, bool shouldEnable);
  void Tell(QXCoreGameSettingType type, bool state);
  void TryLoadGameSettingsService();
  void UnloadService();
  void HandleOnOpenModuleButtonTapped();
  void HandleOnScreenGranted(std::string key);
  void HandleOnScreenDenied(std::string key);
  void HandleOnCoreSettingToggled(QXCoreGameSettingType type, bool enabled);
  void HandleOnOverlayClosed();
  void ToggleUI(bool enabled);
  bool sfxEnabled = true, musicEnabled = true;
  // The last known stored values, which ApplyFamilySettings compares with the store.
  bool sfxSaved = true, musicSaved = true;
  bool isInitialized = false, isInBackground = false, gameSettingsServiceLoaded = false;
  Ref<QXGameSettingsOverlay> gameSettingsOverlay;
  ModuleInstance<QXGameSettings> instance{this};
};

}  // namespace QX::GameSettings
