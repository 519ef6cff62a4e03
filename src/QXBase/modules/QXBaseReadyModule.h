#pragma once
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/IQXBaseModuleProxy.h"

namespace QX::Base {

/// A module that has nothing to wait for: it is initialised and launched as soon as it is asked.
class QXBaseReadyModule : public IQXBaseModuleProxy {
 public:
  void Initialize() override { QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Publish(GetModuleKey()); }
  void Launch() override { QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Publish(GetModuleKey()); }
};

}  // namespace QX::Base
