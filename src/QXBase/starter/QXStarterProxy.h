#pragma once
#include "QXBase/proxies/IStarterProxy.h"

namespace QX::Base {

/// Follows whichever starter is there, for the whole run, and tells it when the modules are ready.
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
