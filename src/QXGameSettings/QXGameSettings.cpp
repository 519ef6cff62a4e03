/*
 * Runs the settings module: it keeps the sound and music states, owns the settings page and passes
 * taps on to the game. Initialize reads the stored states, and TryLoadGameSettingsService then
 * builds the page and offers a button for it as a service. A tap on that button merely requests
 * the screen; the page opens when the grant arrives. Changes to the two core settings, whether
 * from the page, the proxy events or the store, end in Tell, which informs the game.
 */
#include "QXGameSettings/QXGameSettings.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/Single.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXGameSettings/QXGameSettingsLogger.h"
#include "QXGameSettings/QXGameSettingsOverlay.h"
#include "QXGameSettings/QXGameSettingsProxy.h"
#include "engine/ui/UIRect.h"

namespace QX::GameSettings {
namespace {

template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }

/// Reports when the game's window gets the focus again.
class QXGameSettingsReturn : public Component {
  NAMED(QXGameSettingsReturn, Component, "QX.GameSettings.QXGameSettingsReturn")
 public:
  Event<> OnReturn;
  void OnFocus(bool focused) override { if (focused) OnReturn(); }
};
Ref<QXGameSettingsReturn> comingBack;
}  // namespace

void QXGameSettings::Initialize() {
  instance.Set();
  QXGameSettingsLogger::Log(ClassName, QXBase::Instance().RuntimeCoreData.gameSettingsInformationData.version);
  GetEvent<OnGameSettingShouldEnable>().Subscribe(this, &QXGameSettings::HandleOnShouldEnable);
  GetEvent<OnGameSettingShouldDisable>().Subscribe(this, &QXGameSettings::HandleOnShouldDisable);
  GetEvent<OnAllServicesCanEnable>().Subscribe(this, &QXGameSettings::TryLoadGameSettingsService);
  // Both copies start from the store. They part when the game switches a setting off for a while,
  // which changes the enabled copy but not the saved one.
  sfxEnabled = sfxSaved = GameSettingsDataManager::GetToggleState("SFX");
  musicEnabled = musicSaved = GameSettingsDataManager::GetToggleState("Music");
  SingleComponent(comingBack).OnReturn.AddOnce(this, &QXGameSettings::ApplyFamilySettings);
  // Until this callback runs, isInitialized is false and the calls for custom settings are
  // silently dropped.
  QXBaseLanguageManager::Instance().LoadModuleLanguage(ClassName, [this] {
    isInitialized = true;
    GetEvent<OnModuleInitializedEvent>().Publish(ClassName);
  });
}

QXGameSettings::~QXGameSettings() {
  // The component may be gone before the module, so the reference is checked first.
  if (comingBack) comingBack->OnReturn.RemoveAll(this);
  GetEvent<OnGameSettingShouldEnable>().Unsubscribe(this, &QXGameSettings::HandleOnShouldEnable);
  GetEvent<OnGameSettingShouldDisable>().Unsubscribe(this, &QXGameSettings::HandleOnShouldDisable);
  GetEvent<OnAllServicesCanEnable>().Unsubscribe(this, &QXGameSettings::TryLoadGameSettingsService);
}

void QXGameSettings::Launch() {
  TryLoadGameSettingsService();
  GetEvent<OnModuleLaunchedEvent>().Publish(ClassName);
}

