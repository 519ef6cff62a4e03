/*
 * Runs an endless falling-block display without a player. Update counts time and lets DoBlockFall
 * move the block down one row; each move through MoveBlockTo also triggers a random turn or
 * sideways step. A block that can't fall hands its squares to squareMap in FallGround, which
 * starts CountLines to remove full rows, while a delayed NextBlock brings the next block. Blocks
 * therefore keep falling while rows are being cleared, and countAgain makes the count cover those
 * that land meanwhile.
 */
#include "game/content/Quorra/Floor4/Floor4TetrisManager.h"

#include <cmath>

#include "common/sound/SoundPlayer.h"
#include "common/sound/UnaskedSound.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char* MoveSound = "Arcade_Hall_Animate_Move";
constexpr const char* LandSound = "Arcade_Hall_Animate_Land";
constexpr TetrisCell Down{0, 1};
constexpr float NextBlockDelay = 0.5f, ClearedRowTime = 0.5f;
// The sound of a move down begins after this share of the time between two moves.
constexpr float SoundMoment = 0.7f;

}  // namespace

void Floor4TetrisManager::Describe(Description& d) {
  d("squareRoot", squareRoot)("rowCount", rowCount)("lineCount", lineCount)("blockSize", blockSize)("blockPool", blockPool);
  d("blockBaseList", blockBaseList)("removeEffect", removeEffect)("fallInterval", fallInterval);
}

void Floor4TetrisManager::Start() {
  mBlockBuilder.InitBlockBuilderData(squareRoot, this);
  // The builder must have its shapes before StartGame, which builds the first block at once.
  mBlockBuilder.InitBlockDataBase(blockBaseList);
  StartGame(false);
}

void Floor4TetrisManager::StartGame(bool bPlaySound) {
  timeCount = 0;
  runFlag = playSound = true;
  playEndSound = countAgain = false;
  counting.Stop();  // CountLines may still be removing full rows
  // A NextBlock still pending from the last game would overwrite the new falling block and leave
  // its squares stranded.
  InvokeHelper::CancelInvoke(next);
  if (nowBlock) mBlockBuilder.DestoryBlock(std::exchange(nowBlock, nullptr));
  for (auto& [cell, square] : squareMap) blockPool->PushPool(square);
  squareMap.clear();
  NextBlock();
  if (bPlaySound) PlayFallSound();
}

void Floor4TetrisManager::Update() {
  if (!runFlag) return;
  timeCount += Time::Delta();
  if (timeCount >= fallInterval) {
    // Subtracting keeps the surplus, so the pace doesn't drift: with an interval of 1, a count of
    // 1.02 goes on from 0.02.
    timeCount -= fallInterval;
    DoBlockFall();
  } else if (timeCount > SoundMoment * fallInterval && playSound) {
    playSound = false;
    PlayFallSound();
  }
}

// --- The falling block

void Floor4TetrisManager::NextBlock() {
  nowBlockCoordIndex = 0;
  mBlockBuilder.BuildRandomBlock();
  PutInBlock(mBlockBuilder.NowBlock);
}

void Floor4TetrisManager::PutInBlock(Block block) {
  nowBlock = block;
  mBlockBuilder.NowBlock = nullptr;
  for (auto& square : block->SquareList) square->SetParent(&Owner());
  // The position is read as a column and a row, not scaled by blockSize. Rounding keeps 3.999 from
  // becoming column 3.
  const Vec3 entry = squareRoot->LocalPosition();
  MoveBlockTo(block, {int(std::lround(entry.x)), int(std::lround(entry.y))});
}

