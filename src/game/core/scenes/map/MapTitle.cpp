#include "game/core/scenes/map/MapTitle.h"

#include <algorithm>

#include "game/core/scenes/map/SharedOstrelCamera.h"

namespace QX::Vesk::Core {

void MapTitle::Describe(Description& d) { Component::Describe(d); }

void MapTitle::Awake() {
  usualPlace = Owner().LocalPosition();
  usualScale = Owner().LocalScale();
  Fit();
}

void MapTitle::Fit() {
  constexpr float Largest = 2.5f, Rise = 4;  // above balloons and signs
  const float wanted = std::min(Largest, SharedOstrelCamera::NormalSize() / SharedOstrelCamera::CAMERA_NORMAL_FOV);
  if (wanted == size) return;
  size = wanted;
  Owner().SetLocalScale({usualScale.x * size, usualScale.y * size, usualScale.z});
  Owner().SetLocalPosition(usualPlace + Vec3(0, Rise * usualScale.y * (size - 1), 0));
}

}  // namespace QX::Vesk::Core