void QXGameSettings::TryLoadGameSettingsService() {
  // Both Launch and OnAllServicesCanEnable lead here, and the flag keeps a second call from
  // building another page.
  if (gameSettingsServiceLoaded) return;
  QXLogger::Log(std::string(ClassName) + " Loading Game Settings Service");
  gameSettingsServiceLoaded = true;
  auto* content = MakeScreen<UIRect>(GameSettingsServiceButtonContentName);
  gameSettingsOverlay = MakeScreen<QXGameSettingsOverlay>(ForOrientation(UIObjectName));
  gameSettingsOverlay->Initialize();
  gameSettingsOverlay->SetSFXAndMusicButtonState(sfxEnabled, musicEnabled);
  gameSettingsOverlay->OnCoreSettingToggled.Add(this, &QXGameSettings::HandleOnCoreSettingToggled);
  // The page's custom setting events raise the module's own events directly, so their arguments
  // arrive unchanged.
  gameSettingsOverlay->OnCustomSettingToggled.Add(&OnCustomSettingToggled, &Event<std::string, bool>::Raise);
  gameSettingsOverlay->OnCustomMultiOptionToggleToggled.Add(&OnCustomMultiOptionToggleToggled, &Event<std::string, int>::Raise);
  gameSettingsOverlay->OnCustomSettingButtonTapped.Add(&OnCustomButtonTapped, &Event<std::string>::Raise);
  gameSettingsOverlay->OnCloseButtonTapped.Add(this, &QXGameSettings::HandleOnOverlayClosed);
  GetEvent<OnAllServicesDisabled>().Subscribe(this, &QXGameSettings::UnloadService);
  GetEvent<OnModuleScreenGrantedEvent>().Subscribe(this, &QXGameSettings::HandleOnScreenGranted);
  GetEvent<OnModuleScreenDeniedEvent>().Subscribe(this, &QXGameSettings::HandleOnScreenDenied);
  GetEvent<OnSecondaryServiceInitialized>().Publish(ServiceName(), ServiceOrder(), content, [this] { HandleOnOpenModuleButtonTapped(); });
}

// Undoes the load and clears the flag, so a later OnAllServicesCanEnable builds a new page. The
// custom lines belong to the page and go with it, so the game has to add them again.
void QXGameSettings::UnloadService() {
  if (!std::exchange(gameSettingsServiceLoaded, false)) return;
  QXLogger::Log(std::string(ClassName) + " Unloading Game Settings Service");
  GetEvent<OnAllServicesDisabled>().Unsubscribe(this, &QXGameSettings::UnloadService);
  GetEvent<OnModuleScreenGrantedEvent>().Unsubscribe(this, &QXGameSettings::HandleOnScreenGranted);
  GetEvent<OnModuleScreenDeniedEvent>().Unsubscribe(this, &QXGameSettings::HandleOnScreenDenied);
  // Must come before Destroy, because ToggleUI calls Hide on the page, and Hide also takes the
  // page off the back key.
  if (IsModuleOnScreen()) ToggleUI(false);
  if (gameSettingsOverlay) Destroy(&gameSettingsOverlay->Owner());
  gameSettingsOverlay = nullptr;
}

void QXGameSettings::HandleOnOpenModuleButtonTapped() { GetEvent<OnModuleScreenRequestEvent>().Publish(ServiceName()); }
void QXGameSettings::HandleOnScreenGranted(std::string key) {
  // The event carries a key, so grants for other modules are skipped.
  if (key != ClassName) return;
  QXLogger::Log(key + " OnModuleScreenGrantedEvent");
  isInBackground = false;
  ToggleUI(true);
}
void QXGameSettings::HandleOnScreenDenied(std::string key) {
  if (key == ClassName) QXLogger::Log(key + " OnModuleScreenDeniedEvent");
}

// The page must be loaded when this is called, as both branches use it.
void QXGameSettings::ToggleUI(bool enabled) {
  enabled ? gameSettingsOverlay->Show() : gameSettingsOverlay->Hide();
  GetEvent<OnModuleOnScreenEvent>().Publish(ClassName, enabled);
}
void QXGameSettings::HandleOnOverlayClosed() {
  isInBackground = false;
  ToggleUI(false);
}
bool QXGameSettings::IsModuleOnScreen() const { return isInitialized && gameSettingsOverlay && gameSettingsOverlay->IsShowing(); }
bool QXGameSettings::TryMoveModuleToScreen() {
  // The exchange clears the mark, so a second call returns false until the module is moved to the
  // background again.
  if (!std::exchange(isInBackground, false)) return false;
  ToggleUI(true);
  return true;
}
bool QXGameSettings::TryMoveModuleToBackground() {
  if (!IsModuleOnScreen()) return false;
  isInBackground = true;
  ToggleUI(false);
  return true;
}

