#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// The way to whatever covers the screen while the program starts.
class QXBaseStarterProxyManager {
 public:
  static QXBaseStarterProxyManager& Instance();
  Event<> OnIntroComplete, OnReleaseStart;
  void Initialize() {}
  bool IsShowingIntro() const { return false; }
};

}  // namespace QX::Base
