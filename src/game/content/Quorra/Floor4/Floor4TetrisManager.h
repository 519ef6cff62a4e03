#pragma once
#include <map>

#include "game/content/Quorra/Floor4/Floor4TetrisBlocks.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A wall on which blocks fall, move sideways and turn at random. Full rows disappear. When a new block has no room, the wall is
/// emptied. Nothing is saved.
class Floor4TetrisManager : public Component {
  DESCRIBED(Floor4TetrisManager, Component, "QX.Vesk.Quorra.Floor4TetrisManager")
 public:
  using Block = Floor4TetrisBlockBuilder::Record;
  Floor4TetrisBlockPool* BlockPool() const { return blockPool; }

  void StartGame(bool bPlaySound);
  void NextBlock();
  void PutInBlock(Block block);
  /// Moves the block to a cell, and then turns it or moves it sideways at random. If it has no room in the cell, all blocks are removed.
  void MoveBlockTo(const Block& block, TetrisCell targetPos);
  void RandomOperate();
  void ClockwiseTurnBlock(const Block& block);
  bool CheckCollision(const Block& block, TetrisCell targetPos, int blockIndex) const;
  void DoBlockFall();
  void PlayFallSound();
  void FallGround(Block block);
  Routine CountLines();
  Routine DeleteBlock(int lineIndex);
  void TryMoveSquareDown(TetrisCell cell);
  Vec2 AreaPos2Local(TetrisCell cell) const;

  void Start() override;
  void Update() override;

 private:
  void ShowAt(const Block& block, TetrisCell targetPos, int blockIndex);
  void PlayLandSound();
  void PlayInstead(const char* name);
  bool IsInView() const;

  Ref<SceneObject> squareRoot;  ///< its local position is the column and row in which blocks appear
  int rowCount = 10, lineCount = 20;  ///< `rowCount` counts the columns, `lineCount` the rows
  float blockSize = 1;
  Ref<Floor4TetrisBlockPool> blockPool;
  std::vector<std::shared_ptr<Floor4TetrisBlockBase>> blockBaseList;
  Ref<EffectController> removeEffect;
  float fallInterval = 1;       ///< seconds between two moves down

  Floor4TetrisBlockBuilder mBlockBuilder;
  Block nowBlock;               ///< the falling block; null until the next one appears
  std::map<TetrisCell, Ref<SceneObject>> squareMap;  ///< the landed squares, by their cells
  bool runFlag = false, playSound = false, playEndSound = false;
  float timeCount = 0;          ///< seconds since the last move down
  TetrisCell nowBlockPos;
  int nowBlockCoordIndex = 0;
  RoutineHandle counting;
  bool countAgain = false;      ///< true if a block has landed during CountLines, which then starts again
  InvokeHelper::Handle next;
};

}  // namespace QX::Vesk::Quorra
