#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// What covers the screen while the program starts, as the framework's core sees it.
struct IStarterProxy {
  virtual ~IStarterProxy() = default;
  Event<> OnIntroComplete, OnReleaseStart;
  virtual void Initialize() = 0;
  virtual bool IsShowingIntro() const = 0;
};

}  // namespace QX::Base
