#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Keeps all friends of the title in view on an upright screen: it sees more sky there, and the logo hangs higher, and larger.
class StartSceneCamera : public Component {
  DESCRIBED(StartSceneCamera, Component, "QX.Vesk.Core.StartSceneCamera")
 public:
  void Awake() override;
  void Update() override { Fit(); }

 private:
  void Fit();

  Ref<Camera> camera;
  Ref<SceneObject> sky, logo;               ///< the sky stands on its lower edge
  std::vector<Ref<SceneObject>> logoPlaces;   ///< go up with the logo
  std::vector<Ref<SceneObject>> cameraPlaces; ///< where an opening moves the camera
  float halfWidth = 7.2f;                   ///< always in view
  float usualSize = 0, moreSky = 0;
  Vec3 skyScale, logoScale;
};

}  // namespace QX::Vesk::Core
