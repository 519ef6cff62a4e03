#pragma once
#include <vector>

namespace engine {

/// Manages the space on one page of the atlas, but not the pixels. The page is divided into rows, and each row into pieces.
class AtlasPage {
 public:
  explicit AtlasPage(int size) : size(size), rows{{0, size, {{0, size, false}}}} {}
  struct Spot { int x = -1, y = 0; };
  Spot Take(int width, int height);  ///< reserves a rectangle; x is -1 if there is no room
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
