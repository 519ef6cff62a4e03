/*
 * Adds a small turn to the local rotation in each step while switched on, in proportion to the
 * step's length: a speed of 90 turns by 1.8 degrees in 0.02 seconds.
 */
#include "common/behaviours/ConstantRotate.h"

#include "engine/time/Time.h"

namespace QXCommon {

const EnumInfo& EnumOf(ConstantRotate::RotatingAxis) {
  static const EnumInfo info("RotatingAxis", {{"X", 0}, {"Y", 1}, {"Z", 2}});
  return info;
}

void ConstantRotate::Describe(Description& d) {
  Component::Describe(d);
  d("axis", axis)("speed", speed)("on", on)("Toggle", &ConstantRotate::Toggle);
}

void ConstantRotate::Update() {
  if (!on) return;
  increase = speed * Time::Delta();
  const Vec3 turn{axis == RotatingAxis::X ? increase : 0, axis == RotatingAxis::Y ? increase : 0, axis == RotatingAxis::Z ? increase : 0};
  // The new turn stands on the right, so it is about the object's own axis. Normalizing keeps
  // rounding errors from growing over many steps.
  Owner().SetLocalRotation((Owner().LocalRotation() * Quaternion::Euler(turn)).Normalized());
}

}  // namespace QXCommon
