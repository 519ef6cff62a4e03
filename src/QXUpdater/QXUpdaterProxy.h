#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Base {

/// The module that announces newer versions of the game.
class QXUpdaterProxy : public QXBaseReadyModule {
 public:
  void Initialize() override;
  std::string GetModuleKey() const override { return "QXUpdater"; }
};

}  // namespace QX::Base
