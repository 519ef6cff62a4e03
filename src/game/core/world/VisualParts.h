#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/SceneObject.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

// Helpers for characters that consist of several pictures. Any of the parts may be null.

inline void Show(const Ref<PictureRenderer>& part, const LatePicture& picture) {
  if (part) part->picture = picture;
}

inline void SetHeight(const Ref<SceneObject>& part, float y) {
  if (!part) return;
  Vec3 place = part->LocalPosition();
  place.y = y;
  part->SetLocalPosition(place);
}

}  // namespace QX::Vesk::Core
