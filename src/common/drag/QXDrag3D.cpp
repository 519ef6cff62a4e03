/*
 * Describes the base drag first, then the controller for 3D colliders.
 */
#include "common/drag/QXDrag3D.h"

namespace QXCommon {

void QXDrag3D::Describe(Description& d) {
  QXDrag::Describe(d);
  d("dragAreaController", dragAreaController);
}

}  // namespace QXCommon
