#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Implemented by components that keep the view still: a touch that begins on them never scrolls it.
struct ICameraBlocker {
  virtual ~ICameraBlocker() = default;
};

}  // namespace QX::Vesk::Core
