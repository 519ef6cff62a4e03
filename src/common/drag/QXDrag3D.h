#pragma once
#include "common/drag/QXDrag.h"
#include "common/drag/QXDragAreaController3D.h"

namespace QXCommon {

/// Drags an object over the surfaces of 3D colliders.
class QXDrag3D : public QXDrag {
  DESCRIBED(QXDrag3D, QXDrag, "QXCommon.QXDrag3D")
 public:
  QXDragAreaController3D dragAreaController;

  QXDragAreaController3D& DragAreaController() override { return dragAreaController; }
  Body3D* MyRigidbody() const { return Get<Body3D>(); }
  bool HasRigidbody() const override { return MyRigidbody(); }

 private:
  const char* BodyName() const override { return "rigidbody"; }
};

}  // namespace QXCommon
