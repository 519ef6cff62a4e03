#include "QXGameSettings/QXGameSettingsProxy.h"

#include "QXBase/events/QXBaseEventAggregator.h"
#include "engine/data/Preferences.h"

namespace QX::Base {
namespace {
std::string KeyOf(QXGameSettingsProxySetting setting) { return "QXGameSettings" + NameOf(setting); }
}  // namespace

QXGameSettingsProxy::QXGameSettingsProxy() {
  QXBaseEventAggregator::GetEvent<OnGameSettingShouldEnable>().Subscribe(this, &QXGameSettingsProxy::Enable);
  QXBaseEventAggregator::GetEvent<OnGameSettingShouldDisable>().Subscribe(this, &QXGameSettingsProxy::Disable);
}

void QXGameSettingsProxy::Dispose() {
  QXBaseEventAggregator::GetEvent<OnGameSettingShouldEnable>().Unsubscribe(this, &QXGameSettingsProxy::Enable);
  QXBaseEventAggregator::GetEvent<OnGameSettingShouldDisable>().Unsubscribe(this, &QXGameSettingsProxy::Disable);
}

bool QXGameSettingsProxy::GetSettingState(QXGameSettingsProxySetting setting) const {
  return Preferences::GetInt(KeyOf(setting), 1) == 1;
}

void QXGameSettingsProxy::Set(QXGameSettingsProxySetting setting, bool on) {
  if (on == GetSettingState(setting)) return;
  Preferences::Set(KeyOf(setting), int(on));
  OnSettingChanged(setting, on);
}

}  // namespace QX::Base
