#pragma once

namespace QX::Vesk::Core {

/// A thing that may be let go on another one only to be used there, as a whole basket of bread on a tomato.
struct ILiesBeside {
  virtual ~ILiesBeside() = default;
  /// It was used so in this step: now it lies down beside the other one, and hides nothing of it.
  virtual bool LiesBeside() const = 0;
};

}  // namespace QX::Vesk::Core
