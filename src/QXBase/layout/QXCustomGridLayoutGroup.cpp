/*
 * Arranges the active child rectangles in a grid, anew in each late update. SetLayoutHorizontal
 * goes first and sets the anchors and sizes on which the positions from SetLayoutVertical rely.
 * CountCells tells how many cells there are, and StartOffset aligns the block of used cells in the
 * padded rectangle.
 */
#include "QXBase/layout/QXCustomGridLayoutGroup.h"

#include <algorithm>
#include <limits>

namespace QX::Base {
namespace {

int CeilDiv(int a, int b) { return (a + b - 1) / b; }

/// Returns how many cells fit into `room`. `step` is the size of a cell plus the spacing.
int Fitting(float room, float step, float spacing) {
  // Without a positive step nothing limits the number, and the division below must not run.
  if (step <= 0) return std::numeric_limits<int>::max();
  // Adds one spacing because none follows the last cell: a room of 320 with cells of 100 and
  // spacing 10 gives 330 / 110 = 3. The 0.001 keeps rounding from losing a cell; the cap keeps the
  // result in the range of int.
  return std::max(1, int(std::min((room + spacing + 0.001f) / step, 1e9f)));
}

}  // namespace

using Grid = QXCustomGridLayoutGroup;

void Grid::Describe(Description& d) {
  Component::Describe(d);
  d("cellSize", cellSize)("spacing", spacing)("left", left)("right", right)("top", top)("bottom", bottom);
  d("childAlignment", childAlignment)("startCorner", startCorner)("startAxis", startAxis)("constraint", constraint);
  d("constraintCount", constraintCount);
}

void Grid::LateUpdate() {
  SetLayoutHorizontal();
  SetLayoutVertical();
}

std::vector<UIRect*> Grid::Children() const {
  std::vector<UIRect*> children;
  for (auto* child : Owner().Children())
    if (auto* rect = child->ActiveSelf() && child->Exists() ? child->Get<UIRect>() : nullptr) children.push_back(rect);
  return children;
}

void Grid::SetLayoutHorizontal() {
  for (auto* child : Children()) {
    child->anchorMin = child->anchorMax = {0, 1};
    child->sizeDelta = cellSize;
  }
}

Grid::Cells Grid::CountCells(int children) const {
  const int fixed = std::max(constraintCount, 1);
  if (constraint == GridConstraint::FixedColumnCount) return {fixed, children > fixed ? CeilDiv(children, fixed) : 1};
  if (constraint == GridConstraint::FixedRowCount) return {children > fixed ? CeilDiv(children, fixed) : 1, fixed};
  const Vec2 size = Get<UIRect>()->Size();
  return {Fitting(size.x - left - right, cellSize.x + spacing.x, spacing.x), Fitting(size.y - top - bottom, cellSize.y + spacing.y, spacing.y)};
}

/// Returns the upper left corner of a grid with this number of columns and rows, measured from the rectangle's upper left corner.
Vec2 Grid::StartOffset(Cells used) const {
  const Vec2 size = Get<UIRect>()->Size();
  const Vec2 needed{float(used.x) * cellSize.x + float(used.x - 1) * spacing.x, float(used.y) * cellSize.y + float(used.y - 1) * spacing.y};
  // The order of the enum forms three rows of three: MiddleRight is 5, so alongX is 2 / 2 = 1 and
  // alongY is 1 / 2 = 0.5.
  const float alongX = float(int(childAlignment) % 3) / 2, alongY = float(int(childAlignment) / 3) / 2;
  return {left + (size.x - needed.x - left - right) * alongX, top + (size.y - needed.y - top - bottom) * alongY};
}

void Grid::SetLayoutVertical() {
  const auto children = Children();
  const int count = int(children.size());
  if (!Get<UIRect>() || count == 0) return;
  const Cells cells = CountCells(count);
  const bool isByRow = startAxis == GridAxis::Horizontal;
  const int line = isByRow ? cells.x : cells.y;
  // CeilDiv would overflow here if `line` is the largest int, which Fitting can return.
  const int lines = std::clamp(count / line + (count % line > 0), 1, isByRow ? cells.y : cells.x), inLine = std::clamp(line, 1, count);
  const Cells used = isByRow ? Cells{inLine, lines} : Cells{lines, inLine};
  const int last = count % line;
  const Vec2 usual = StartOffset(used);
  // With seven cells of 100 in rows of three, centred in a width of 300, full rows start at 0 and
  // the last one at (300 - 100) / 2 = 100.
  const Vec2 ofLast = last ? StartOffset(isByRow ? Cells{last, used.y} : Cells{used.x, last}) : usual;
  for (int i = 0; i < count; ++i) {
    int column = isByRow ? i % line : i / line, row = isByRow ? i / line : i % line;
    if (int(startCorner) % 2) column = used.x - 1 - column;
    if (int(startCorner) / 2) row = used.y - 1 - row;
    const Vec2 offset = i >= count - last ? ofLast : usual;
    const Vec2 pivot = children[i]->pivot;
    // Positions count from the upper left anchor with y pointing up, so lower rows are negative.
    // pivot.y counts from the lower edge, hence 1 - pivot.y.
    children[i]->anchoredPosition = {offset.x + (cellSize.x + spacing.x) * float(column) + cellSize.x * pivot.x,
                                     -(offset.y + (cellSize.y + spacing.y) * float(row) + cellSize.y * (1 - pivot.y))};
  }
}

}  // namespace QX::Base
