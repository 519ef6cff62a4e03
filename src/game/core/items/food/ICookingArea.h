#pragma once

namespace QX::Vesk::Core {

/// Implemented by areas that cook things while they are on, such as a burner.
struct ICookingArea {
  virtual ~ICookingArea() = default;
  virtual void ToggleCanCook(bool canCook) = 0;
  virtual bool CanCook() const = 0;
};

}  // namespace QX::Vesk::Core
