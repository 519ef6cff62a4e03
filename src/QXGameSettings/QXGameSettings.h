#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Base {

/// The grown-ups' page for sounds and music.
class QXGameSettings : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXGameSettings"; }
};

}  // namespace QX::Base
