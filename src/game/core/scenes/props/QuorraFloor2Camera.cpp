/*
 * Draws a camera's view into a texture that the viewfinder shares, and turns it into a printed
 * photo on request. TakePicture() only sets a flag and gives feedback; LateUpdate() consumes the
 * flag and passes the captured image to the printer. A second component switches a camera on and
 * off as a renderer comes into view and leaves it.
 */
#include "game/core/scenes/props/QuorraFloor2Camera.h"

#include "engine/drawing/PictureRenderer.h"
#include "game/core/scenes/props/QuorraFloor2PrinterArea.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/Screenshot.h"

namespace QX::Vesk::Core {

void QuorraFloor2Camera::Describe(Description& d) {
  Component::Describe(d);
  d("width", width)("height", height)("printer", printer)("effect", effect)("pictureCamera", pictureCamera)("viewfinder", viewfinder);
  d("TakePicture", &QuorraFloor2Camera::TakePicture);
}

void QuorraFloor2Camera::Awake() {
  screenCapture = Texture::Create(width, height);
  if (pictureCamera) pictureCamera->target = screenCapture;
  if (viewfinder) viewfinder->texture = screenCapture;
}

void QuorraFloor2Camera::TakePicture() {
  // The camera may be off, for example through a QuorraFloor2CameraCulling that refers to it.
  if (pictureCamera) pictureCamera->SetEnabled(true);
  takePic = true;
  if (effect) effect->Play(0);
  PlaceSounds::Play("Item_Picture_Snapshot", Owner());
}

void QuorraFloor2Camera::LateUpdate() {
  // The exchange clears the request even if the printer can't take it, so a photo taken while it
  // is busy is dropped instead of being printed later.
  if (!std::exchange(takePic, false) || !printer || !pictureCamera || !printer->CanPrint()) return;
  printer->Print(Screenshot::CaptureScreen(screenCapture->Width(), screenCapture->Height(), *pictureCamera, TextureFormat::RGB24));
}

void QuorraFloor2CameraCulling::Describe(Description& d) {
  Component::Describe(d);
  d("CameraPicture", CameraPicture);
}

void QuorraFloor2CameraCulling::Update() {
  const auto* prop = Get<Renderer>();
  const bool seen = prop && prop->IsSeen();
  // Acts only when the visibility changes, so it doesn't undo in each step what TakePicture() has
  // switched on.
  if (std::exchange(wasSeen, seen) != seen && CameraPicture) CameraPicture->SetEnabled(seen);
}

}  // namespace QX::Vesk::Core
