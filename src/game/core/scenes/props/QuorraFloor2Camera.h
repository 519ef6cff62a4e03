#pragma once
#include <memory>

#include "engine/drawing/Camera.h"
#include "common/Prelude.h"

namespace engine { class TextureRenderer; }

namespace QX::Vesk::Core {

class EffectController;
class QuorraFloor2PrinterArea;

/// Takes a picture of what another camera sees, and sends it to the printer. Stands beside that camera.
class QuorraFloor2Camera : public Component {
  DESCRIBED(QuorraFloor2Camera, Component, "QX.Vesk.Quorra.QuorraFloor2Camera")
 public:
  int width = 192, height = 192;            ///< pixels of a photo
  std::shared_ptr<Texture> screenCapture;   ///< what the picture camera draws on; made here
  Ref<QuorraFloor2PrinterArea> printer;
  Ref<EffectController> effect;             ///< the flash
  Ref<Camera> pictureCamera;
  Ref<TextureRenderer> viewfinder;          ///< shows what the photo would show; may be missing

  void TakePicture();                       ///< of the next frame
  void Awake() override;
  void LateUpdate() override;

 private:
  bool takePic = false;
};

/// Beside a renderer: the picture camera draws only while that is on the screen.
class QuorraFloor2CameraCulling : public Component {
  DESCRIBED(QuorraFloor2CameraCulling, Component, "QX.Vesk.Quorra.QuorraFloor2CameraCulling")
 public:
  Ref<Camera> CameraPicture;
  void Update() override;

 private:
  bool wasSeen = false;
};

}  // namespace QX::Vesk::Core
