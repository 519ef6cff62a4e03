#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Interface of the starter, which covers the screen while the program starts.
struct IStarterProxy {
  virtual ~IStarterProxy() = default;
  Event<> OnIntroComplete, OnReleaseStart;
  virtual void Initialize() = 0;
  virtual bool IsShowingIntro() const = 0;
};

}  // namespace QX::Base
