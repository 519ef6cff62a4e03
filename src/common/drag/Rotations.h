#pragma once
#include "common/Prelude.h"
#include "engine/math/Quaternion.h"

namespace QXCommon::Rotations {

/// Turns the forward axis that way, with the head up. None for a direction of no length.
Quaternion Look(Vec3 direction);
/// Straight from one to the other by the shortest way; t is held within 0 to 1.
Quaternion Blend(const Quaternion& from, const Quaternion& to, float t);

}  // namespace QXCommon::Rotations
