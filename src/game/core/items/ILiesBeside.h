#pragma once

namespace QX::Vesk::Core {

/// Implemented by things that may come to rest where the child didn't mean to put them, such as a balloon that rises to the
/// ceiling.
struct ILiesBeside {
  virtual ~ILiesBeside() = default;
  /// Called when an area chooses the thing's spot. True: the thing must not hide others there.
  virtual bool MustNotHideOthers() const = 0;
};

}  // namespace QX::Vesk::Core
