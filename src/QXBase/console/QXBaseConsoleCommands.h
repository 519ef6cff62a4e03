/*
 * Declares the shared object whose member functions are the framework's console commands, together
 * with the flag that limits their registration to one time.
 */
#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// The framework's own commands for the developers' console.
class QXBaseConsoleCommands {
 public:
  static QXBaseConsoleCommands& Instance();
  static void Initialize();
  void LogCurrentModuleOnScreen();
  void CopyBackendDataRequestUrlToClipboard();
  void ShareReceivedBackendData();
  void ClearCachedFirstSucceedRequestUrl();
  void SwitchToPortraitMode();
  void SwitchToLandscapeMode();
  void ShareLogs();
  void EnableWebViewDebugging();

 private:
  // Set by the first Initialize call, before it adds any command.
  bool isInitialized = false;
};

}  // namespace QX::Base
