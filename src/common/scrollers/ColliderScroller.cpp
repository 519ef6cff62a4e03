/*
 * Moves its object by what a Scroller calculates from one finger. Start measures the view and the
 * collider in world units, and Update feeds the finger's world position to the scroller and
 * applies the returned step. Without a camera or collider in Start, the scroller stays empty and
 * Update does nothing.
 */
#include "common/scrollers/ColliderScroller.h"

#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Physics3D.h"
#include "engine/platform/Input.h"
#include "engine/time/Time.h"

namespace QXCommon {

void ColliderScroller::Describe(Description& d) {
  Component::Describe(d);
  d("camera", camera);
}

Bounds ColliderScroller::GetScreenBounds() const {
  Bounds bounds;
  for (Vec3 corner : {Vec3{0, 0}, Vec3{1, 1}}) {
    corner = camera->ViewportToWorld(corner);
    bounds.Add({corner.XY(), Position().z});
  }
  return bounds;
}

Vec3 ColliderScroller::GetWorldPosition(Vec2 screen) const {
  return {camera->ScreenToWorld(screen).XY(), Position().z};
}

void ColliderScroller::Start() {
  if (!camera) camera = Camera::Main();
  const auto* outline = Get<BoxCollider3D>();
  if (!camera || !outline) return Log::Error(Path() + ": ColliderScroller: needs a camera and a BoxCollider3D");
  // Both bounds are measured just once. The scroller then moves its own copy of the object's
  // bounds, so it doesn't notice if other code moves the object or the camera.
  scroller.emplace(GetScreenBounds(), outline->WorldBounds(), 30, 30);
}

void ColliderScroller::Update() {
  if (!scroller || !camera) return;
  for (const Touch& touch : Input::Touches()) {
    // The first finger to come down is followed until it is lifted, and others are skipped. While
    // no finger is stored, the next line skips every touch.
    if (touch.phase == TouchPhase::Began && !finger) finger = touch.finger;
    if (finger != touch.finger) continue;
    lastPosition = touch.position;
    if (touch.phase == TouchPhase::Began) scroller->DoTouch(GetWorldPosition(lastPosition).XY());
    if (touch.phase != TouchPhase::Ended && touch.phase != TouchPhase::Canceled) continue;
    scroller->DoUntouch();
    finger.reset();
  }
  // Runs without a finger too, as the object may still slide or spring back.
  Owner().Move(scroller->DoUpdate(GetWorldPosition(lastPosition).XY(), Time::SmoothDelta()));
}

void ColliderScroller::OnDisable() {
  // A finger is only stored once the scroller exists, so this access is valid.
  if (finger) scroller->DoUntouch();
  finger.reset();  // a disabled component doesn't notice that the finger is lifted
}

}  // namespace QXCommon
