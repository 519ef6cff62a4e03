#pragma once
#include <memory>

#include "engine/drawing/Camera.h"
#include "common/Prelude.h"

namespace engine { class TextureRenderer; }

namespace QX::Vesk::Core {

class EffectController;
class QuorraFloor2PrinterArea;

/// Takes photos of what `pictureCamera` sees, and prints them.
class QuorraFloor2Camera : public Component {
  DESCRIBED(QuorraFloor2Camera, Component, "QX.Vesk.Quorra.QuorraFloor2Camera")
 public:
  int width = 192, height = 192;            ///< size of a photo in pixels
  std::shared_ptr<Texture> screenCapture;   ///< the texture that `pictureCamera` draws to
  Ref<QuorraFloor2PrinterArea> printer;
  Ref<EffectController> effect;             ///< the flash
  Ref<Camera> pictureCamera;
  Ref<TextureRenderer> viewfinder;          ///< shows what `pictureCamera` sees; may be null

  void TakePicture();                       ///< prints a photo in the next LateUpdate if the printer is ready
  void Awake() override;
  void LateUpdate() override;

 private:
  bool takePic = false;
};

/// Switches a camera off while the renderer on this object is out of view.
class QuorraFloor2CameraCulling : public Component {
  DESCRIBED(QuorraFloor2CameraCulling, Component, "QX.Vesk.Quorra.QuorraFloor2CameraCulling")
 public:
  Ref<Camera> CameraPicture;
  void Update() override;

 private:
  bool wasSeen = false;
};

}  // namespace QX::Vesk::Core
