#pragma once
#include <vector>

#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {
class BoxCollider2D;
class Renderer;
}  // namespace engine

namespace QX::Vesk::Core {

class ActionArea;
class ActionAreaAttach;

/// A storey of a place: the rectangle in which the view stays. Things are drawn in an order that depends on their height in it.
class CameraFloorLevel : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(CameraFloorLevel, Component, "QX.Vesk.Core.CameraFloorLevel")
 public:
  Ref<ActionAreaAttach> floorActionAreaAttach;  ///< the floor; friends who come by stairs are put there
  Ref<Renderer> floorRelativeRenderer;          ///< gives the storey its place in the drawing order
  std::vector<Ref<ActionArea>> edgeLinkers;     ///< areas that are only active while the view is on this storey

  BoxCollider2D* FloorCollider() const { return floorCollider; }
  Vec2 Size() const;
  Vec2 Offset() const;  ///< from the object's position to the middle of the rectangle
  /// Updates the rectangle's bounds in world coordinates.
  void OnValidate();

  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  /// True if the point is at the height of this storey. Otherwise, `sqrDistanceToFloor` is the squared distance in height.
  bool IsWorldPositionInVerticalFloorBounds(Vec2 world, float& sqrDistanceToFloor);
  /// Returns where a point lies on the storey: (0, 0) is the lower left corner, (1, 1) the upper right one.
  Vec2 WorldToFloorportPoint(Vec2 world);
  void ToggleEdgeLinkers(bool on);

 private:
  const Bounds& FloorBounds();
  Ref<BoxCollider2D> floorCollider;
  Bounds floorBounds;
};

}  // namespace QX::Vesk::Core
