#pragma once
#include <memory>

#include "QXBase/events/QXBaseEventBase.h"
#include "common/NamedEnum.h"
#include "engine/objects/Event.h"

namespace QX::Base {

NAMED_ENUM(QXGameSettingsProxySetting, SFX, Music)

/// Implemented by the settings module, which knows what grown-ups have switched on.
struct IQXGameSettingsProxy {
  virtual ~IQXGameSettingsProxy() = default;
  Event<QXGameSettingsProxySetting, bool> OnSettingChanged;
  virtual void Dispose() = 0;
  virtual bool GetSettingState(QXGameSettingsProxySetting setting) const = 0;
};

// Events that ask the settings module to change a setting
struct OnGameSettingShouldEnable : QXBaseEventBase<QXGameSettingsProxySetting> {};
struct OnGameSettingShouldDisable : QXBaseEventBase<QXGameSettingsProxySetting> {};

/// Tells whether grown-ups have switched sounds and music on.
class QXGameSettingsProxyManager {
 public:
  static QXGameSettingsProxyManager& Instance();
  Event<QXGameSettingsProxySetting, bool> OnSettingChanged;
  void Initialize();
  /// Returns false if there is no settings module.
  bool GetSettingState(QXGameSettingsProxySetting setting) const { return proxy && proxy->GetSettingState(setting); }

 private:
  bool isInitialized = false;
  std::unique_ptr<IQXGameSettingsProxy> proxy;
};

}  // namespace QX::Base
