/*
 * Describes the fields shared by the 2D and 3D area controllers, which call this before adding
 * their own.
 */
#include "common/drag/QXDragAreaController.h"

namespace QXCommon {

void QXDragAreaController::Describe(Description& d) {
  d("fallbackPlane", fallbackPlane)("dragOnPlane", dragOnPlane)("preferClosest", preferClosest)
   ("rayDistance", rayDistance)("rayMask", rayMask);
}

}  // namespace QXCommon
