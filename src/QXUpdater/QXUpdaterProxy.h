#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Base {

/// Tells of newer versions of the game.
class QXUpdaterProxy : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXUpdater"; }
};

}  // namespace QX::Base
