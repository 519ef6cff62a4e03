#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A touch that begins on such a component never scrolls the camera.
struct ICameraBlocker {
  virtual ~ICameraBlocker() = default;
};

}  // namespace QX::Vesk::Core
