#pragma once

namespace QX::Vesk::Core {

/// Implemented by things that switch their own areas on and off, such as a bag with a lid. A bin that takes such a thing calls
/// the function below with `false` to stop that.
struct IAreaColliderBlocker {
  virtual ~IAreaColliderBlocker() = default;
  virtual void ForceToSetAreaColliderState(bool bDisplayState) = 0;
};

}  // namespace QX::Vesk::Core
