#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Looks for a new link into the game when the window's focus changes, unless a module's screen is open.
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
