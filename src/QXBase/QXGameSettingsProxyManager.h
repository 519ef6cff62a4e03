#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"
#include "engine/objects/Event.h"

namespace QX::Base {

enum class QXGameSettingsProxySetting { SFX = 0, Music = 1 };
const EnumInfo& EnumOf(QXGameSettingsProxySetting);

/// The way to what the grown-ups have set: whether sounds and music may be heard.
class QXGameSettingsProxyManager {
 public:
  static QXGameSettingsProxyManager& Instance();
  Event<QXGameSettingsProxySetting, bool> OnSettingChanged;
  void Initialize() {}
  bool GetSettingState(QXGameSettingsProxySetting setting) const;  ///< on at first
  void SetSettingState(QXGameSettingsProxySetting setting, bool on);
  static void ResetStatics();
};

}  // namespace QX::Base
