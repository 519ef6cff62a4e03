/*
 * Turns a position into a sorting layer and an order within it. Both come from one height,
 * measured in the closest storey or, outside places, in the main camera's view. The layer is a
 * coarse step counted from the top, and the order is a finer step that starts anew in each share
 * of the height.
 */
#include "game/core/items/SortedRendererCalculator.h"

#include <array>
#include <cmath>
#include <string>

#include "engine/drawing/Camera.h"
#include "engine/drawing/Renderer.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

using Values = SortedRendererStaticValues;

float VerticalViewPosition(Vec2 position) {
  auto* place = LocalSceneManager::Find();
  if (place && place->cameraController) return place->cameraController->WorldToClosestFloorportPoint(position).y;
  auto* camera = Camera::Main();  // scenes that aren't places have no storeys
  return camera ? camera->WorldToViewport(position).y : 0;
}

}  // namespace

int SortedRendererCalculator::GetSortingLayerValue(float verticalViewPosition) {
  static const auto names = [] {
    std::array<std::string, Values::SortingLayerRangeCount + 1> made;
    for (size_t i = 0; i < made.size(); ++i) made[i] = Values::SortingLayerRangePrefix + ("0" + std::to_string(i));
    return made;
  }();
  // With five names, a height of 0.5 gives floor(2.5) = 2. A height of 0 gives one more than the
  // last index, so the clamp is needed even within the storey.
  const float fromTop = (1 - verticalViewPosition) * names.size();
  return SortingLayers::Find(names[static_cast<int>(Clamp(std::floor(fromTop), 0, Values::SortingLayerRangeCount))]);
}

int SortedRendererCalculator::GetSortingOrder(float verticalViewPosition) {
  constexpr float range = sortingLayerRangeDimension;
  // A float quotient would be rounded up at the storey's upper edge. Things there would be drawn too far in front.
  const float ranges = static_cast<float>(std::trunc(static_cast<double>(verticalViewPosition) / range));
  // At height 1, `ranges` is 4, so the rest nearly fills the range and the level is 0. Below the
  // storey the rest is negative, and the clamp keeps the highest level.
  const float rest = verticalViewPosition - range * ranges;
  const float level = Clamp(std::floor((1 - rest / range) * Values::SortingOrderLevelCount), 0, Values::SortingOrderLevelCount);
  return static_cast<int>(level) * Values::SortingOrderDistancePerLevel;
}

SortedRendererCoordinates SortedRendererCalculator::GetSortingCoordinatesInLocation(Vec2 position) {
  const float v = VerticalViewPosition(position);
  return {GetSortingLayerValue(v), GetSortingOrder(v)};
}

int SortedRendererCalculator::GetAreaSortingOrderRange(const Bounds& bounds) {
  // The lower edge can have the smaller order if the edges are in different shares: heights 0.15
  // and 0.25 give about 0.25 and 0.75 of the levels.
  return std::abs(GetSortingOrder(VerticalViewPosition(bounds.min.XY())) -
                  GetSortingOrder(VerticalViewPosition(bounds.max.XY())));
}

}  // namespace QX::Vesk::Core
