#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A machine that gives out what lies in it, and until then lets nobody take it.
struct IKeepsThings {
  virtual ~IKeepsThings() = default;
};

}  // namespace QX::Vesk::Core
