#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Base {

/// Asks the system for what a module needs the user's leave for.
class QXPermissionHandler : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXPermissions"; }
};

}  // namespace QX::Base
