#pragma once
#include "common/Prelude.h"
#include "engine/math/Quaternion.h"

namespace QXCommon::Rotations {

/// Returns the rotation that turns the forward axis to `direction`, without tilting to a side. No rotation if `direction` is zero.
Quaternion Look(Vec3 direction);
/// Returns a rotation between the two, on the shortest way. `t` is limited to 0 to 1.
Quaternion Blend(const Quaternion& from, const Quaternion& to, float t);

}  // namespace QXCommon::Rotations
