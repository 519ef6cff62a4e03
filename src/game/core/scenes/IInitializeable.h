#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Is set up by its owner, in the owner's order, and not by the engine's own frame calls. May be set up
/// again: whoever binds a listener here uses AddOnce.
struct IInitializeable {
  virtual ~IInitializeable() = default;
  virtual void Initialize() = 0;
};

}  // namespace QX::Vesk::Core
