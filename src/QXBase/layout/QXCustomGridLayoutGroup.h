#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/ui/UIRect.h"

namespace QX::Base {

NAMED_ENUM(GridAlignment, UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight)
NAMED_ENUM(GridCorner, UpperLeft, UpperRight, LowerLeft, LowerRight)
NAMED_ENUM(GridAxis, Horizontal, Vertical)
NAMED_ENUM(GridConstraint, Flexible, FixedColumnCount, FixedRowCount)

/// A grid that aligns its last row or column separately if that isn't full: of seven centred elements in rows of three, the last is
/// in the middle.
class QXCustomGridLayoutGroup : public Component {
  DESCRIBED(QXCustomGridLayoutGroup, Component, "QX.Base.QXCustomGridLayoutGroup")
 public:
  Vec2 cellSize{100, 100}, spacing;
  float left = 0, right = 0, top = 0, bottom = 0;  ///< padding between the rectangle's edges and the cells
  GridAlignment childAlignment = GridAlignment::UpperLeft;
  GridCorner startCorner = GridCorner::UpperLeft;
  GridAxis startAxis = GridAxis::Horizontal;       ///< Horizontal: fills one row after the other; Vertical: columns
  GridConstraint constraint = GridConstraint::Flexible;
  int constraintCount = 2;

  void SetLayoutHorizontal();  ///< gives all children the size of a cell
  void SetLayoutVertical();    ///< moves the children to their cells
  void LateUpdate() override;

 private:
  struct Cells { int x = 1, y = 1; };
  std::vector<UIRect*> Children() const;
  Cells CountCells(int children) const;
  Vec2 StartOffset(Cells used) const;
};

}  // namespace QX::Base
