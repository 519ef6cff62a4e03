#pragma once
#include <map>

#include "game/content/Quorra/Floor4/Floor4TetrisBlocks.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A wall on which blocks fall all by themselves, drift and turn at random, and full rows vanish. When a new block has
/// no room, the wall is emptied and it begins anew. Nobody steers it, and nothing is saved.
class Floor4TetrisManager : public Component {
  DESCRIBED(Floor4TetrisManager, Component, "QX.Vesk.Quorra.Floor4TetrisManager")
 public:
  using Block = Floor4TetrisBlockBuilder::Record;
  Floor4TetrisBlockPool* BlockPool() const { return blockPool; }

  void StartGame(bool bPlaySound);
  void NextBlock();
  void PutInBlock(Block block);
  /// Puts it there, if there is room; from there it drifts on as chance has it. Else the game is over.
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

  Ref<SceneObject> squareRoot;  ///< its local place is the cell in which blocks enter
  int rowCount = 10, lineCount = 20;  ///< cells across and down
  float blockSize = 1;
  Ref<Floor4TetrisBlockPool> blockPool;
  std::vector<std::shared_ptr<Floor4TetrisBlockBase>> blockBaseList;
  Ref<EffectController> removeEffect;
  float fallInterval = 1;       ///< seconds

  Floor4TetrisBlockBuilder mBlockBuilder;
  Block nowBlock;               ///< falls; none between a landing and the next one
  std::map<TetrisCell, Ref<SceneObject>> squareMap;  ///< what has landed
  bool runFlag = false, playSound = false, playEndSound = false;
  float timeCount = 0;          ///< since the last step down
  TetrisCell nowBlockPos;
  int nowBlockCoordIndex = 0;
  RoutineHandle counting;
  bool countAgain = false;      ///< more has landed meanwhile
  InvokeHelper::Handle next;
};

}  // namespace QX::Vesk::Quorra
