/*
 * Records the game's screen state, then publishes it under its key.
 */
#include "QXBase/modules/QXBaseGameProxy.h"

namespace QX::Base {

void QXBaseGameProxy::SetOnScreen(bool on) {
  isModuleOnScreen = on;
  QXBaseEventAggregator::GetEvent<OnModuleOnScreenEvent>().Publish(ModuleKey(), on);
}

}  // namespace QX::Base
