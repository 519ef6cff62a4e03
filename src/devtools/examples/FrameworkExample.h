#pragma once
#include "QXBase/QXBase.h"

namespace QX::Base {

/// Base class for examples of the framework's modules. Starts the framework, and calls OnModulesLaunched when all modules are
/// ready.
class FrameworkExample : public Component {
  NAMED(FrameworkExample, Component, "QX.Base.FrameworkExample")
 public:
  void Start() override {
    QXBase::Instance().OnUtilitiesAndModulesLaunched.AddOnce(this, &FrameworkExample::HandleOnLaunched);
    QXBase::Instance().LaunchUtilitiesAndModules();
  }

 protected:
  virtual void OnModulesLaunched() = 0;

 private:
  void HandleOnLaunched() {
    QXBase::Instance().OnUtilitiesAndModulesLaunched.Remove(this, &FrameworkExample::HandleOnLaunched);
    OnModulesLaunched();
  }
};

}  // namespace QX::Base
