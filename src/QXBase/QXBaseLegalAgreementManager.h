#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// Asks grown-ups for their consent where it is needed. Nothing that needs it is built in yet.
class QXBaseLegalAgreementManager {
 public:
  static QXBaseLegalAgreementManager& Instance();
  void Initialize() {}
};

}  // namespace QX::Base
