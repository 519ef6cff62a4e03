#pragma once

namespace QX::Vesk::Core {

/// A thing that may be let go only to be used there, as a whole basket of bread on a tomato, or a dress on somebody who leaves her old
/// one in it; or that goes on by itself, as a balloon under a roof.
struct ILiesBeside {
  virtual ~ILiesBeside() = default;
  /// It was used so, or goes on: now it comes to rest beside other things, and hides nothing of them.
  virtual bool LiesBeside() const = 0;
};

}  // namespace QX::Vesk::Core
