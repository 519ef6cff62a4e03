/*
 * Lists the drag settings and the mode names for descriptions, each under the name of its field or
 * enum value.
 */
#include "common/drag/QXDragSettings.h"

#include "engine/drawing/Camera.h"

namespace QXCommon {

const EnumInfo& EnumOf(QXDragModeType) {
  // Built once, at the first call. The numbers repeat those of the enum in the header, so a new
  // mode needs an entry in both places.
  static const EnumInfo info("QXDragModeType", {{"MoveTransform", 0}, {"MovePhysics", 1}, {"RotateTransform", 2},
                                                {"RotatePhysics", 3}, {"Idle", 4}});
  return info;
}

void QXDragCustomPivot::Describe(Description& d) { d("enabled", enabled)("pivot", pivot); }

void QXDragSettings::Describe(Description& d) {
  d("dragModeType", dragModeType)("raycastReceivers", raycastReceivers)("autoStartStop", autoStartStop)
   ("keepInitialTouchScreenOffset", keepInitialTouchScreenOffset)("customPivot", customPivot)
   ("alignWithSurfaceNormals", alignWithSurfaceNormals)("raycastCamera", raycastCamera)
   ("startDistanceThreshold", startDistanceThreshold)("moveSpeed", moveSpeed)("rotationSpeed", rotationSpeed)
   ("maxReleaseSpeed", maxReleaseSpeed)("maxReleaseAngularSpeed", maxReleaseAngularSpeed)("maxTouches", maxTouches);
}

}  // namespace QXCommon
