/*
 * Watches one round of initialisation and then removes itself. It keeps its own map of proxies
 * that haven't reported and starts a timer; whichever comes first, the last report or the time
 * limit, ends in DestroyObject. On a time-out it also writes a warning and sends an analytics
 * event. Tracking must start before the first Initialize, or reports made inside that call would
 * be missed.
 */
#include "QXBase/modules/QXBaseModuleProxyTracker.h"

#include "QXBase/Single.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/QXBaseGameProxy.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Log.h"

namespace QX::Base {
namespace {

void LogLine(const std::string& message) { QXLogger::Log("QXBaseModuleProxyTracker", message); }
const std::string MaxTime = std::to_string(QXBaseModuleProxyTracker::ModuleProxyInitializationMaxTime);

}  // namespace

QXBaseModuleProxyTracker& QXBaseModuleProxyTracker::Instance() { return SingleComponent(instance); }

void QXBaseModuleProxyTracker::TryStartTrackingModuleInitialization(const std::vector<IQXBaseModuleProxy*>& proxies) {
  if (proxies.empty()) {
    LogLine("No modules to track.");
    return DestroyObject();
  }
  for (auto* proxy : proxies) pendingModuleProxies[proxy->GetModuleKey()] = proxy;
  QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Subscribe(this, &QXBaseModuleProxyTracker::HandleOnModuleInitialized);
  LogLine("Will start tracking modules initialization for " + std::to_string(proxies.size()) + " modules over " + MaxTime + " seconds.");
  CallLater(&QXBaseModuleProxyTracker::OnTimeOut, ModuleProxyInitializationMaxTime);
}

void QXBaseModuleProxyTracker::HandleOnModuleInitialized(std::string key) {
  // Ignores keys that it isn't waiting for, and goes on only when the last one has gone.
  if (!pendingModuleProxies.erase(key) || !pendingModuleProxies.empty()) return;
  LogLine("All modules initialized.");
  DestroyObject();
}

void QXBaseModuleProxyTracker::OnTimeOut() {
  std::string text = std::to_string(pendingModuleProxies.size()) + " failed to initialize within " + MaxTime + " seconds:\n";
  bool framework = false, game = false;
  for (auto& [key, proxy] : pendingModuleProxies) {
    text += key + "\n";
    (dynamic_cast<QXBaseGameProxy*>(proxy) ? game : framework) = true;
  }
  Log::Warning("QXBaseModuleProxyTracker: " + text);  // logged even while the framework's own log is off
  // If only games are late, this is "Game"; if both kinds are, "FrameworkAndGame".
  const char* type = !game ? "Framework" : !framework ? "Game" : "FrameworkAndGame";
  QXBaseAnalytics::LogToEngineAnalytics("QXBase_ModuleProxyInitializationFailed", {{"ProxyType", type}});
  DestroyObject();
}

void QXBaseModuleProxyTracker::DestroyObject() {
  LogLine("Destroying.");
  QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Unsubscribe(this, &QXBaseModuleProxyTracker::HandleOnModuleInitialized);
  // The timer has to be cancelled along with the subscription, as a call to OnTimeOut after
  // success would report a failure with no modules.
  CancelCalls();
  Destroy(&Owner());
  instance = nullptr;
}

}  // namespace QX::Base
