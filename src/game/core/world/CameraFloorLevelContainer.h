#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class CameraFloorLevel;

/// The storeys of a place, the lowest first.
class CameraFloorLevelContainer : public Component, public IInitializeable {
  DESCRIBED(CameraFloorLevelContainer, Component, "QX.Vesk.Core.CameraFloorLevelContainer")
 public:
  std::vector<Ref<CameraFloorLevel>> floorLevels;

  void Initialize() override;  ///< deactivates all `edgeLinkers`: areas that CameraController activates while their storey is in view
  /// Finds the storey above (`isNext`) or below. If there is none, returns false, and the current storey as neighbour.
  bool GetFloorLevelNeighbour(CameraFloorLevel*& floorLevelNeighbour, const CameraFloorLevel* currentFloorLevel, bool isNext) const;
  int GetNearestLevelIndex(Vec2 position) const;  ///< compares only the height
  bool TryGetFloor(int index, CameraFloorLevel*& floor) const;
  int GetFloorIndex(const CameraFloorLevel* floor) const;  ///< returns 0 if the storey isn't in the list
  /// Returns where the point lies on the nearest storey, from (0, 0) at the lower left to (1, 1).
  Vec2 WorldToClosestFloorportPoint(Vec2 world) const;
};

}  // namespace QX::Vesk::Core
