/*
 * Swaps the object's look when the screen changes between landscape and portrait format, and puts
 * the old look back later.
 */
#include "game/core/scenes/map/PortraitSpot.h"

#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"

namespace QX::Vesk::Core {

void PortraitSpot::Describe(Description& d) {
  Component::Describe(d);
  d("at", at)("scale", scale)("picture", picture);
}

bool PortraitSpot::IsPortrait() { return Screen::Height() > Screen::Width(); }

void PortraitSpot::Update() {
  // `usual` is set only in portrait format, so equal values mean that the format hasn't changed.
  if (IsPortrait() == usual.has_value()) return;
  SceneObject& object = Owner();
  auto* renderer = picture ? Get<PictureRenderer>() : nullptr;
  if (!usual) {
    // The look is stored before the changes below, which keep its z.
    usual = {object.LocalPosition(), object.LocalScale(), renderer ? renderer->picture : nullptr};
    object.SetLocalPosition({at.x, at.y, usual->at.z});
    if (scale) object.SetLocalScale({scale, scale, 1});
    if (renderer) renderer->picture = picture;
  } else {
    object.SetLocalPosition(usual->at);
    if (scale) object.SetLocalScale(usual->scale);
    if (renderer) renderer->picture = usual->picture;
    usual.reset();
  }
}

}  // namespace QX::Vesk::Core
