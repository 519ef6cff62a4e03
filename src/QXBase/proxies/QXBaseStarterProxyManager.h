#pragma once
#include <memory>

#include "QXBase/proxies/IStarterProxy.h"

namespace QX::Base {

/// Gives access to the starter, which covers the screen while the program starts.
class QXBaseStarterProxyManager {
 public:
  static QXBaseStarterProxyManager& Instance();
  Event<> OnIntroComplete, OnReleaseStart;
  void Initialize();
  bool IsShowingIntro() const { return starterProxy && starterProxy->IsShowingIntro(); }

 private:
  bool isInitialized = false;
  std::unique_ptr<IStarterProxy> starterProxy;
};

}  // namespace QX::Base
