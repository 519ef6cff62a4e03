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

/// One storey of a place: the rectangle in which the view stays, and by which things on it are sorted. Its
/// height counts as the height of its object.
class CameraFloorLevel : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(CameraFloorLevel, Component, "QX.Vesk.Core.CameraFloorLevel")
 public:
  Ref<ActionAreaAttach> floorActionAreaAttach;  ///< the ground; characters that arrive are put there
  Ref<Renderer> floorRelativeRenderer;          ///< stands for the storey in depth
  std::vector<Ref<ActionArea>> edgeLinkers;     ///< live only while the camera is here

  BoxCollider2D* FloorCollider() const { return floorCollider; }
  Vec2 Size() const;
  Vec2 Offset() const;  ///< from its object to the middle of the rectangle
  /// Measures the rectangle, which then stays as it is.
  void OnValidate();

  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  /// Only the height counts. Otherwise the squared distance tells how far off it is.
  bool IsWorldPositionInVerticalFloorBounds(Vec2 world, float& sqrDistanceToFloor);
  /// 0, 0 in the lower left corner of the storey and 1, 1 in the upper right one; beyond it, less or more.
  Vec2 WorldToFloorportPoint(Vec2 world);
  void ToggleEdgeLinkers(bool on);

 private:
  const Bounds& FloorBounds();
  Ref<BoxCollider2D> floorCollider;
  Bounds floorBounds;
};

}  // namespace QX::Vesk::Core
