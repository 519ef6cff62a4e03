/*
 * Reserves rectangles by cutting the page into rows and the rows into pieces. Rows are ordered by
 * y and pieces by x, without gaps, so neighbours in a list are also neighbours on the page. Free
 * relies on this when it joins free neighbours, which keeps the free space in the largest possible
 * parts.
 */
#include "engine/drawing/AtlasPage.h"

#include <algorithm>

namespace engine {

int AtlasPage::FindGap(const Row& row, int width) {
  for (size_t i = 0; i < row.pieces.size(); ++i)
    if (!row.pieces[i].taken && row.pieces[i].width >= width) return static_cast<int>(i);
  return -1;
}

AtlasPage::Spot AtlasPage::Take(int width, int height) {
  if (width > size || height > size) return {};
  // Finds the row whose height fits best. A row in use is skipped if it is much too high; a free one is cut to the right height.
  int best = -1, bestHeight = 0, bestGap = 0;
  for (size_t i = 0; i < rows.size(); ++i) {
    const Row& row = rows[i];
    // For a height of 20, a row in use may be at most 20 + 5 + 8 = 33 high.
    if (row.height < height || (!IsFree(row) && row.height > height + height / 4 + 8)) continue;
    if (best >= 0 && row.height >= bestHeight) continue;
    const int gap = FindGap(row, width);
    if (gap < 0) continue;
    best = static_cast<int>(i);
    bestHeight = row.height;
    bestGap = gap;
  }
  if (best < 0) return {};
  // Rounds up to a multiple of 8, such as 20 to 24, so that images of similar height can share a
  // row.
  const int cut = std::min((height + 7) / 8 * 8, rows[best].height);
  if (IsFree(rows[best]) && rows[best].height > cut) {
    rows.insert(rows.begin() + best + 1, Row{rows[best].y + cut, rows[best].height - cut, {{0, size, false}}});
    rows[best].height = cut;
  }
  auto& pieces = rows[best].pieces;
  // A copy, as the insertion below may move the pieces in memory.
  const Piece gap = pieces[bestGap];
  if (gap.width > width) pieces.insert(pieces.begin() + bestGap + 1, {gap.x + width, gap.width - width, false});
  pieces[bestGap] = {gap.x, width, true};
  return {gap.x, rows[best].y};
}

void AtlasPage::Free(Spot spot) {
  auto row = std::ranges::find(rows, spot.y, &Row::y);
  if (row == rows.end()) return;
  auto& pieces = row->pieces;
  auto at = std::ranges::find(pieces, spot.x, &Piece::x);
  if (at == pieces.end()) return;
  at->taken = false;
  // Joins the right neighbour first, as joining the left one erases `at`.
  if (at + 1 != pieces.end() && !at[1].taken) {
    at->width += at[1].width;
    pieces.erase(at + 1);
  }
  if (at != pieces.begin() && !at[-1].taken) {
    at[-1].width += at->width;
    pieces.erase(at);
  }
  // Rows are joined only when nothing in them is taken.
  if (!IsFree(*row)) return;
  if (row + 1 != rows.end() && IsFree(row[1])) {
    row->height += row[1].height;
    rows.erase(row + 1);
  }
  if (row != rows.begin() && IsFree(row[-1])) {
    row[-1].height += row->height;
    rows.erase(row);
  }
}

}  // namespace engine
