/*
 * Polls for one requested action and turns it into an event, an export of the action names or
 * calls of the listeners. FetchExternalTestModeEvent reads the request and decides where it goes.
 * The same listeners serve to match a request and to build the exported text, so both follow from
 * what their Actions methods return.
 */
#include "QXBase/testmode/QXTestModeConnector.h"

#include <algorithm>
#include <memory>

#include "QXBase/Single.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/console/QXBaseDebuggingUtilities.h"
#include "QXBase/utilities/IsBlank.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

constexpr const char* Receiver = "com.brollo.nativetestmodereceiver.NativeTestModeReceiver";
constexpr const char* Forwarder = "com.brollo.nativetestmodereceiver.NativeTestModeActionForwarder";

struct Listeners { std::vector<std::unique_ptr<IQXTestModeActionListener>> all = QXBaseReflectionHelper::CreateInstance<IQXTestModeActionListener>(); };
auto& GetActionListeners() { return Single<Listeners>::Get().all; }

bool IsPhone() { return Platform::Current().System() == OperatingSystem::Android; }

}  // namespace

using Self = QXTestModeConnector;

std::string Self::GetStateByTag(const std::string& tag) {
  return IsPhone() ? Platform::Current().CallPlugin(Receiver, "getStateByTag", {tag}) : CompanionFiles::Take(tag);
}
void Self::ForwardActionsToTestModeApp(const std::string& actions) {
  if (IsPhone()) Platform::Current().CallPlugin(Forwarder, "forwardActionsToTestModeApp", {actions});
  else CompanionFiles::WriteFile("QXTestModeActions", actions);
}

std::string Self::GetAllActions() {
  std::string all;
  // A listener that takes all actions returns an empty list, so it adds nothing to this text.
  for (auto& listener : GetActionListeners())
    for (auto& action : listener->Actions()) all += action + ";";
  return all;
}

void Self::FetchExternalTestModeEvent() {
  std::string action = GetStateByTag(TestModePlayerPrefKey);
  if (IsBlank(action)) return;
  constexpr std::string_view prefix = "TestMode/";
  // Removes the prefix wherever it occurs, not just at the start, and searches from the beginning
  // each time: "TestMode/TestMode/ShareLogs" becomes "ShareLogs".
  for (size_t at; (at = action.find(prefix)) != action.npos;) action.erase(at, prefix.size());
  // The two tags handled here return before the loop, so listeners don't get them, even those that
  // take all actions.
  if (action == EnableTag) return OnExternalTestModeTriggered(action);
  if (action == ShareActionDataTag) return ShareCustomGameActions();
  for (auto& listener : GetActionListeners()) {
    const auto actions = listener->Actions();
    // The loop goes on after a match, so several listeners can act on one request.
    if (actions.empty() || std::ranges::find(actions, action) != actions.end()) listener->OnActionRequested(action);
  }
}

void QXBaseTestModeListener::OnActionRequested(const std::string& action) {
  if (action == ShareLogsAction) QXBaseDebuggingUtilities::ShareConsoleLogs();
  if (action == ShareCmsBackendDataAction) QXBaseDebuggingUtilities::ShareCmsBackendData();
  if (action == ClearCachedBackendDataRequestUrlAction) QXBaseDataFetcherUrlManager::ClearCachedFirstSucceedRequestUrl();
}

}  // namespace QX::Base
