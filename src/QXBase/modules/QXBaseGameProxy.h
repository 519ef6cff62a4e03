#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"

namespace QX::Base {

/// Represents the game itself as a module. It never hides its screen for another module.
class QXBaseGameProxy : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return ModuleKey(); }
  bool IsModuleOnScreen() const override { return isModuleOnScreen; }
  bool IsModuleInTheBackground() const override { return isModuleInBackground; }
  virtual std::string ModuleKey() const = 0;
  virtual void SetModuleKey(const std::string& key) = 0;

  void SetProxyOnScreen() { SetOnScreen(true); }
  void SetProxyOffScreen() { SetOnScreen(false); }

 protected:
  bool isModuleOnScreen = false, isModuleInBackground = false;

 private:
  void SetOnScreen(bool on);
};

}  // namespace QX::Base
