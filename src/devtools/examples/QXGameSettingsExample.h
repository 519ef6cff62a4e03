#pragma once
#include <string>
#include <vector>

#include "devtools/examples/FrameworkExample.h"

namespace QX::GameSettings {

/// Example that adds a button, a switch and a choice to the settings in the parents' area.
class QXGameSettingsExample : public FrameworkExample {
  DESCRIBED(QXGameSettingsExample, FrameworkExample, "QX.GameSettings.QXGameSettingsExample")
 public:
  std::vector<std::string> eyeProtectionMultiToggleButtonNames{"45分钟", "15分钟", "无"};
  int eyeProtectionMultiOptionToggleDefaultIndex = 1;

 private:
  void OnModulesLaunched() override;
};

}  // namespace QX::GameSettings
