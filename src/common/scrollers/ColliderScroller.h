#pragma once
#include <optional>

#include "common/scrollers/Scroller.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QXCommon {

/// Scrolls an object of the world, as large as its 3D box collider, through what the camera sees.
class ColliderScroller : public Component {
  DESCRIBED(ColliderScroller, Component, "QXCommon.ColliderScroller")
 public:
  Ref<Camera> camera;  ///< empty: the main one

  Bounds GetScreenBounds() const;
  Vec3 GetWorldPosition(Vec2 screen) const;  ///< at the depth of the object

  void Start() override;
  void Update() override;
  void OnDisable() override;  ///< lets go

 private:
  std::optional<Scroller> scroller;
  std::optional<int> finger;
  Vec2 lastPosition;
};

}  // namespace QXCommon
