#pragma once
#include <vector>

#include "common/touch/QXRaycastReceiver.h"

namespace engine { class Camera; }

namespace QXCommon {

enum class QXDragModeType {
  MoveTransform = 0,
  MovePhysics = 1,      ///< sets the velocity of the object's body, which flies on when it is let go
  RotateTransform = 2,  ///< turns the object in place while the finger circles around it
  RotatePhysics = 3,
  Idle = 4,             ///< raises OnDragStart and OnDragEnd, but leaves the object where it is
};
const EnumInfo& EnumOf(QXDragModeType);

/// The point of a dragged object that is kept under the finger, in place of the object's origin.
struct QXDragCustomPivot {
  bool enabled = false;
  Vec3 pivot;  ///< units from the origin; turned with the object, but not scaled
  void Describe(Description& d);
};

struct QXDragSettings {
  static constexpr float constSpeedMultiplier = 10;

  QXDragModeType dragModeType = QXDragModeType::MoveTransform;  ///< to change it in a running game, call QXDrag::SetMode
  /// Fingers that touch one of these receivers drag the object. If empty, the object's own receiver is used.
  std::vector<Ref<QXRaycastReceiver>> raycastReceivers;
  bool autoStartStop = true;                  ///< if false, only StartDragging and StopDragging start and stop a drag
  bool keepInitialTouchScreenOffset = false;  ///< the object keeps its distance from the finger, and doesn't jump under it
  QXDragCustomPivot customPivot;
  bool alignWithSurfaceNormals = false;
  Ref<Camera> raycastCamera;                  ///< null: the main camera
  float startDistanceThreshold = 0;           ///< centimetres on the screen that a finger must move before the drag starts
  float moveSpeed = 1;                        ///< in each step, the object covers this many sixths of the way to the finger
  float rotationSpeed = 0.2f;
  float maxReleaseSpeed = 50;
  float maxReleaseAngularSpeed = 30;
  int maxTouches = 4;

  void Describe(Description& d);
};

}  // namespace QXCommon