void QXGameSettings::HandleOnCoreSettingToggled(QXCoreGameSettingType type, bool enabled) {
  // Without this, ApplyFamilySettings would take the player's own tap for a change from outside
  // and report it a second time.
  GameSettingsDataManager::SaveToggleState(NameOf(type), enabled);
  (type == QXCoreGameSettingType::SFX ? sfxSaved : musicSaved) = enabled;
  Tell(type, enabled);
}

// Compares the store with the saved copies when the game gets the focus again. With sfxSaved true
// and a stored false, the exchange returns true, the two differ and Tell(SFX, false) runs. If the
// store still says true, nothing is told, so a sound that the game has switched off for a while
// stays off.
void QXGameSettings::ApplyFamilySettings() {
  for (auto type : {QXCoreGameSettingType::SFX, QXCoreGameSettingType::Music}) {
    const bool now = GameSettingsDataManager::GetToggleState(NameOf(type));
    if (now != std::exchange(type == QXCoreGameSettingType::SFX ? sfxSaved : musicSaved, now)) Tell(type, now);
  }
  if (gameSettingsOverlay) gameSettingsOverlay->SetSFXAndMusicButtonState(sfxSaved, musicSaved);
}

// Changes the live state without writing to the store. Saving is left to
// HandleOnCoreSettingToggled.
void QXGameSettings::Tell(QXCoreGameSettingType type, bool state) {
  (type == QXCoreGameSettingType::SFX ? sfxEnabled : musicEnabled) = state;
  OnCoreSettingToggled(type, state);
  // The cast keeps the number, so both enums must give SFX and Music the same values.
  if (auto* proxy = QXGameSettingsProxy::Instance()) proxy->DoOnSettingChanged(static_cast<QXGameSettingsProxySetting>(type), state);
}

void QXGameSettings::SendCoreSettingToggledEvent(QXGameSettingsProxySetting setting, bool shouldEnable) {
  const auto type = setting == QXGameSettingsProxySetting::SFX ? QXCoreGameSettingType::SFX : QXCoreGameSettingType::Music;
  // The game can't switch on what the player has switched off: with a stored false, shouldEnable
  // true still gives false. A request to disable gives false whatever is stored, and the store
  // keeps its value for the next enable.
  const bool state = shouldEnable && GameSettingsDataManager::GetToggleState(NameOf(type));
  QXGameSettingsLogger::Log(ClassName, "Toggling " + NameOf(type) + " to " + (state ? "True" : "False"));
  Tell(type, state);
}

void QXGameSettings::AddCustomSettingButton(const std::string& id, const std::string& title, const std::string& pathInResources) {
  if (isInitialized && gameSettingsOverlay) gameSettingsOverlay->AddCustomButton(id, title, pathInResources);
}
void QXGameSettings::AddCustomToggleableSettingButton(const std::string& id, const std::string& title, bool toggleState, const std::string& pathInResources) {
  if (isInitialized && gameSettingsOverlay) gameSettingsOverlay->AddCustomToggleButton(id, title, pathInResources, toggleState);
}
void QXGameSettings::AddCustomMultiOptionSettingToggle(const QXGameSettingsMutiOptionConfig& config) {
  if (isInitialized && gameSettingsOverlay) gameSettingsOverlay->AddCustomMultiOptionToggle(config);
}
void QXGameSettings::SetCustomToggleButtonState(const std::string& id, bool targetState) {
  if (isInitialized && gameSettingsOverlay) gameSettingsOverlay->SetCustomToggleButtonState(id, targetState);
}
void QXGameSettings::SetCustomMultiOptionToggleState(const std::string& id, int buttonIndex) {
  if (isInitialized && gameSettingsOverlay) gameSettingsOverlay->SetCustomMultiOptionToggleState(id, buttonIndex);
}

}  // namespace QX::GameSettings
