#pragma once

namespace QX::Vesk::Core {

/// Implemented by things that switch their own areas on and off, such as a bag with a lid. After a call with `false`, as from a
/// bin, the thing leaves its areas as they are.
struct IAreaColliderBlocker {
  virtual ~IAreaColliderBlocker() = default;
  virtual void ForceToSetAreaColliderState(bool bDisplayState) = 0;
};

}  // namespace QX::Vesk::Core
