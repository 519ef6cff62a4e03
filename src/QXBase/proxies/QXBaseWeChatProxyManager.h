#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// The way to the messaging app's services. No module offers them yet.
class QXBaseWeChatProxyManager {
 public:
  static QXBaseWeChatProxyManager& Instance();
  void Initialize() {}
};

}  // namespace QX::Base
