#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::CrossPromotion3 {

/// A panel that shows the family's other games. Nothing happens while the module isn't initialised.
class QXCrossPromotion3 : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXCrosspromotion3"; }
  static QXCrossPromotion3& Instance();
  void AnimateInInstantly();
  void AnimateOutInstantly();
  void AnimateIn();
  void AnimateOut();
};

}  // namespace QX::CrossPromotion3
