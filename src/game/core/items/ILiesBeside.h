#pragma once

namespace QX::Vesk::Core {

/// Implemented by things that may come to rest where the child didn't mean to put them, such as a balloon that rises to the
/// ceiling.
struct ILiesBeside {
  virtual ~ILiesBeside() = default;
  /// True if the thing must now come to rest beside other things, without hiding any of them.
  virtual bool MustNotHideOthers() const = 0;
};

}  // namespace QX::Vesk::Core
