/*
 * Builds and runs the settings page. Initialize connects the lines that are part of the page, and
 * the AddCustom methods copy templates into buttonParent and remember them by id. A tap on a
 * setting first updates the line, then is reported to analytics, and then raises one of the page's
 * events. The page doesn't close itself: the close button and the back key raise
 * OnCloseButtonTapped, and the listener calls Hide.
 */
#include "QXGameSettings/QXGameSettingsOverlay.h"

#include "QXAnalytics/QXAnalytics.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXGameSettings/QXGameSettingsLogger.h"
#include "engine/objects/Description.h"
#include "engine/objects/Template.h"
#include "engine/ui/Controls.h"

namespace QX::GameSettings {
namespace {

struct QXGameSettingsAnalytics {
  static void Tap(const std::string& id) {
    auto& analytics = Analytics::QXAnalytics::Instance();
    // An id of Help gives GameSettings_Help_Tap.
    const std::string event = "GameSettings_" + id + "_Tap";
    analytics.Flurry.LogEvent(event);
    analytics.EngineAnalytics.LogEvent(event);
    analytics.SensorsData.LogEvent(event);
  }
  static void Toggle(const std::string& id, const std::string& state) {
    auto& analytics = Analytics::QXAnalytics::Instance();
    const std::string event = "GameSettings_" + id + "_Toggle";
    const Base::AnalyticsParameters told{{"State", state}};
    // Flurry is given the parameters as plain strings, hence the conversion.
    analytics.Flurry.LogEvent(event, Analytics::QXAnalyticsRuntimeUtils::GetStringObjectDictAsStringString(told));
    analytics.EngineAnalytics.LogEvent(event, told);
    analytics.SensorsData.LogEvent(event, told);
  }
  // The std::string is needed: a bare literal would rather convert to bool than to std::string,
  // and this overload would call itself without end.
  static void Toggle(const std::string& id, bool on) { Toggle(id, std::string(on ? "On" : "Off")); }
};

}  // namespace

using Overlay = QXGameSettingsOverlay;

void Overlay::Describe(Description& d) {
  Component::Describe(d);
  d("buttonParent", buttonParent)("closeButton", closeButton)("sfxButton", sfxButton)("musicButton", musicButton);
}

void Overlay::Initialize() {
  Owner().KeepAcrossScenes();
  // Initialised before follow adds its listeners, so that a switch flips first and IsToggledOn
  // gives the new state. The close button is of another type and isn't among these lines.
  for (auto* button : Owner().GetAllBelow<QXGameSettingsButton>(Inactive::Include)) button->Initialize();
  scrollRect = Owner().GetBelow<ScrollView>(Inactive::Include);
  closeButton->Initialize();
  closeButton->AddOnClickListener([this] { OnCloseButtonTapped(); });
  const auto follow = [this](QXGameSettingsToggleButton* button, const char* event, QXCoreGameSettingType type) {
    button->AddOnClickListener([=, this] {
      QXGameSettingsAnalytics::Toggle(event, button->IsToggledOn());
      OnCoreSettingToggled(type, button->IsToggledOn());
    });
  };
  follow(sfxButton, "SFX", QXCoreGameSettingType::SFX);
  // Analytics calls the music BGM, while the setting itself is named Music.
  follow(musicButton, "BGM", QXCoreGameSettingType::Music);
  Owner().SetActive(false);
}

void Overlay::Show() {
  Owner().SetActive(true);
  oneFinger.Begin();
  BackKey::Push(this);
}
// Takes back what Show did, in reverse order, and resets the scrolling, so the page doesn't reopen
// where the player left it.
void Overlay::Hide() {
  BackKey::Remove(this);
  oneFinger.End();
  Owner().SetActive(false);
  scrollRect->StopMoving();
  scrollRect->SetNormalizedPosition({0, 1});
}
bool Overlay::OnBack() {
  OnCloseButtonTapped();
  return true;
}

void Overlay::SetSFXAndMusicButtonState(bool sfxEnabled, bool musicEnabled) {
  sfxButton->SetToggledState(sfxEnabled);
  musicButton->SetToggledState(musicEnabled);
}

// The named template has to carry a T, as the result of Get is used directly. Initialize runs
// here, ahead of the caller's listeners, which matters for the switch.
template <class T> T* Overlay::InstantiateButton(const char* templateName, const std::string& title, const std::string& path) {
  auto* made = Copy(*Resources::Load<Template>(templateName), buttonParent)->Get<T>();
  made->Initialize();
  made->SetVisuals(title, path);
  return made;
}

// The three kinds of line share one set of ids, so a toggle can't reuse the id of a button.
bool Overlay::IsFree(const std::string& id, const char* kind) const {
  if (!customButtonsDict.contains(id)) return true;
  QXGameSettingsLogger::LogError(CLASS_NAME, std::string("A custom ") + kind + " with the id: " + id + " already exists.");
  return false;
}

void Overlay::AddCustomButton(const std::string& id, const std::string& title, const std::string& pathInResources) {
  if (!IsFree(id, "button")) return;
  auto* made = InstantiateButton<QXGameSettingsButton>(NormalButtonTemplateName, title, pathInResources);
  // The id is captured as a copy, since the caller's string may be gone by the time of a tap.
  made->AddOnClickListener([this, id] {
    QXGameSettingsAnalytics::Tap(id);
    OnCustomSettingButtonTapped(id);
  });
  customButtonsDict[id] = made;
}

void Overlay::AddCustomToggleButton(const std::string& id, const std::string& title, const std::string& pathInResources, bool isOn) {
  if (!IsFree(id, "toggle button")) return;
  auto* made = InstantiateButton<QXGameSettingsToggleButton>(ToggleButtonTemplateName, title, pathInResources);
  made->SetToggledState(isOn);
  made->AddOnClickListener([this, id, made] {
    QXGameSettingsAnalytics::Toggle(id, made->IsToggledOn());
    OnCustomSettingToggled(id, made->IsToggledOn());
  });
  customButtonsDict[id] = made;
}

void Overlay::AddCustomMultiOptionToggle(const QXGameSettingsMutiOptionConfig& config) {
  if (config.Settings.empty()) return QXGameSettingsLogger::LogError(CLASS_NAME, "A custom multi-option toggle doesn't have any data!");
  if (!IsFree(config.Id, "multi-option toggle")) return;
  auto* made = InstantiateButton<QXGameSettingsMultiOptionButton>(MultiOptionToggleTemplateName, config.Title, config.IconPathInResources);
  // Creates the options, and so has to come before AddOnClickListener, which attaches to existing
  // ones.
  made->SetToggleData(config.Settings, config.DefaultSelectedSettingIndex);
  made->AddOnClickListener([this, id = config.Id, made] {
    QXGameSettingsAnalytics::Toggle(id, made->CurrentSetting());
    OnCustomMultiOptionToggleToggled(id, made->CurrentButtonIndex());
  });
  customButtonsDict[config.Id] = made;
}

void Overlay::SetCustomToggleButtonState(const std::string& id, bool targetState) {
  const auto found = customButtonsDict.find(id);
  if (found == customButtonsDict.end()) return QXGameSettingsLogger::LogError(CLASS_NAME, "No custom button with the id: " + id + " found.");
  // The map holds lines of three kinds, and the cast gives null for the ones that aren't switches.
  auto* button = dynamic_cast<QXGameSettingsToggleButton*>(found->second.Get());
  if (!button) return QXGameSettingsLogger::LogError(CLASS_NAME, "Button with the id: " + id + " is not a toggle button.");
  button->SetToggledState(targetState);
}

void Overlay::SetCustomMultiOptionToggleState(const std::string& id, int buttonIndex) {
  const auto found = customButtonsDict.find(id);
  if (found == customButtonsDict.end()) return QXGameSettingsLogger::LogError(CLASS_NAME, "No custom multi-option toggle with the id: " + id + " found.");
  auto* button = dynamic_cast<QXGameSettingsMultiOptionButton*>(found->second.Get());
  if (!button) return QXGameSettingsLogger::LogError(CLASS_NAME, "Button with the id: " + id + " is not a multi-option toggle.");
  // An index outside the options is logged there and the selection stays as it is.
  button->SetState(buttonIndex);
}

}  // namespace QX::GameSettings
