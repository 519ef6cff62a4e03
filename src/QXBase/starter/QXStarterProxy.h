#pragma once
#include "QXBase/proxies/IStarterProxy.h"

namespace QX::Base {

/// Forwards the events of the current QXStarter to the framework, and tells the starter when all modules are ready.
class QXStarterProxy : public IStarterProxy {
 public:
  Event<> OnAllModulesInitialized;
  static QXStarterProxy* Instance() { return instance; }
  bool IsAllModulesInitialized() const { return isAllModulesInitialized; }
  void Initialize() override;
  bool IsShowingIntro() const override;
  ~QXStarterProxy() override;

 private:
  void HandleOnAllModulesInitialized();
  void HandleOnStarterLoaded();
  void HandleOnIntroComplete() { OnIntroComplete(); }
  void HandleOnReleaseStart();
  bool isAllModulesInitialized = false;
  static inline QXStarterProxy* instance = nullptr;
};

}  // namespace QX::Base
