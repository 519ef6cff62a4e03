#pragma once
#include <string>
#include <vector>

#include "devtools/examples/FrameworkExample.h"

namespace QX::GameSettings {

/// Adds a button, a switch and a choice to the grown-ups' settings.
class QXGameSettingsExample : public FrameworkExample {
  DESCRIBED(QXGameSettingsExample, FrameworkExample, "QX.GameSettings.QXGameSettingsExample")
 public:
  std::vector<std::string> eyeProtectionMultiToggleButtonNames{"45分钟", "15分钟", "无"};
  int eyeProtectionMultiOptionToggleDefaultIndex = 1;

 private:
  void OnModulesLaunched() override;
};

}  // namespace QX::GameSettings
