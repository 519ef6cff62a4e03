/*
 * Passes the front of the screen from one module to the next. A request hides the module in front,
 * if it agrees, and puts it on a stack before the requester is told that it may open. When a
 * module closes, the newest hidden module that is willing comes back. The proxies and the stack
 * belong to the manager, whose other methods start the modules.
 */
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/QXBaseModuleProxyManager.h"
#include "common/logging/QXLogger.h"

// Decides which module's screen is in front.
namespace QX::Base {

std::vector<IQXBaseModuleProxy*> QXBaseModuleProxyManager::Modules() const {
  std::vector<IQXBaseModuleProxy*> modules;
  for (auto& proxy : moduleProxies) modules.push_back(proxy.get());
  return modules;
}

IQXBaseModuleProxy* QXBaseModuleProxyManager::GetModuleOnScreen() const {
  // Searches from the end, where the sort puts game proxies, so a game that reports being on
  // screen is found before other modules.
  for (auto proxy = moduleProxies.rbegin(); proxy != moduleProxies.rend(); ++proxy)
    if ((*proxy)->IsModuleOnScreen()) return proxy->get();
  return nullptr;
}

IQXBaseModuleProxy* QXBaseModuleProxyManager::GetModuleByKey(const std::string& moduleKey) const {
  for (auto proxy = moduleProxies.rbegin(); proxy != moduleProxies.rend(); ++proxy)
    if ((*proxy)->GetModuleKey() == moduleKey) return proxy->get();
  return nullptr;
}

bool QXBaseModuleProxyManager::LogCurrentModuleOnScreen() const {
  const auto* module = GetModuleOnScreen();
  if (module) QXLogger::Log("<color=orange>QXBaseModuleProxyManager</color>", "Module with key " + module->GetModuleKey() + " is on screen.");
  return module;
}

void QXBaseModuleProxyManager::HandleOnModuleScreenRequest(std::string requesterKey) {
  if (auto* inFront = GetModuleOnScreen()) {
    if (!inFront->TryMoveModuleToBackground())
      return QXBaseEventAggregator::GetEvent<OnModuleScreenDeniedEvent>().Publish(requesterKey);
    moduleProxiesInBackground.push_back(inFront);
  }
  QXBaseEventAggregator::GetEvent<OnModuleScreenGrantedEvent>().Publish(requesterKey);
}

void QXBaseModuleProxyManager::HandleOnModuleOnScreenEvent(std::string key, bool isOnScreen) {
  if (isOnScreen) return OnModuleOnScreen(key, true);
  const auto* module = GetModuleByKey(key);
  if (module && module->IsModuleInTheBackground()) return;  // the module was only hidden to make room for another one
  if (moduleProxiesInBackground.empty()) return OnModuleOnScreen(key, false);
  // Newest first: if A made room for B and B for C, the stack is A, B. When C closes, B is tried,
  // and A only if B refuses.
  while (!moduleProxiesInBackground.empty()) {
    auto* newest = moduleProxiesInBackground.back();
    moduleProxiesInBackground.pop_back();
    if (newest->TryMoveModuleToScreen()) return;
  }
}

}  // namespace QX::Base
