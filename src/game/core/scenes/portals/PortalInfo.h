#pragma once
#include "engine/objects/SceneObject.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Where a sign on the hub map leads to, and where the camera dives in.
struct PortalInfo {
  int sceneId = 0;  ///< location id
  Ref<SceneObject> zoomInPoint;
  int SceneID() const { return sceneId; }
  Vec3 ZoomInPosition() const { return zoomInPoint ? zoomInPoint->Position() : Vec3{}; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
