#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Notices links that come while the program runs: whoever brings one also changes the focus.
class QXDeepLinkerListener : public Component {
  NAMED(QXDeepLinkerListener, Component, "QX.Base.QXDeepLinkerListener")
 public:
  Event<> OnFindAccessPointParameterData;
  static QXDeepLinkerListener& Instance();
  void OnFocus(bool focused) override;

 private:
  static inline Ref<QXDeepLinkerListener> instance;
};

}  // namespace QX::Base
