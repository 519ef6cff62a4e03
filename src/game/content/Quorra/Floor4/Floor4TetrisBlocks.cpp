/*
 * Supplies the falling-block wall with blocks and reuses their parts. BuildRandomBlock picks a
 * shape, takes one pooled square for each cell of its first orientation and leaves the result in
 * NowBlock. Squares and block records have separate pools, because a landed block gives up its
 * record while its squares stay on the wall. Both Init methods must run before the first block is
 * built.
 */
#include "game/content/Quorra/Floor4/Floor4TetrisBlocks.h"

#include "engine/math/Random.h"
#include "engine/objects/Template.h"
#include "game/content/Quorra/Floor4/Floor4TetrisManager.h"

namespace QX::Vesk::Quorra {

void TetrisCell::Describe(Description& d) { d("x", x)("y", y); }
void Floor4TetrisBlockForm::Describe(Description& d) { d("SquareCoordList", SquareCoordList); }

void Floor4TetrisBlockBase::Describe(Description& d) {
  DataAsset::Describe(d);
  d("BlockFormList", BlockFormList)("BlockSVGAsset", BlockSVGAsset);
}
const std::vector<TetrisCell>* Floor4TetrisBlockBase::GetSquareCoordList(int index) const {
  return index >= 0 && index < static_cast<int>(BlockFormList.size()) ? &BlockFormList[index].SquareCoordList : nullptr;
}

void Floor4TetrisBlockObject::Describe(Description& d) { d("blockSize", blockSize)("blockRenderer", blockRenderer); }
void Floor4TetrisBlockObject::SetParent(SceneObject* root) {
  Owner().SetParent(root);
  Owner().SetLocalPosition({});
}
void Floor4TetrisBlockObject::SetLocalPosition(TetrisCell offset) {
  Owner().SetLocalPosition({blockSize * float(offset.x), blockSize * float(offset.y), 0});
}
void Floor4TetrisBlockObject::ChangeSVGAsset(std::shared_ptr<Picture> asset) { blockRenderer->picture = std::move(asset); }

// Only drops the references. Whoever calls this must already have passed the squares on, to the
// wall or to their pool.
void Floor4TerisBlockData::Rest() {
  SquareList.clear();
  BindBlockBase = nullptr;
}

// The pool

void Floor4TetrisBlockPool::Describe(Description& d) { d("original", original); }

SceneObject* Floor4TetrisBlockPool::PopPool() {
  // References that have become null must go first, or the random pick could return one.
  std::erase_if(objects, [](auto& object) { return !object; });
  if (objects.empty()) return Copy(*original, &Owner());
  const auto at = objects.begin() + Random::Range(0, static_cast<int>(objects.size()));
  SceneObject* object = *at;
  objects.erase(at);
  return object;
}

void Floor4TetrisBlockPool::PushPool(SceneObject* object) {
  object->SetParent(&Owner());
  object->SetLocalPosition({});
  objects.push_back(object);
}

// Creating and removing blocks

void Floor4TetrisBlockBuilder::InitBlockBuilderData(SceneObject* squareRoot, Floor4TetrisManager* manager) {
  mSquareRoot = squareRoot;
  mTetrisManager = manager;
}

// Needs at least one shape, and at least one orientation in each, as the result of
// GetSquareCoordList is used without a null check.
void Floor4TetrisBlockBuilder::BuildRandomBlock() {
  NowBlock = PopPool();
  NowBlock->InitBlockData(mBlockBaseList[Random::Range(0, static_cast<int>(mBlockBaseList.size()))]);
  for (TetrisCell offset : *NowBlock->BindBlockBase->GetSquareCoordList(0)) {
    auto* square = mTetrisManager->BlockPool()->PopPool<Floor4TetrisBlockObject>();
    square->SetParent(mSquareRoot);
    square->SetLocalPosition(offset);
    square->ChangeSVGAsset(NowBlock->BindBlockBase->BlockSVGAsset);
    // Keeps the order of the shape's cells, since the wall later pairs square `i` with cell `i`.
    NowBlock->SquareList.push_back(square);
  }
}

Floor4TetrisBlockBuilder::Record Floor4TetrisBlockBuilder::PopPool() {
  if (CacheBlockList.empty()) return std::make_shared<Floor4TerisBlockData>();
  auto record = CacheBlockList.front();
  CacheBlockList.erase(CacheBlockList.begin());
  return record;
}

void Floor4TetrisBlockBuilder::PushPool(Record record) {
  record->Rest();
  CacheBlockList.push_back(std::move(record));
}

void Floor4TetrisBlockBuilder::DestoryBlock(Record record) {
  // The squares go back first, because PushPool empties SquareList.
  for (auto& square : record->SquareList) mTetrisManager->BlockPool()->PushPool(&square->Owner());
  PushPool(std::move(record));
}

}  // namespace QX::Vesk::Quorra
