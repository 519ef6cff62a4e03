#include "game/core/scenes/map/MapTitle.h"

#include "game/core/scenes/map/PortraitSpot.h"
#include "game/core/scenes/map/SharedOstrelCamera.h"

namespace QX::Vesk::Core {

void MapTitle::Describe(Description& d) { Component::Describe(d); }

void MapTitle::Awake() {
  usualPlace = Owner().LocalPosition();
  usualScale = Owner().LocalScale();
  Fit();
}

void MapTitle::Fit() {
  constexpr float Rise = 4;  // a view of double height moves the title up by this many units, times its usual scale
  // On portrait screens: the title's scale, its distance from the upper edge and its shift to the right, in units.
  constexpr float OnPortrait = 1.25f, BelowTop = 4.2f, BesideButton = 0.8f;
  const float seen = SharedOstrelCamera::NormalSize();
  if (seen == fittedTo) return;
  fittedTo = seen;
  const bool isPortrait = PortraitSpot::IsPortrait();
  const float size = isPortrait ? OnPortrait : seen / SharedOstrelCamera::CAMERA_NORMAL_HALF_HEIGHT;
  Owner().SetLocalScale({usualScale.x * size, usualScale.y * size, usualScale.z});
  Owner().SetLocalPosition({usualPlace.x + (isPortrait ? BesideButton : 0), isPortrait ? seen - BelowTop : usualPlace.y + Rise * usualScale.y * (size - 1), usualPlace.z});
}

}  // namespace QX::Vesk::Core
