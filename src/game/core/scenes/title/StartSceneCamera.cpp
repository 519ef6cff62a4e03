/*
 * Enlarges the view on narrow screens and moves the logo and the camera's points along. Positions
 * change by the difference since the last call, while size and scales are worked out from the
 * values that Awake stored, so repeated calls don't add up.
 */
#include "game/core/scenes/title/StartSceneCamera.h"

#include <algorithm>

namespace QX::Vesk::Core {

void StartSceneCamera::Describe(Description& d) {
  Component::Describe(d);
  d("camera", camera)("sky", sky)("logo", logo)("logoPlaces", logoPlaces)("cameraPlaces", cameraPlaces)("halfWidth", halfWidth);
}

void StartSceneCamera::Awake() {
  usualSize = camera->size;
  skyScale = sky->LocalScale();
  logoScale = logo->LocalScale();
  Fit();
}

void StartSceneCamera::Fit() {
  // With halfWidth 7.2, an aspect of 0.5 needs a size of 14.4; if the usual size is 5, that is 9.4
  // more. Wide screens get 0.
  const float wanted = std::max(0.0f, halfWidth / camera->Aspect() - usualSize);
  if (wanted == moreSky) return;
  // The view only grows upwards, or it would show the end of the ground.
  const Vec3 up(0, wanted - moreSky, 0);
  moreSky = wanted;
  camera->size = usualSize + moreSky;
  camera->Owner().SetPosition(camera->Position() + up);
  for (const auto& place : cameraPlaces) place->SetPosition(place->Position() + up);
  logo->SetPosition(logo->Position() + up);
  for (const auto& place : logoPlaces) place->SetPosition(place->Position() + up);
  logo->SetLocalScale(logoScale * std::min(1.35f, 1 + moreSky / 20));
  // The top edge rises by twice moreSky, once for the size and once for the camera's move. This
  // counts on a usual view centred at height 0.
  const float skyHeight = usualSize - sky->Position().y;
  sky->SetLocalScale({skyScale.x, skyScale.y * (1 + 2 * moreSky / skyHeight), skyScale.z});
}

}  // namespace QX::Vesk::Core
