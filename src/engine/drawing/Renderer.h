#pragma once
#include "engine/math/Color.h"
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {

class DrawList;

/// The layers by which everything is ordered, back to front. Names come from assets/data/layers.json.
class SortingLayers {
 public:
  static int Find(std::string_view name);  ///< its place in the list; -1 when unknown
  static const std::string& NameOf(int layer);
  static int Count();
};
/// Names a sorting layer in a field; in data it is the name.
struct SortingLayer {
  int value = 0;
  bool operator==(const SortingLayer&) const = default;
};
template <> void Description::Visit(SortingLayer& layer);

/// Anything that can be seen in the world. What is drawn later lies in front: by sorting layer, then
/// order, then distance from the camera, then the order in the tree.
class Renderer : public Component {
  DESCRIBED(Renderer, Component, "Renderer")
 public:
  Color color = White;
  SortingLayer sortingLayer;
  int sortingOrder = 0;
  /// A second switch beside `enabled`, for owners that hide parts by rules of their own.
  bool visible = true;

  virtual Bounds LocalBounds() const = 0;
  virtual Bounds WorldBounds() const;
  virtual void Draw(DrawList& list) = 0;
  /// Whether it lies in the view of any camera that shows its layer. Something in front may hide it.
  bool IsSeen() const;
};

/// All renderers below this object are sorted among themselves and stand as one in the world, at this
/// layer and order. Groups nest.
class SortingGroup : public Component {
  DESCRIBED(SortingGroup, Component, "SortingGroup")
 public:
  SortingLayer sortingLayer;
  int sortingOrder = 0;
};

}  // namespace engine
