#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// The testers' menu, from the template "Managers/QATestManager".
class QATestUIController : public Component {
  NAMED(QATestUIController, Component, "QX.Base.QATestUIController")
 public:
  /// Made at first use; null when there is no such template.
  static QATestUIController* Instance();
  static void ResetStatics() { instance = nullptr; }

 private:
  static inline Ref<QATestUIController> instance;
};

}  // namespace QX::Base
