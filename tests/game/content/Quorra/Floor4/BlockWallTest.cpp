/*
 * Builds small walls of falling blocks from JSON and watches which cells are filled as time
 * passes. Each test picks a size, an entry cell and a speed that make one rule visible: rows
 * vanishing, a full wall being cleared, blocks staying inside, or a bad entry being reported.
 */
#include <gtest/gtest.h>

#include <set>

#include "app/Modules.h"
#include "engine/play/Stage.h"
#include "game/content/Quorra/Floor4/Floor4TetrisManager.h"

namespace QX::Vesk::Quorra {
namespace {

struct BlockWallTest : testing::Test {
  // Members are initialised in their order here, so the game's types are registered before the
  // stage is made.
  bool registered = (RegisterGame(), true);
  Stage stage;
  SceneObject* wall = nullptr;

  void Build(const std::string& fields, const char* entry = "[0, -1]") {
    wall = stage.AddJson(R"({"template": "floor4/BlockWall", "Floor4TetrisManager": {)" + fields + R"(}, "below": {"Entry": {"at": )" + entry + "}}}");
  }
  // Turns positions into cells, with x to the right and y counted downwards from 0 at the top.
  // Hidden squares are left out.
  std::vector<std::pair<int, int>> Squares() const {
    std::vector<std::pair<int, int>> cells;
    for (auto* object : wall->Children())
      if (auto* square = object->Get<Floor4TetrisBlockObject>(); square && object->IsActive())
        cells.emplace_back(int(object->LocalPosition().x / square->BlockSize()), int(-object->LocalPosition().y / square->BlockSize()));
    return cells;
  }
};

TEST_F(BlockWallTest, FullRowsVanishOneByOne) {
  Build(R"("rowCount": 2, "lineCount": 4, "blockBaseList": ["floor4/BlockRed"])");
  stage.Run(3.9f);  // the block falls to the lowest two of the four lines
  EXPECT_EQ(Squares().size(), 4u);
  stage.Run(0.2f);
  EXPECT_EQ(Squares(), (std::vector<std::pair<int, int>>{{0, 2}, {1, 2}}));
  stage.Run(0.35f);
  EXPECT_EQ(Squares().size(), 2u) << "the second row vanishes half a second after the first";
  stage.Run(0.1f);
  EXPECT_LE(Squares().size(), 2u);
  for (auto [x, y] : Squares()) EXPECT_EQ(y, 0) << "only the next block is left";
}

// Blocks two cells wide can't fill a row of three. Two of them fill the four lines with 8 squares,
// and the third finds no room. The loop ends at the first drop in the count.
TEST_F(BlockWallTest, TheWallIsClearedWhenItIsFull) {
  Build(R"("rowCount": 3, "lineCount": 4, "blockBaseList": ["floor4/BlockRed"], "fallInterval": 0.7)", "[0, 0]");
  size_t most = 0, now = 0;
  for (int i = 0; i < 600 && now >= most; ++i) {
    stage.Step();
    now = Squares().size();
    most = std::max(most, now);
  }
  EXPECT_EQ(most, 8u);
  EXPECT_EQ(now, 4u) << "only the new block is on the wall";
}

TEST_F(BlockWallTest, FastBlocksStayWithinTheWall) {
  Build(R"("fallInterval": 0.05)", "[2, -1]");
  for (int i = 0; i < 3000; ++i) {
    stage.Step();
    const auto squares = Squares();
    const std::set<std::pair<int, int>> places(squares.begin(), squares.end());
    // The set drops repeated cells, so the difference is the number of overlapping squares, at
    // most the four of one block.
    ASSERT_GE(places.size() + 4, squares.size()) << "only squares of the falling block may overlap others";
    for (auto [x, y] : places) ASSERT_TRUE(x >= 0 && x < 6 && y >= 0 && y < 9) << x << ',' << y;
  }
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(BlockWallTest, AnEntryOutsideTheWallIsReported) {
  Build(R"("rowCount": 3)", "[7, 0]");
  // Three seconds pass, yet the message must appear just once.
  stage.Run(3);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"/BlockWall: squareRoot is at a position where new blocks have no room on the wall"});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