void Floor4TetrisManager::MoveBlockTo(const Block& block, TetrisCell targetPos) {
  if (CheckCollision(block, targetPos, nowBlockCoordIndex)) {
    runFlag = false;
    // This can't recurse endlessly: StartGame empties squareMap before it brings a new block, so a
    // second collision ends in the error below, with runFlag left false.
    if (!squareMap.empty()) return StartGame(true);
    // Even the empty wall has no room for a new block.
    mBlockBuilder.DestoryBlock(std::exchange(nowBlock, nullptr));
    return Log::Error(Path() + ": squareRoot is at a position where new blocks have no room on the wall");
  }
  ShowAt(block, targetPos, nowBlockCoordIndex);
  playSound = true;
  nowBlockPos = targetPos;
  RandomOperate();
}

void Floor4TetrisManager::ShowAt(const Block& block, TetrisCell targetPos, int blockIndex) {
  const auto& cells = *block->BindBlockBase->GetSquareCoordList(blockIndex);
  for (size_t i = 0; i < block->SquareList.size(); ++i) {
    const TetrisCell cell = targetPos + cells[i];
    auto& square = block->SquareList[i]->Owner();
    square.SetLocalPosition(AreaPos2Local(cell));
    // Squares above the top row stay hidden until the block has moved far enough down.
    square.SetActive(cell.y >= 0);
  }
}

// Of ten equally likely values, 0 to 3 go right, 4 to 6 go left and 7 to 9 turn. A blocked side
// step becomes a turn. A side step calls MoveBlockTo, which rolls again, so a block may cross
// several columns in one fall before a turn ends the chain.
void Floor4TetrisManager::RandomOperate() {
  const int chance = Random::Range(0, 10);
  const TetrisCell side = nowBlockPos + TetrisCell{chance < 4 ? 1 : -1, 0};
  if (chance >= 7 || CheckCollision(nowBlock, side, nowBlockCoordIndex)) ClockwiseTurnBlock(nowBlock);
  else MoveBlockTo(nowBlock, side);
}

void Floor4TetrisManager::ClockwiseTurnBlock(const Block& block) {
  // Wraps around: with four orientations, 3 is followed by 0. A shape with a single one stays as
  // it is.
  const int next = (nowBlockCoordIndex + 1) % static_cast<int>(block->BindBlockBase->BlockFormList.size());
  if (CheckCollision(block, nowBlockPos, next)) return;
  nowBlockCoordIndex = next;
  ShowAt(block, nowBlockPos, next);
}

bool Floor4TetrisManager::CheckCollision(const Block& block, TetrisCell targetPos, int blockIndex) const {
  for (TetrisCell offset : *block->BindBlockBase->GetSquareCoordList(blockIndex)) {
    const TetrisCell cell = targetPos + offset;
    // A negative row is no collision, so that blocks can enter from above the wall.
    if (cell.y >= lineCount || cell.x < 0 || cell.x >= rowCount || squareMap.contains(cell)) return true;
  }
  return false;
}

void Floor4TetrisManager::DoBlockFall() {
  if (!nowBlock) return;  // the next block hasn't appeared yet
  if (CheckCollision(nowBlock, nowBlockPos + Down, nowBlockCoordIndex)) {
    // The sound is still due if the block came to rest without a fall, for example when it
    // appeared directly above landed squares.
    if (!playEndSound) PlayLandSound();
    FallGround(std::exchange(nowBlock, nullptr));
    playEndSound = false;
    next = InvokeHelper::Invoke(this, &Floor4TetrisManager::NextBlock, NextBlockDelay);
    return;
  }
  MoveBlockTo(nowBlock, nowBlockPos + Down);
  if (!CheckCollision(nowBlock, nowBlockPos + Down, nowBlockCoordIndex)) return;
  playEndSound = true;  // the landing sound has been played, so the next move skips it
  PlayLandSound();
}

// --- Landed squares and full rows

