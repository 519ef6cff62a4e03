/*
 * Declares the settings page as one component with an event for each kind of tap. QXGameSettings
 * creates it, calls Initialize once, subscribes to the events and then opens and closes it with
 * Show and Hide. Custom lines are kept in a map by id, which later state changes use to find them.
 */
#pragma once
#include <map>
#include <string>

#include "QXBase/ui/Screens.h"
#include "QXGameSettings/QXGameSettings.h"
#include "QXGameSettings/QXGameSettingsButton.h"
#include "engine/ui/BackKey.h"

namespace engine { class ScrollView; }

namespace QX::GameSettings {

/// The settings page, with sounds, music and the settings that the game has added.
class QXGameSettingsOverlay : public Component, public BackKey::Handler {
  DESCRIBED(QXGameSettingsOverlay, Component, "QX.GameSettings.QXGameSettingsOverlay")
 public:
  // The template names are resource names that InstantiateButton loads, so they must match the
  // assets.
  static constexpr const char *CLASS_NAME = "QXGameSettingsOverlay", *NormalButtonTemplateName = "QXGameSettingsButton";
  static constexpr const char *ToggleButtonTemplateName = "QXGameSettingsToggleButton", *MultiOptionToggleTemplateName = "QXGameSettingsMultiOptionButton";
  Event<QXCoreGameSettingType, bool> OnCoreSettingToggled;
  Event<std::string, bool> OnCustomSettingToggled;
  Event<std::string, int> OnCustomMultiOptionToggleToggled;
  Event<std::string> OnCustomSettingButtonTapped;
  Event<> OnCloseButtonTapped;
  Ref<SceneObject> buttonParent;
  Ref<QXGameSettingsUIButton> closeButton;
  Ref<QXGameSettingsToggleButton> sfxButton, musicButton;

  void Initialize();
  void Show();
  void Hide();
  // Show and Hide switch the object on and off, so its active flag serves as the state.
  bool IsShowing() const { return Owner().ActiveSelf(); }
  void SetSFXAndMusicButtonState(bool sfxEnabled, bool musicEnabled);
  void AddCustomButton(const std::string& id, const std::string& title, const std::string& pathInResources);
  void AddCustomToggleButton(const std::string& id, const std::string& title, const std::string& pathInResources, bool isOn);
  void AddCustomMultiOptionToggle(const QXGameSettingsMutiOptionConfig& config);
  void SetCustomToggleButtonState(const std::string& id, bool targetState);
  void SetCustomMultiOptionToggleState(const std::string& id, int buttonIndex);
  bool OnBack() override;

 private:
  template <class T> T* InstantiateButton(const char* templateName, const std::string& title, const std::string& path);
  bool IsFree(const std::string& id, const char* kind) const;
  Ref<ScrollView> scrollRect;
  // Holds the custom lines; the sound and music switches aren't in it.
  std::map<std::string, Ref<QXGameSettingsButton>> customButtonsDict;
  // Begun in Show and ended in Hide.
  Base::OneFingerOnly oneFinger;
};

}  // namespace QX::GameSettings
