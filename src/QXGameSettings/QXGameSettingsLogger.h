/*
 * Sets up ModuleLogger for the settings module, with brown as its colour.
 */
#pragma once
#include "QXBase/utilities/ModuleLogger.h"

namespace QX::GameSettings {

class QXGameSettingsLogger : public Base::ModuleLogger<QXGameSettingsLogger> {
 public:
  static constexpr const char* moduleColor = "<color=brown>";
};

}  // namespace QX::GameSettings
