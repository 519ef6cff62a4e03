#pragma once
#include <compare>
#include <memory>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

class Floor4TetrisManager;

/// A place on the wall of falling blocks: column from the left, row from the top. Rows below 0 lie above the wall.
struct TetrisCell {
  int x = 0, y = 0;
  void Describe(Description& d);
  auto operator<=>(const TetrisCell&) const = default;
  TetrisCell operator+(TetrisCell o) const { return {x + o.x, y + o.y}; }
};

/// One way to turn a shape: where its squares are, from the block's own cell.
struct Floor4TetrisBlockForm {
  std::vector<TetrisCell> SquareCoordList;
  void Describe(Description& d);
};

/// A shape: assets/data/floor4/Block….json.
class Floor4TetrisBlockBase : public DataAsset {
  DESCRIBED(Floor4TetrisBlockBase, DataAsset, "QX.Vesk.Quorra.Floor4TetrisBlockBase")
 public:
  std::vector<Floor4TetrisBlockForm> BlockFormList;  ///< clockwise; it enters in the first. All have as many squares
  std::shared_ptr<Picture> BlockSVGAsset;            ///< of each square
  const std::vector<TetrisCell>* GetSquareCoordList(int index) const;  ///< null when there is no such form
};

/// One square of a block.
class Floor4TetrisBlockObject : public Component {
  DESCRIBED(Floor4TetrisBlockObject, Component, "QX.Vesk.Quorra.Floor4TetrisBlockObject")
 public:
  float BlockSize() const { return blockSize; }
  void SetParent(SceneObject* root);
  void SetLocalPosition(TetrisCell offset);  ///< while a new block is laid out
  void ChangeSVGAsset(std::shared_ptr<Picture> asset);

 private:
  float blockSize = 1;
  Ref<PictureRenderer> blockRenderer;
};

/// A falling block.
struct Floor4TerisBlockData {
  std::vector<Ref<Floor4TetrisBlockObject>> SquareList;  ///< in the order of the form's cells
  std::shared_ptr<Floor4TetrisBlockBase> BindBlockBase;
  void InitBlockData(std::shared_ptr<Floor4TetrisBlockBase> shape) { BindBlockBase = std::move(shape); }
  void Rest();
};

/// Copies of one object, kept to be used again. It neither hides nor destroys them: put it where nobody sees them.
class Floor4TetrisBlockPool : public Component {
  DESCRIBED(Floor4TetrisBlockPool, Component, "QX.Vesk.Quorra.Floor4TetrisBlockPool")
 public:
  SceneObject* PopPool();
  template <class T> T* PopPool() { return PopPool()->Get<T>(); }
  void PushPool(SceneObject* object);

 private:
  Ref<SceneObject> original;
  std::vector<Ref<SceneObject>> objects;
};

/// Makes new blocks for the wall, of squares from its pool.
class Floor4TetrisBlockBuilder {
 public:
  using Record = std::shared_ptr<Floor4TerisBlockData>;
  using Shapes = std::vector<std::shared_ptr<Floor4TetrisBlockBase>>;
  Record NowBlock;  ///< just built

  void InitBlockBuilderData(SceneObject* squareRoot, Floor4TetrisManager* manager);
  void InitBlockDataBase(Shapes shapes) { mBlockBaseList = std::move(shapes); }
  void BuildRandomBlock();
  Record PopPool();
  void PushPool(Record record);
  void DestoryBlock(Record record);  ///< its squares go back too

 private:
  Shapes mBlockBaseList;
  Ref<Floor4TetrisManager> mTetrisManager;
  Ref<SceneObject> mSquareRoot;
  std::vector<Record> CacheBlockList;
};

}  // namespace QX::Vesk::Quorra
