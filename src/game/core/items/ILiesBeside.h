#pragma once

namespace QX::Vesk::Core {

/// Implemented by things that a child may drop without wanting to leave them there, such as a basket of bread that is dropped on a
/// tomato to make a dish.
struct ILiesBeside {
  virtual ~ILiesBeside() = default;
  /// True if the thing must now come to rest beside other things, without hiding any of them.
  virtual bool LiesBeside() const = 0;
};

}  // namespace QX::Vesk::Core
