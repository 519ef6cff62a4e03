/*
 * Describes a flat drag together with its area controller, and looks up the body at each call.
 */
#include "common/drag/QXDrag2D.h"

#include "engine/physics/Body2D.h"

namespace QXCommon {

void QXDrag2D::Describe(Description& d) {
  QXDrag::Describe(d);
  d("dragAreaController", dragAreaController);
}

Body2D* QXDrag2D::MyRigidbody() const { return Get<Body2D>(); }

}  // namespace QXCommon