void Floor4TetrisManager::FallGround(Block block) {
  // nowBlockPos and nowBlockCoordIndex still describe the landed block here; NextBlock changes
  // them only after its delay.
  const auto& cells = *block->BindBlockBase->GetSquareCoordList(nowBlockCoordIndex);
  for (size_t i = 0; i < block->SquareList.size(); ++i) {
    auto& place = squareMap[nowBlockPos + cells[i]];
    // When full rows disappear, other squares may move down into the falling block. The block replaces them.
    if (place) blockPool->PushPool(place);
    place = &block->SquareList[i]->Owner();
  }
  // Only the record is returned. The squares now belong to squareMap.
  mBlockBuilder.PushPool(std::move(block));
  if (counting.Running()) countAgain = true;
  else counting = StartRoutine(CountLines());
}

Routine Floor4TetrisManager::CountLines() {
  do {
    countAgain = false;
    // Goes from the bottom up, and stays on a row after clearing it, because the rows above have
    // moved down. If 18 and 19 are full, 19 is cleared, 18 drops into it, and 19 is cleared again.
    for (int row = lineCount - 1; row >= 0;) {
      int filled = 0;
      while (filled < rowCount && squareMap.contains({filled, row})) ++filled;
      if (filled < rowCount) {
        --row;
        continue;
      }
      for (int x = 0; x < rowCount; ++x) {
        const auto square = squareMap.find({x, row});
        blockPool->PushPool(square->second);
        squareMap.erase(square);
      }
      if (removeEffect) {
        auto& effect = removeEffect->Owner();
        effect.SetLocalPosition({effect.LocalPosition().x, -(float(row) + 0.75f) * blockSize, 0});
        removeEffect->Play();
      }
      co_await DeleteBlock(row);
    }
  } while (countAgain);
}

Routine Floor4TetrisManager::DeleteBlock(int lineIndex) {
  co_await Seconds(ClearedRowTime);
  // The lowest row must move first to free its cells for the next: 18 moves to 19, then 17 to 18.
  for (int row = lineIndex - 1; row >= 0; --row)
    for (int x = 0; x < rowCount; ++x) TryMoveSquareDown({x, row});
}

void Floor4TetrisManager::TryMoveSquareDown(TetrisCell cell) {
  const auto square = squareMap.find(cell);
  // The cell below may be taken, for instance by a block that landed during the pause. The square
  // then stays where it is.
  if (square == squareMap.end() || squareMap.contains(cell + Down)) return;
  auto moved = squareMap.extract(square);
  moved.key() = cell + Down;
  moved.mapped()->SetLocalPosition(AreaPos2Local(moved.key()));
  squareMap.insert(std::move(moved));
}

Vec2 Floor4TetrisManager::AreaPos2Local(TetrisCell cell) const {
  // Gives the centre of the cell, with rows running downwards: for a blockSize of 1, column 3 in
  // row 2 is at (3.5, -2.5).
  return {(float(cell.x) + 0.5f) * blockSize, -(float(cell.y) + 0.5f) * blockSize};
}

// --- Sounds

bool Floor4TetrisManager::IsInView() const {
  const auto* camera = Camera::Main();
  // Only the wall's centre counts, so a wall that is partly visible can be silent.
  return camera && camera->View().Contains(Owner().ToWorld({float(rowCount) * blockSize / 2, -float(lineCount) * blockSize / 2}).XY());
}

/// Stops the last move's sound and plays another one: softly, as blocks fall all the time, and only while the wall is in view.
void Floor4TetrisManager::PlayInstead(const char* name) {
  if (auto* player = PlaceSounds::Player()) player->Stop(MoveSound);
  const UnaskedSound softly;
  if (IsInView()) PlaceSounds::Play(name, Owner());
}

void Floor4TetrisManager::PlayLandSound() { PlayInstead(LandSound); }

void Floor4TetrisManager::PlayFallSound() {
  // Looks two rows ahead: if that place is blocked, the coming move would bring the block to rest,
  // and DoBlockFall plays the landing sound instead.
  if (nowBlock && !CheckCollision(nowBlock, nowBlockPos + TetrisCell{0, 2}, nowBlockCoordIndex)) PlayInstead(MoveSound);
}

}  // namespace QX::Vesk::Quorra
