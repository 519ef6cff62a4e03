#include "game/core/world/CameraController.h"

#include "engine/drawing/Camera.h"

namespace QX::Vesk::Core {

void CameraController::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("MainCamera", MainCamera);
}

void CameraController::SetCameraPosition(Vec2 position, std::optional<int>) {
  SceneObject& rig = Component::Owner();
  rig.SetPosition(Vec2{position.x, rig.Position().y});
}

Vec2 CameraController::WorldToClosestFloorportPoint(Vec2 point) const {
  return MainCamera ? MainCamera->WorldToViewport({point, 0}).XY() : Vec2{};
}

void CameraController::AddDynamicTarget(ItemDraggable*) {}
void CameraController::RemoveDynamicTarget(ItemDraggable*) {}

}  // namespace QX::Vesk::Core
