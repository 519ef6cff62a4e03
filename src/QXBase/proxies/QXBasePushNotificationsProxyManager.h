#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// The way to messages from outside. No module offers them.
class QXBasePushNotificationsProxyManager {
 public:
  static QXBasePushNotificationsProxyManager& Instance();
  void Initialize() {}
};

}  // namespace QX::Base
