#pragma once
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/IQXBaseModuleProxy.h"

namespace QX::Base {

/// A module that has nothing to wait for. It reports immediately that it is initialised or launched.
class QXBaseReadyModule : public IQXBaseModuleProxy {
 public:
  void Initialize() override { QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Publish(GetModuleKey()); }
  void Launch() override { QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Publish(GetModuleKey()); }
};

}  // namespace QX::Base
