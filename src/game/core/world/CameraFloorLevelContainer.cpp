/*
 * Finds storeys in a list by neighbourhood, index or height. `Initialize` must run first, as it
 * removes empty references that the searches by height would follow unchecked. The order of the
 * list matters, because neighbours are found by index alone.
 */
#include "game/core/world/CameraFloorLevelContainer.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <string>

#include "engine/data/Log.h"
#include "engine/data/Numbers.h"
#include "game/core/world/CameraFloorLevel.h"

namespace QX::Vesk::Core {

void CameraFloorLevelContainer::Describe(Description& d) {
  Component::Describe(d);
  d("floorLevels", floorLevels);
}

void CameraFloorLevelContainer::Initialize() {
  std::erase_if(floorLevels, [](auto& floor) { return !floor; });
  for (auto& floor : floorLevels) {
    floor->OnValidate();
    floor->ToggleEdgeLinkers(false);
  }
}

bool CameraFloorLevelContainer::GetFloorLevelNeighbour(CameraFloorLevel*& neighbour, const CameraFloorLevel* current,
                                                       bool isNext) const {
  neighbour = nullptr;
  if (floorLevels.empty()) return false;
  const int count = static_cast<int>(floorLevels.size());
  const auto at = std::ranges::find(floorLevels, current, [](auto& floor) -> const CameraFloorLevel* { return floor; });
  const int index = at == floorLevels.end() ? -1 : static_cast<int>(at - floorLevels.begin());
  // Clamping makes the ends return the current storey: from index 2 of 3, the next would be 3,
  // becomes 2 and equals `index`, so the result is false. A storey that isn't listed has index -1,
  // so both directions lead to storey 0 and return true.
  const int wanted = std::clamp(index + (isNext ? 1 : -1), 0, count - 1);
  neighbour = floorLevels[wanted];
  return wanted != index;
}

int CameraFloorLevelContainer::GetNearestLevelIndex(Vec2 position) const {
  int nearest = 0;
  float smallest = std::numeric_limits<float>::max();
  for (size_t i = 0; i < floorLevels.size(); ++i) {
    const float distance = std::abs(floorLevels[i]->Position().y - position.y);
    // Of two storeys at equal distance, the earlier one stays. An empty list gives 0, which
    // `TryGetFloor` then rejects.
    if (distance >= smallest) continue;
    smallest = distance;
    nearest = static_cast<int>(i);
  }
  return nearest;
}

bool CameraFloorLevelContainer::TryGetFloor(int index, CameraFloorLevel*& floor) const {
  floor = index >= 0 && index < static_cast<int>(floorLevels.size()) ? floorLevels[index].Get() : nullptr;
  return floor;
}

int CameraFloorLevelContainer::GetFloorIndex(const CameraFloorLevel* floor) const {
  for (size_t i = 0; i < floorLevels.size(); ++i) if (floorLevels[i] == floor) return static_cast<int>(i);
  return 0;
}

Vec2 CameraFloorLevelContainer::WorldToClosestFloorportPoint(Vec2 world) const {
  CameraFloorLevel* closest = nullptr;
  float smallest = std::numeric_limits<float>::max();
  for (auto& floor : floorLevels) {
    float distance = 0;
    // The first storey that contains the height ends the search. Otherwise `distance` is squared,
    // which doesn't change which storey is closest.
    if (floor->IsWorldPositionInVerticalFloorBounds(world, distance)) return floor->WorldToFloorportPoint(world);
    if (distance >= smallest) continue;
    smallest = distance;
    closest = floor;
  }
  if (!closest) return {};
  Log::Warning("Position (" + Numbers::Write(world.x) + ", " + Numbers::Write(world.y) +
               ") is out of bounds of any existing floor level. Calculating floorportPoint for the closest floor level " +
               closest->Name() + ".");
  return closest->WorldToFloorportPoint(world);
}

}  // namespace QX::Vesk::Core
