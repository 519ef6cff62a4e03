#pragma once
#include <vector>

#include "common/touch/QXRaycastReceiver.h"

namespace engine { class Camera; }

namespace QXCommon {

enum class QXDragModeType {
  MoveTransform = 0,
  MovePhysics = 1,      ///< with the speed of a body, which flies on when let go
  RotateTransform = 2,  ///< turns in place as the finger circles
  RotatePhysics = 3,
  Idle = 4,             ///< hears everything and stays where it is
};
const EnumInfo& EnumOf(QXDragModeType);

/// The point of a thing that shall lie under the finger, instead of its middle.
struct QXDragCustomPivot {
  bool enabled = false;
  Vec3 pivot;  ///< turns with the object, but isn't scaled
  void Describe(Description& d);
};

struct QXDragSettings {
  static constexpr float constSpeedMultiplier = 10;

  QXDragModeType dragModeType = QXDragModeType::MoveTransform;  ///< while playing, change it with SetMode
  std::vector<Ref<QXRaycastReceiver>> raycastReceivers;  ///< whose touches drag; empty: the object's own
  bool autoStartStop = true;                  ///< with the finger's movement and its lift
  bool keepInitialTouchScreenOffset = false;  ///< instead of jumping under the finger
  QXDragCustomPivot customPivot;
  bool alignWithSurfaceNormals = false;
  Ref<Camera> raycastCamera;                  ///< empty: the main one
  float startDistanceThreshold = 0;           ///< centimetres of screen; 0 starts at once
  float moveSpeed = 1;                        ///< a 6th of the way each step; with 6 it sticks to the finger
  float rotationSpeed = 0.2f;
  float maxReleaseSpeed = 50;
  float maxReleaseAngularSpeed = 30;
  int maxTouches = 4;

  void Describe(Description& d);
};

}  // namespace QXCommon
