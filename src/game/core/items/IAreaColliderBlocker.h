#pragma once

namespace QX::Vesk::Core {

/// Lets a bin stop things that switch their own areas on and off, such as a bag with a lid. `false` forbids that, `true`
/// allows it again.
struct IAreaColliderBlocker {
  virtual ~IAreaColliderBlocker() = default;
  virtual void ForceToSetAreaColliderState(bool bDisplayState) = 0;
};

}  // namespace QX::Vesk::Core
