#pragma once
#include <optional>

#include "common/scrollers/Scroller.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QXCommon {

/// Lets a finger scroll its object through the camera's view. The object is as large as its BoxCollider3D.
class ColliderScroller : public Component {
  DESCRIBED(ColliderScroller, Component, "QXCommon.ColliderScroller")
 public:
  Ref<Camera> camera;  ///< null: the main camera

  Bounds GetScreenBounds() const;
  Vec3 GetWorldPosition(Vec2 screen) const;  ///< returns a point at the object's depth

  void Start() override;
  void Update() override;
  void OnDisable() override;

 private:
  std::optional<Scroller> scroller;
  std::optional<int> finger;
  Vec2 lastPosition;
};

}  // namespace QXCommon
