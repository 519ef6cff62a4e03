#pragma once
#include <compare>
#include <memory>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

class Floor4TetrisManager;

/// A cell of the wall on which blocks fall: column `x` from the left, row `y` from the top. Rows above the wall are negative.
struct TetrisCell {
  int x = 0, y = 0;
  void Describe(Description& d);
  auto operator<=>(const TetrisCell&) const = default;
  TetrisCell operator+(TetrisCell o) const { return {x + o.x, y + o.y}; }
};

/// One orientation of a shape: the cells of its squares, relative to the block's position.
struct Floor4TetrisBlockForm {
  std::vector<TetrisCell> SquareCoordList;
  void Describe(Description& d);
};

/// A shape of falling blocks, such as assets/data/floor4/BlockBlue.json.
class Floor4TetrisBlockBase : public DataAsset {
  DESCRIBED(Floor4TetrisBlockBase, DataAsset, "QX.Vesk.Quorra.Floor4TetrisBlockBase")
 public:
  /// All orientations of the shape, clockwise. Blocks appear in the first one. All must have the same number of squares.
  std::vector<Floor4TetrisBlockForm> BlockFormList;
  std::shared_ptr<Picture> BlockSVGAsset;
  /// Returns the cells of one orientation, or null if `index` is out of range.
  const std::vector<TetrisCell>* GetSquareCoordList(int index) const;
};

/// One square of a block.
class Floor4TetrisBlockObject : public Component {
  DESCRIBED(Floor4TetrisBlockObject, Component, "QX.Vesk.Quorra.Floor4TetrisBlockObject")
 public:
  float BlockSize() const { return blockSize; }
  void SetParent(SceneObject* root);
  void SetLocalPosition(TetrisCell offset);  ///< only used while a new block is built
  void ChangeSVGAsset(std::shared_ptr<Picture> asset);

 private:
  float blockSize = 1;
  Ref<PictureRenderer> blockRenderer;
};

/// A falling block.
struct Floor4TerisBlockData {
  std::vector<Ref<Floor4TetrisBlockObject>> SquareList;  ///< in the order of the shape's SquareCoordList
  std::shared_ptr<Floor4TetrisBlockBase> BindBlockBase;
  void InitBlockData(std::shared_ptr<Floor4TetrisBlockBase> shape) { BindBlockBase = std::move(shape); }
  void Rest();
};

/// Keeps unused copies of `original`. It doesn't hide them, so the pool must be inactive or out of view.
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

/// Creates the wall's blocks from squares in the wall's pool.
class Floor4TetrisBlockBuilder {
 public:
  using Record = std::shared_ptr<Floor4TerisBlockData>;
  using Shapes = std::vector<std::shared_ptr<Floor4TetrisBlockBase>>;
  Record NowBlock;  ///< the new block, until it is on the wall

  void InitBlockBuilderData(SceneObject* squareRoot, Floor4TetrisManager* manager);
  void InitBlockDataBase(Shapes shapes) { mBlockBaseList = std::move(shapes); }
  void BuildRandomBlock();
  Record PopPool();
  void PushPool(Record record);
  void DestoryBlock(Record record);  ///< returns the block and its squares to their pools

 private:
  Shapes mBlockBaseList;
  Ref<Floor4TetrisManager> mTetrisManager;
  Ref<SceneObject> mSquareRoot;
  std::vector<Record> CacheBlockList;
};

}  // namespace QX::Vesk::Quorra
