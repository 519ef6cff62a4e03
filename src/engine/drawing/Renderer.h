#pragma once
#include "engine/math/Color.h"
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {

class DrawList;

/// The sorting layers, from back to front. Their names come from assets/data/layers.json.
class SortingLayers {
 public:
  static int Find(std::string_view name);  ///< returns the layer's number, or -1 if there is none of that name
  static const std::string& NameOf(int layer);
  static int Count();
};
/// A sorting layer as a field of a component. Data files contain its name.
struct SortingLayer {
  int value = 0;
  bool operator==(const SortingLayer&) const = default;
};
template <> void Description::Visit(SortingLayer& layer);

/// Base class of everything that is visible in the world. What is drawn later is in front. Renderers are sorted by sorting layer,
/// then order, then distance from the camera, then order in the object tree.
class Renderer : public Component {
  DESCRIBED(Renderer, Component, "Renderer")
 public:
  Color color = White;
  SortingLayer sortingLayer;
  int sortingOrder = 0;
  bool visible = true;  ///< false hides the renderer, like `enabled`

  virtual Bounds LocalBounds() const = 0;
  virtual Bounds WorldBounds() const;
  virtual void Draw(DrawList& list) = 0;
  bool IsHidden() const { return !visible || Owner().IsHidden(); }  ///< says nothing about `enabled`
  /// True if this is in the view of a camera that shows its layer. Something in front may still hide it.
  bool IsSeen() const;
};

/// Sorts the renderers on this object and below it as a group, so that no others are drawn between them. `sortingLayer` and
/// `sortingOrder` apply to the whole group. Groups can be nested.
class SortingGroup : public Component {
  DESCRIBED(SortingGroup, Component, "SortingGroup")
 public:
  SortingLayer sortingLayer;
  int sortingOrder = 0;
};

}  // namespace engine
