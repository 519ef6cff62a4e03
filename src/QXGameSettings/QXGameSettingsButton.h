/*
 * Declares the kinds of line on the settings page and the colours that show a selected choice. The
 * plain line holds the title, the icon and a list of tap listeners; the switch and the
 * multi-option line build on it. The options of a multi-option line are components of their own
 * with their own listeners, and the line keeps track of which one is selected.
 */
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/ui/PressableButton.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; }

namespace QX::GameSettings {

using namespace engine;

/// The colours of choices that are selected (toggled) or not.
struct QXGameSettingToggleButtonColorHelper {
  static constexpr Color ToggledBackgroundColor{0.77f, 0.92f, 1, 1}, ToggledTextColor{0, 0.51f, 0.8f, 1};
  // Untoggled text is black at a quarter of full opacity.
  static constexpr Color UntoggledBackgroundColor{1, 1, 1, 1}, UntoggledTextColor{0, 0, 0, 0.25f};
  static void SetTextAndBackgroundColors(Graphic& text, Graphic& image, bool useEnabledColors);
};

class QXGameSettingsUIButton : public Base::PressableButton {
  NAMED(QXGameSettingsUIButton, Base::PressableButton, "QX.GameSettings.QXGameSettingsUIButton")
};
class QXGameSettingsLanguageTextSnippet : public Base::QXBaseLanguageTextSnippet {
  NAMED(QXGameSettingsLanguageTextSnippet, Base::QXBaseLanguageTextSnippet, "QX.GameSettings.QXGameSettingsLanguageTextSnippet")
 public:
  // Must match QXGameSettings::ClassName, the key under which the module's language is loaded.
  std::string GetModuleKey() const override { return "QXGameSettings"; }
};

/// A line of the settings page. Its icon is only loaded while the line is visible.
class QXGameSettingsButton : public Component {
  DESCRIBED(QXGameSettingsButton, Component, "QX.GameSettings.QXGameSettingsButton")
 public:
  using Action = std::function<void()>;
  Ref<Label> titleText;
  Ref<Image> iconImage;
  virtual void Initialize();
  // Listeners can't be removed again, and they run in the order of adding.
  virtual void AddOnClickListener(Action action) { onClick.push_back(std::move(action)); }
  void SetVisuals(const std::string& title, const std::string& pathInResources);
  void OnEnable() override;
  void OnDisable() override;

 protected:
  Ref<Button> button;

 private:
  // Loops over a copy, so an action may add listeners without upsetting the loop. They run from
  // the next tap on.
  void OnClicked() { for (auto& action : std::vector(onClick)) action(); }
  // Empty means that there is no icon to load or release.
  std::string pathInResources;
  std::vector<Action> onClick;
};

/// A line with a setting that is either on or off.
class QXGameSettingsToggleButton : public QXGameSettingsButton {
  DESCRIBED(QXGameSettingsToggleButton, QXGameSettingsButton, "QX.GameSettings.QXGameSettingsToggleButton")
 public:
  Ref<Image> onBg, offBg;
  Ref<Label> onText, offText;
  bool IsToggledOn() const { return isToggledOn; }
  void Initialize() override;
  void SetToggledState(bool isOn);
  void DoToggle();

 private:
  void OnButtonPressed() { SetToggledState(!isToggledOn); }
  // The colours match this after the first SetToggledState or tap.
  bool isToggledOn = true;
};

/// The button for one choice of a setting that has several.
class QXGameSettingsMultiOptionSetting : public Component {
  DESCRIBED(QXGameSettingsMultiOptionSetting, Component, "QX.GameSettings.QXGameSettingsMultiOptionSetting")
 public:
  Ref<Button> button;
  Ref<Label> buttonText;
  Ref<Graphic> buttonImage;
  // The label's text doubles as the setting's value, so changing the label changes what is
  // reported.
  const std::string& Setting() const { return buttonText->text; }
  int ButtonIndex() const { return buttonIndex; }
  void Initialize(int index, const std::string& buttonName);
  void AddListener(std::function<void()> action) { onClick.push_back(std::move(action)); }
  void SetToggledState(bool isOn) { DoToggle(isOn); }
  void DoToggle(bool isOn);

 private:
  void OnClicked() { for (auto& action : std::vector(onClick)) action(); }
  int buttonIndex = 0;
  std::vector<std::function<void()>> onClick;
};

/// A line with several choices. One of them is selected.
class QXGameSettingsMultiOptionButton : public QXGameSettingsButton {
  DESCRIBED(QXGameSettingsMultiOptionButton, QXGameSettingsButton, "QX.GameSettings.QXGameSettingsMultiOptionButton")
 public:
  static constexpr const char* ClassName = "QXGameSettingsMultiOptionButton";
  Ref<QXGameSettingsMultiOptionSetting> multiOptionSettingPrefab;
  Ref<SceneObject> settingsContainer;
  std::string CurrentSetting() const { return currentSetting ? currentSetting->Setting() : ""; }
  // Gives 0 while nothing is selected, the same as for the first option; CurrentSetting is then
  // empty.
  int CurrentButtonIndex() const { return currentSetting ? currentSetting->ButtonIndex() : 0; }
  // Taps are handled by the options, so the base class's search for a single button is left out.
  void Initialize() override {}
  void AddOnClickListener(Action action) override;
  void SetToggleData(const std::vector<std::string>& settings, int currentButtonIndex);
  void SetState(int buttonIndex);
  void RefreshAllButtonsState(int buttonIndex);
  void OnClickButton(QXGameSettingsMultiOptionSetting* option) { RefreshAllButtonsState(option->ButtonIndex()); }

 private:
  // An option's position here equals its ButtonIndex, which SetState relies on for its range
  // check.
  std::vector<Ref<QXGameSettingsMultiOptionSetting>> multiOptionToggleSettings;
  Ref<QXGameSettingsMultiOptionSetting> currentSetting;
};

}  // namespace QX::GameSettings
