#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/ui/UIRect.h"

namespace QX::Base {

NAMED_ENUM(GridAlignment, UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight)
NAMED_ENUM(GridCorner, UpperLeft, UpperRight, LowerLeft, LowerRight)
NAMED_ENUM(GridAxis, Horizontal, Vertical)
NAMED_ENUM(GridConstraint, Flexible, FixedColumnCount, FixedRowCount)

/// A grid whose last row, or column, is aligned by itself when it isn't full: seven things in threes leave one in the
/// middle.
class QXCustomGridLayoutGroup : public Component {
  DESCRIBED(QXCustomGridLayoutGroup, Component, "QX.Base.QXCustomGridLayoutGroup")
 public:
  Vec2 cellSize{100, 100}, spacing;
  float left = 0, right = 0, top = 0, bottom = 0;  ///< padding
  GridAlignment childAlignment = GridAlignment::UpperLeft;
  GridCorner startCorner = GridCorner::UpperLeft;
  GridAxis startAxis = GridAxis::Horizontal;       ///< along which lines are filled
  GridConstraint constraint = GridConstraint::Flexible;
  int constraintCount = 2;

  void SetLayoutHorizontal();  ///< takes over the children's size
  void SetLayoutVertical();    ///< and places them
  void LateUpdate() override;

 private:
  struct Cells { int x = 1, y = 1; };
  std::vector<UIRect*> Children() const;
  Cells CountCells(int children) const;
  Vec2 StartOffset(Cells used) const;
};

}  // namespace QX::Base
