#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

struct IQXBaseModuleProxy;

/// Names the modules that haven't said within 5 seconds that they are ready. It only tells; the start goes on
/// waiting for them.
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
