#pragma once
#include <optional>

#include "engine/objects/Event.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace engine { class Camera; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// The place's camera.
class CameraController : public SaveableObjectStatic {
  DESCRIBED(CameraController, SaveableObjectStatic, "QX.Vesk.Core.CameraController")
 public:
  Ref<Camera> MainCamera;
  Event<> OnTryingToMoveCameraFloor;
  void SetCameraPosition(Vec2 position, std::optional<int> floorIndex = {});
  Vec2 WorldToClosestFloorportPoint(Vec2 point) const;
  /// The view follows a dragged thing to the edges.
  void AddDynamicTarget(ItemDraggable* target);
  void RemoveDynamicTarget(ItemDraggable* target);
  void LockCameraMovement() {}
  void UnlockCameraMovement() {}
};

}  // namespace QX::Vesk::Core
