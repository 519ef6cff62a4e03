#pragma once
#include <vector>

namespace engine {

/// Where things lie on one page: rows of like height, each cut into pieces. Knows no pixels.
class AtlasPage {
 public:
  explicit AtlasPage(int size) : size(size), rows{{0, size, {{0, size, false}}}} {}
  struct Spot { int x = -1, y = 0; };
  Spot Take(int width, int height);  ///< x is -1 when there is no room
  void Free(Spot spot);
  bool IsEmpty() const { return rows.size() == 1 && IsFree(rows[0]); }

 private:
  struct Piece { int x, width; bool taken; };
  struct Row { int y, height; std::vector<Piece> pieces; };
  static bool IsFree(const Row& row) { return row.pieces.size() == 1 && !row.pieces[0].taken; }
  static int FindGap(const Row& row, int width);
  int size;
  std::vector<Row> rows;
};

}  // namespace engine
