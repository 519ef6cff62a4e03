#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Base {

/// Tells of newer versions of the game. It has no screen of its own.
class QXUpdaterProxy : public QXBaseReadyModule {
 public:
  void Initialize() override;
  std::string GetModuleKey() const override { return "QXUpdater"; }
};

}  // namespace QX::Base
