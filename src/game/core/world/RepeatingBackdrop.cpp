/*
 * Shifts the backdrop by at most half a piece: with pieceWidth 8, x = 13 becomes -3, as 16 is the
 * nearest multiple.
 */
#include "game/core/world/RepeatingBackdrop.h"

#include <cmath>

namespace QX::Vesk::Core {

void RepeatingBackdrop::Describe(Description& d) {
  Component::Describe(d);
  d("follows", follows)("pieceWidth", pieceWidth);
}

void RepeatingBackdrop::LateUpdate() {
  if (!follows || pieceWidth <= 0) return;
  const Vec3 at = Owner().LocalPosition();
  Owner().SetLocalPosition({std::remainder(follows->LocalPosition().x, pieceWidth), at.y, at.z});
}

}  // namespace QX::Vesk::Core
