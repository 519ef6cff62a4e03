#pragma once
#include "engine/objects/SceneObject.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The place to which a portal on the map leads, and the point on which the camera zooms in.
struct PortalInfo {
  int sceneId = 0;  ///< id of the place, such as 10100
  Ref<SceneObject> zoomInPoint;
  int SceneID() const { return sceneId; }
  Vec3 ZoomInPosition() const { return zoomInPoint ? zoomInPoint->Position() : Vec3{}; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
