/*
 * Lists the settings module's component types for the engine's registry. A new component type of
 * this module has to be added here too.
 */
#include "QXGameSettings/Module.h"

#include "QXGameSettings/QXGameSettingsButton.h"
#include "QXGameSettings/QXGameSettingsOverlay.h"
#include "engine/objects/Registry.h"

namespace QX::GameSettings {

void RegisterClasses() {
  Registry::Add<QXGameSettingsUIButton, QXGameSettingsLanguageTextSnippet, QXGameSettingsButton, QXGameSettingsToggleButton,
                QXGameSettingsMultiOptionSetting, QXGameSettingsMultiOptionButton, QXGameSettingsOverlay>();
}

}  // namespace QX::GameSettings
