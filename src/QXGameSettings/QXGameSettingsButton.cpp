/*
 * Implements the lines of the settings page and how they react to taps. A plain line passes a tap
 * to its listeners in the order they were added. The switch and the choices update their own state
 * before other listeners run, so those read the new value. Setting a state from code repaints the
 * line but calls no listeners.
 */
#include "QXGameSettings/QXGameSettingsButton.h"

#include "QXBase/utilities/IsBlank.h"
#include "QXGameSettings/QXGameSettingsLogger.h"
#include "engine/objects/Description.h"
#include "engine/objects/Template.h"
#include "engine/ui/Controls.h"

namespace QX::GameSettings {

using Line = QXGameSettingsButton;
using Switch = QXGameSettingsToggleButton;
using Option = QXGameSettingsMultiOptionSetting;
using Options = QXGameSettingsMultiOptionButton;
using Colours = QXGameSettingToggleButtonColorHelper;

void Colours::SetTextAndBackgroundColors(Graphic& text, Graphic& image, bool useEnabledColors) {
  text.color = useEnabledColors ? ToggledTextColor : UntoggledTextColor;
  image.color = useEnabledColors ? ToggledBackgroundColor : UntoggledBackgroundColor;
}

void Line::Describe(Description& d) {
  Component::Describe(d);
  d("titleText", titleText)("iconImage", iconImage);
}
void Line::Initialize() {
  // Inactive objects are searched too, so the line can be set up while it is hidden.
  button = Owner().GetBelow<Button>(Inactive::Include);
  button->onClick.AddOnce(this, &Line::OnClicked);
}
void Line::SetVisuals(const std::string& title, const std::string& path) {
  titleText->text = title;
  // A blank path hides the icon. Otherwise the path is just stored, and the picture is loaded the
  // next time OnEnable runs.
  if (Base::IsBlank(path)) iconImage->Owner().SetActive(false);
  else pathInResources = path;
}
void Line::OnEnable() {
  if (pathInResources.empty()) return;
  const bool exists = Resources::Exists(Picture::Info(), pathInResources);
  // A missing picture hides the icon and is logged, while the line's title and button stay in use.
  iconImage->picture = exists ? Resources::Load<Picture>(pathInResources) : nullptr;
  iconImage->Owner().SetActive(exists);
  if (!exists) QXLogger::LogError(GetClass().name, "Path (" + pathInResources + ") doesn't have any asset");
}
void Line::OnDisable() { if (!pathInResources.empty() && iconImage) iconImage->picture = nullptr; }

void Switch::Describe(Description& d) {
  Line::Describe(d);
  d("onBg", onBg)("onText", onText)("offBg", offBg)("offText", offText);
}
void Switch::Initialize() {
  Line::Initialize();
  // This has to be the first listener, so that later ones find the flipped state in IsToggledOn.
  AddOnClickListener([this] { OnButtonPressed(); });
}
void Switch::SetToggledState(bool isOn) {
  isToggledOn = isOn;
  DoToggle();
}
void Switch::DoToggle() {
  // The halves get opposite colours: with isToggledOn true, the on half is highlighted and the off
  // half is not.
  Colours::SetTextAndBackgroundColors(*onText, *onBg, isToggledOn);
  Colours::SetTextAndBackgroundColors(*offText, *offBg, !isToggledOn);
}

void Option::Describe(Description& d) {
  Component::Describe(d);
  d("button", button)("buttonText", buttonText)("buttonImage", buttonImage);
}
void Option::Initialize(int index, const std::string& buttonName) {
  buttonIndex = index;
  buttonText->text = buttonName;
  button->onClick.AddOnce(this, &Option::OnClicked);
}
void Option::DoToggle(bool isOn) { Colours::SetTextAndBackgroundColors(*buttonText, *buttonImage, isOn); }

void Options::Describe(Description& d) {
  Line::Describe(d);
  d("multiOptionSettingPrefab", multiOptionSettingPrefab)("settingsContainer", settingsContainer);
}
void Options::SetToggleData(const std::vector<std::string>& settings, int currentButtonIndex) {
  // With three settings, 0 to 2 are valid; an index of 3 is logged and becomes 0.
  if (currentButtonIndex < 0 || currentButtonIndex >= static_cast<int>(settings.size())) {
    QXGameSettingsLogger::LogError(ClassName, "Default setting index is out of bounds!");
    currentButtonIndex = 0;
  }
  for (auto& label : settings) {
    auto* option = CopyWithOwner(*multiOptionSettingPrefab, settingsContainer);
    option->Owner().SetActive(true);
    // The number of options made so far is the new option's index, so the first gets 0.
    option->Initialize(static_cast<int>(multiOptionToggleSettings.size()), label);
    multiOptionToggleSettings.push_back(option);
  }
  RefreshAllButtonsState(currentButtonIndex);
}
void Options::RefreshAllButtonsState(int buttonIndex) {
  for (auto& option : multiOptionToggleSettings) {
    // An index that fits no option would clear the highlight but keep currentSetting, so it has to
    // be in range.
    const bool isChosen = option->ButtonIndex() == buttonIndex;
    option->DoToggle(isChosen);
    if (isChosen) currentSetting = option;
  }
}
void Options::SetState(int buttonIndex) {
  if (buttonIndex >= 0 && buttonIndex < static_cast<int>(multiOptionToggleSettings.size())) RefreshAllButtonsState(buttonIndex);
  else QXGameSettingsLogger::LogError(ClassName, "Current setting index is out of bounds!");
}
void Options::AddOnClickListener(Action action) {
  // Reaches the options that exist now, so SetToggleData has to run first. The choice is updated
  // before the action, which can then read CurrentSetting.
  for (auto& option : multiOptionToggleSettings)
    option->AddListener([this, option, action] {
      OnClickButton(option);
      if (action) action();
    });
}

}  // namespace QX::GameSettings
