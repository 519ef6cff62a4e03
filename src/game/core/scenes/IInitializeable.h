#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A component that its owner sets up, in an order that the owner chooses. Initialize() may be called several times, so it must add
/// listeners with AddOnce.
struct IInitializeable {
  virtual ~IInitializeable() = default;
  virtual void Initialize() = 0;
};

}  // namespace QX::Vesk::Core
