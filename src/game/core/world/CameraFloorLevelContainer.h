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

  void Initialize() override;  ///< what lies at the edges of the storeys is switched off
  /// The storey above or below. At the end of the list: false, and the same storey.
  bool GetFloorLevelNeighbour(CameraFloorLevel*& floorLevelNeighbour, const CameraFloorLevel* currentFloorLevel, bool isNext) const;
  int GetNearestLevelIndex(Vec2 position) const;  ///< by height
  bool TryGetFloor(int index, CameraFloorLevel*& floor) const;
  int GetFloorIndex(const CameraFloorLevel* floor) const;  ///< 0 for one that isn't listed
  /// Within the storey at that height, or the nearest one.
  Vec2 WorldToClosestFloorportPoint(Vec2 world) const;
};

}  // namespace QX::Vesk::Core
