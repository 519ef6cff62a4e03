/*
 * Clamps the object's position to a box, one axis at a time, in those update passes that are
 * switched on.
 */
#include "common/behaviours/KeepInSquareArea.h"

namespace QXCommon {

void KeepInSquareArea::Describe(Description& d) {
  Component::Describe(d);
  d("local", local)("worldCenter", worldCenter)("size", size);
  d("doOnFixedUpdate", doOnFixedUpdate)("doOnLateUpdate", doOnLateUpdate)("doOnUpdate", doOnUpdate);
}

void KeepInSquareArea::KeepInSquare() {
  // `size` is the full edge length: a centre of 0 and a size of 10 allow -5 to 5, so 7 becomes 5.
  // A size of 0 pins that axis to the centre.
  const Vec3 at = local ? Owner().LocalPosition() : Position(), low = worldCenter - size * 0.5f, high = worldCenter + size * 0.5f;
  const Vec3 inside{Clamp(at.x, low.x, high.x), Clamp(at.y, low.y, high.y), Clamp(at.z, low.z, high.z)};
  if (local) Owner().SetLocalPosition(inside);
  else Owner().SetPosition(inside);
  OnPositionCorrect(this);
}

}  // namespace QXCommon
