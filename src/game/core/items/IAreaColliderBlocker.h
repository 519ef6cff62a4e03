#pragma once

namespace QX::Vesk::Core {

/// A thing with areas that aren't among its owned ones, so that nobody else can switch them off. A bin calls this
/// when it takes the thing.
struct IAreaColliderBlocker {
  virtual ~IAreaColliderBlocker() = default;
  virtual void ForceToSetAreaColliderState(bool bDisplayState) = 0;
};

}  // namespace QX::Vesk::Core
