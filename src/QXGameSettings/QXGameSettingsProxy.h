#pragma once
#include "QXBase/QXGameSettingsProxyManager.h"

namespace QX::Base {

/// Keeps what the grown-ups have set, on this device and from run to run. Everything is on at first.
class QXGameSettingsProxy : public IQXGameSettingsProxy {
 public:
  QXGameSettingsProxy();
  ~QXGameSettingsProxy() override { Dispose(); }
  void Dispose() override;
  bool GetSettingState(QXGameSettingsProxySetting setting) const override;

 private:
  void Enable(QXGameSettingsProxySetting setting) { Set(setting, true); }
  void Disable(QXGameSettingsProxySetting setting) { Set(setting, false); }
  void Set(QXGameSettingsProxySetting setting, bool on);
};

}  // namespace QX::Base
