#include "QXCrossPromotion3/QXCrossPromotion3.h"

namespace QX::CrossPromotion3 {

QXCrossPromotion3& QXCrossPromotion3::Instance() {
  static QXCrossPromotion3 module;
  return module;
}
void QXCrossPromotion3::AnimateInInstantly() {}
void QXCrossPromotion3::AnimateOutInstantly() {}
void QXCrossPromotion3::AnimateIn() {}
void QXCrossPromotion3::AnimateOut() {}

}  // namespace QX::CrossPromotion3
