#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Keeps all friends of the title screen in view on a portrait screen. The view then shows more sky, and the logo is larger.
class StartSceneCamera : public Component {
  DESCRIBED(StartSceneCamera, Component, "QX.Vesk.Core.StartSceneCamera")
 public:
  void Awake() override;
  void Update() override { Fit(); }

 private:
  void Fit();

  Ref<Camera> camera;
  Ref<SceneObject> sky, logo;               ///< the sky's origin must be at its lower edge
  std::vector<Ref<SceneObject>> logoPlaces;   ///< points that move up with the logo
  std::vector<Ref<SceneObject>> cameraPlaces;  ///< points to which the opening animation moves the camera
  float halfWidth = 7.2f;                   ///< half the width that is always in view, in units
  float usualSize = 0, moreSky = 0;
  Vec3 skyScale, logoScale;
};

}  // namespace QX::Vesk::Core
