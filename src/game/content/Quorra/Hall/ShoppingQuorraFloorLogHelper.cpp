/*
 * Subscribes to the camera's floor signal in Awake() and logs an area name for each floor that it
 * reports.
 */
#include "game/content/Quorra/Hall/ShoppingQuorraFloorLogHelper.h"

#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Quorra {

void ShoppingQuorraFloorLogHelper::Describe(Description& d) {
  Component::Describe(d);
  d("camera", camera);
}

void ShoppingQuorraFloorLogHelper::Awake() {
  if (camera) camera->OnMoveToFloorFInish.AddOnce(this, &ShoppingQuorraFloorLogHelper::OnFloorReached);
}

void ShoppingQuorraFloorLogHelper::OnFloorReached(int floorIndex) {
  // The index counts from 0, so index 2 is logged as "ShoppingQuorra Floor 3".
  VeskAnalyticsHelper::LogEnterArea("ShoppingQuorra Floor " + std::to_string(floorIndex + 1));
}

}  // namespace QX::Vesk::Quorra
