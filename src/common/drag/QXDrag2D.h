#pragma once
#include "common/drag/QXDrag.h"
#include "common/drag/QXDragAreaController2D.h"

namespace engine { class Body2D; }

namespace QXCommon {

/// Drags a flat object, which may have a Body2D. Nearly all things in the game are dragged by this class.
class QXDrag2D : public QXDrag {
  DESCRIBED(QXDrag2D, QXDrag, "QXCommon.QXDrag2D")
 public:
  QXDragAreaController2D dragAreaController;

  QXDragAreaController2D& DragAreaController() override { return dragAreaController; }
  Body2D* MyRigidbody() const;
  bool HasRigidbody() const override { return MyRigidbody(); }

 private:
  const char* BodyName() const override { return "rigidbody2D"; }
};

}  // namespace QXCommon
