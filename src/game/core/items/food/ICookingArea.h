#pragma once

namespace QX::Vesk::Core {

/// Where things cook while it is on.
struct ICookingArea {
  virtual ~ICookingArea() = default;
  virtual void ToggleCanCook(bool canCook) = 0;
  virtual bool CanCook() const = 0;
};

}  // namespace QX::Vesk::Core
