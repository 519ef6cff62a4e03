#pragma once
#include <memory>

#include "QXBase/events/QXBaseEventBase.h"
#include "common/NamedEnum.h"
#include "engine/objects/Event.h"

namespace QX::Base {

NAMED_ENUM(QXGameSettingsProxySetting, SFX, Music)

/// What the grown-ups have set, as the settings module offers it.
struct IQXGameSettingsProxy {
  virtual ~IQXGameSettingsProxy() = default;
  Event<QXGameSettingsProxySetting, bool> OnSettingChanged;
  virtual void Dispose() = 0;
  virtual bool GetSettingState(QXGameSettingsProxySetting setting) const = 0;
};

// Wishes to the settings module.
struct OnGameSettingShouldEnable : QXBaseEventBase<QXGameSettingsProxySetting> {};
struct OnGameSettingShouldDisable : QXBaseEventBase<QXGameSettingsProxySetting> {};

/// The way to the grown-ups' settings: whether sounds and music may be heard.
class QXGameSettingsProxyManager {
 public:
  static QXGameSettingsProxyManager& Instance();
  Event<QXGameSettingsProxySetting, bool> OnSettingChanged;
  void Initialize();
  /// Off without a settings module.
  bool GetSettingState(QXGameSettingsProxySetting setting) const { return proxy && proxy->GetSettingState(setting); }

 private:
  bool isInitialized = false;
  std::unique_ptr<IQXGameSettingsProxy> proxy;
};

}  // namespace QX::Base
