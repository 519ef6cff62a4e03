#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Marks machines and other objects from which a finger can't take the things inside.
struct IKeepsThings {
  virtual ~IKeepsThings() = default;
};

}  // namespace QX::Vesk::Core
