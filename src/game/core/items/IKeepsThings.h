#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Marks objects in which things may be locked, such as vending machines. No finger can take a locked thing.
struct IKeepsThings {
  virtual ~IKeepsThings() = default;
};

}  // namespace QX::Vesk::Core
