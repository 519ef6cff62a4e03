#pragma once
#include "QXBase/QXBase.h"

namespace QX::Base {

/// How each example of a module begins: it has the framework started, and works once all modules are launched.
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
