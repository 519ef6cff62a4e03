/*
 * Keeps the switches for sounds and music as numbers in the preferences and reports changes. Both
 * getter and setter go through KeyOf, so they agree on the key, such as "QXGameSettingsMusic".
 */
#include "QXBase/QXGameSettingsProxyManager.h"

#include <memory>

#include "engine/data/Preferences.h"

namespace QX::Base {
namespace {
std::unique_ptr<QXGameSettingsProxyManager> manager;
std::string KeyOf(QXGameSettingsProxySetting setting) { return "QXGameSettings" + NameOf(setting); }
}  // namespace

const EnumInfo& EnumOf(QXGameSettingsProxySetting) {
  static const EnumInfo info("QXGameSettingsProxySetting", {{"SFX", 0}, {"Music", 1}});
  return info;
}

QXGameSettingsProxyManager& QXGameSettingsProxyManager::Instance() {
  if (!manager) manager = std::make_unique<QXGameSettingsProxyManager>();
  return *manager;
}
void QXGameSettingsProxyManager::ResetStatics() { manager.reset(); }

bool QXGameSettingsProxyManager::GetSettingState(QXGameSettingsProxySetting setting) const {
  // A setting that was never stored counts as on.
  return Preferences::GetInt(KeyOf(setting), 1) == 1;
}

void QXGameSettingsProxyManager::SetSettingState(QXGameSettingsProxySetting setting, bool on) {
  // Setting the same state again neither writes nor raises the event.
  if (on == GetSettingState(setting)) return;
  // Stored first, so that listeners who ask for the state get the new one.
  Preferences::Set(KeyOf(setting), int(on));
  OnSettingChanged(setting, on);
}

}  // namespace QX::Base
