/*
 * Adds three custom settings once the modules are ready and then shows the parents' area. The
 * options of the choice and its default come from two fields that Describe lists by name.
 */
#include "devtools/examples/QXGameSettingsExample.h"

#include "QXGameSettings/QXGameSettings.h"
#include "QXMyCenter/QXMyCenter.h"

namespace QX::GameSettings {

void QXGameSettingsExample::Describe(Description& d) {
  FrameworkExample::Describe(d);
  d("eyeProtectionMultiToggleButtonNames", eyeProtectionMultiToggleButtonNames);
  d("eyeProtectionMultiOptionToggleDefaultIndex", eyeProtectionMultiOptionToggleDefaultIndex);
}

void QXGameSettingsExample::OnModulesLaunched() {
  // A game would also listen to events such as OnCustomButtonTapped, and to QXGameSettingsProxy for sounds and music.
  auto& settings = QXGameSettings::Instance();
  settings.AddCustomSettingButton("ResetProgress", "Reset Progress", "");
  settings.AddCustomToggleableSettingButton("Vegetarian", "Vegetarian", false, "food/Broccoli");
  // The default is an index into the names, so the two fields must change together. Counted from
  // zero, the initial 1 means the second of three names.
  settings.AddCustomMultiOptionSettingToggle({.Id = "Eye Protection", .Title = "Eye Protection", .IconPathInResources = "glasses/ReadingGlasses",
                                              .Settings = eyeProtectionMultiToggleButtonNames,
                                              .DefaultSelectedSettingIndex = eyeProtectionMultiOptionToggleDefaultIndex});
  // Comes last, so that the settings are already added when the area appears.
  MyCenter::QXMyCenter::ShowMyCenter();
}

}  // namespace QX::GameSettings
