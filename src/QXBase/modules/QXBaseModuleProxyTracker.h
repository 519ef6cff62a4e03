#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

struct IQXBaseModuleProxy;

/// Logs a warning with the names of all modules that aren't initialised after 5 seconds. The game goes on waiting for them.
class QXBaseModuleProxyTracker : public Component {
  NAMED(QXBaseModuleProxyTracker, Component, "QX.Base.Core.QXBaseModuleProxyTracker")
 public:
  static constexpr int ModuleProxyInitializationMaxTime = 5;
  static QXBaseModuleProxyTracker& Instance();
  void TryStartTrackingModuleInitialization(const std::vector<IQXBaseModuleProxy*>& proxies);

 private:
  void HandleOnModuleInitialized(std::string key);
  void OnTimeOut();
  void DestroyObject();

  std::map<std::string, IQXBaseModuleProxy*> pendingModuleProxies;
  static inline Ref<QXBaseModuleProxyTracker> instance;
};

}  // namespace QX::Base
