#include "QXBase/modules/QXBaseGameProxy.h"

#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"

namespace QX::Base {

void QXBaseGameProxy::Initialize() { QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Publish(ModuleKey()); }
void QXBaseGameProxy::Launch() { QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Publish(ModuleKey()); }

void QXBaseGameProxy::SetOnScreen(bool on) {
  isModuleOnScreen = on;
  QXBaseEventAggregator::GetEvent<OnModuleOnScreenEvent>().Publish(ModuleKey(), on);
}

}  // namespace QX::Base
