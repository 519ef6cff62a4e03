/*
 * Holds the one list of console commands and fills it with the framework's own. Any code can add
 * or remove commands by name, and the list keeps one entry for each name. Initialize turns a table
 * of names, descriptions and member functions into such entries. Running an entry calls the member
 * function on the shared instance, which passes the work on to the platform, the web pages, the
 * orientation controller or the debugging utilities.
 */
#include "QXBase/console/QXBaseConsoleCommands.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/Single.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/console/ConsoleCommands.h"
#include "QXBase/console/QXBaseDebuggingUtilities.h"
#include "QXBase/orientation/QXBaseOrientationController.h"
#include "common/logging/QXLogger.h"
#include "engine/platform/Platform.h"
#include "engine/web/WebPage.h"

namespace QX::Base {
namespace {
struct AllCommands { std::vector<ConsoleCommand> list; };
std::vector<ConsoleCommand>& Commands() { return Single<AllCommands>::Get().list; }
}  // namespace

// Without a list there is nothing to remove, so the call then ends at once. An unknown name
// changes nothing either.
void ConsoleCommands::Remove(const std::string& name) {
  if (Single<AllCommands>::Exists()) std::erase_if(Commands(), [&](auto& c) { return c.name == name; });
}
void ConsoleCommands::Add(ConsoleCommand command) {
  // Removing the old entry makes the new one replace it and move to the end: adding A to the list
  // A, B gives B, A.
  Remove(command.name);
  Commands().push_back(std::move(command));
}
// This is the live list and not a copy. Adding or removing a command during a loop over it would
// invalidate the loop's iterators.
const std::vector<ConsoleCommand>& ConsoleCommands::All() { return Commands(); }

using Self = QXBaseConsoleCommands;

Self& Self::Instance() { return Single<Self>::Get(); }

void Self::Initialize() {
  // The exchange sets the flag and returns its old value, so the first call gets false and goes
  // on, while later calls return here. Commands that were removed or replaced in between thus stay
  // as they are.
  if (std::exchange(Instance().isInitialized, true)) return;
  struct { const char *name, *description; void (Self::*run)(); } commands[] = {
      {"LogCurrentModuleOnScreen", "Logs The Current Module On Screen", &Self::LogCurrentModuleOnScreen},
      {"CopyBackendDataRequestUrlToClipboard", "Copy Backend Data Request Url To Clipboard", &Self::CopyBackendDataRequestUrlToClipboard},
      {"ShareReceivedBackendData", "Share Received Backend Data", &Self::ShareReceivedBackendData},
      {"ClearCachedFirstSucceedRequestUrl", "Clear Cached First Succeed Request Url", &Self::ClearCachedFirstSucceedRequestUrl},
      {"SwitchToPortraitMode", "Switch To Portrait", &Self::SwitchToPortraitMode},
      {"SwitchToLandscapeMode", "Switch To Landscape", &Self::SwitchToLandscapeMode},
      {"ShareLogs", "Share all logs", &Self::ShareLogs},
      {"EnableWebViewDebugging", "Requires connection to Chrome (Android) or Safari (iOS) for debugging on PC", &Self::EnableWebViewDebugging}};
  // The table is local to this call, so each lambda copies its member pointer instead of referring
  // to the table. The instance is looked up when the command runs.
  for (auto& c : commands) ConsoleCommands::Add({c.name, c.description, [run = c.run] { (Instance().*run)(); }});
}

void Self::LogCurrentModuleOnScreen() {
  const bool isOnScreen = QXBase::LogCurrentModuleOnScreen();
  QXLogger::Log(std::string("QXBase IsOnScreen = ") + (isOnScreen ? "True" : "False"));
}
void Self::CopyBackendDataRequestUrlToClipboard() {
  Platform::Current().SetClipboard(QXBaseDataFetcherUrlManager::GetCachedFirstSucceedRequestUrl());
}
void Self::ShareReceivedBackendData() { QXBaseDebuggingUtilities::ShareCmsBackendData(); }
void Self::ClearCachedFirstSucceedRequestUrl() { QXBaseDataFetcherUrlManager::ClearCachedFirstSucceedRequestUrl(); }
void Self::SwitchToPortraitMode() { QXBaseOrientationController::Instance().ChangeOrientation(ScreenOrientation::Portrait); }
// This asks for one of the two landscape directions, not for whichever fits how the device is
// held.
void Self::SwitchToLandscapeMode() { QXBaseOrientationController::Instance().ChangeOrientation(ScreenOrientation::LandscapeLeft); }
void Self::EnableWebViewDebugging() {
  WebPage::SetDebugging(true);
  QXLogger::Log("Webview Debugging enable, connect device to a pc and use Chrome for debugging android builds or Safari to debug iOS. "
                "On a PC a page's context menu has an inspector.");
}
// Shares nothing if no log line has been counted yet.
void Self::ShareLogs() { QXBaseDebuggingUtilities::ShareConsoleLogs(); }

}  // namespace QX::Base
