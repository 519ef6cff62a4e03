#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// Keeps turning its object about one of the object's own axes.
class ConstantRotate : public Component {
  DESCRIBED(ConstantRotate, Component, "QXCommon.ConstantRotate")
 public:
  enum class RotatingAxis { X, Y, Z };
  friend const EnumInfo& EnumOf(RotatingAxis);
  RotatingAxis axis = RotatingAxis::Z;
  float speed = 1;  ///< degrees a second

  float GetLastIncrease() const { return increase; }  ///< degrees by which the object turned in the last step
  void Toggle(bool _on) { on = _on; }
  bool IsOn() const { return on; }
  void Update() override;

 private:
  float increase = 0;
  bool on = true;
};

}  // namespace QXCommon
