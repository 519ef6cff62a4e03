/*
 * Registers the camera with QXRaycaster from Start until OnDestroy, and describes its settings by
 * name.
 */
#include "common/touch/QXRaycastCamera.h"

#include "common/touch/QXRaycaster.h"

namespace QXCommon {

const EnumInfo& EnumOf(QXRaycastMode) {
  // Repeats the names and numbers of the enum in the header, so both must be changed together.
  static const EnumInfo info("QXRaycastMode", {{"Raycast2D", 20}, {"Raycast2DSorted", 21}, {"Raycast3D", 30}});
  return info;
}

void QXRaycastCamera::Describe(Description& d) {
  Component::Describe(d);
  d("rayDistance", rayDistance)("mask", mask)("blockedByUI", blockedByUI)("debugRay", debugRay)
   ("debugColor", debugColor)("raycastMode", raycastMode);
}

void QXRaycastCamera::Start() { QXRaycaster::AddRaycastCamera(this); }
void QXRaycastCamera::OnDestroy() { QXRaycaster::RemoveRaycastCamera(this); }

}  // namespace QXCommon
