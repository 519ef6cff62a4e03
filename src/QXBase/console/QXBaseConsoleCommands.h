#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// What developers can have the framework do from the console.
class QXBaseConsoleCommands {
 public:
  static QXBaseConsoleCommands& Instance();
  static void Initialize();  ///< adds them to the console
  void LogCurrentModuleOnScreen();
  void CopyBackendDataRequestUrlToClipboard();
  void ShareReceivedBackendData();
  void ClearCachedFirstSucceedRequestUrl();
  void SwitchToPortraitMode();
  void SwitchToLandscapeMode();
  void ShareLogs();
  void EnableWebViewDebugging();

 private:
  bool isInitialized = false;
};

}  // namespace QX::Base
