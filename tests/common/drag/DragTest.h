/*
 * Provides the stage, camera and plane that the drag tests share, a way to add draggable things,
 * and a component that counts drag events. Tests give positions in world units, and `At` turns
 * them into the screen positions that the stage's finger methods take.
 */
#pragma once
#include <gtest/gtest.h>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastCamera.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Body2D.h"
#include "engine/play/Stage.h"

namespace QXCommon {

/// Creates a view that is 10 units high, and a plane on which things can be dragged.
struct DragTest : testing::Test {
  DragTest() {
    Camera* camera = stage.AddCamera();
    camera->Owner().Add<QXRaycastCamera>()->raycastMode = QXRaycastMode::Raycast2D;
  }
  /// Adds a square thing, 1 unit wide, that immediately follows the finger.
  QXDrag2D* AddThing(const char* name, Vec3 at = {}, bool withBody = false) {
    SceneObject* o = stage.Add(name, at);
    // The receiver must be there before the `QXDrag2D` is added, which logs an error if it finds
    // none.
    o->Add<BoxCollider2D>();
    o->Add<QXRaycastReceiver>();
    if (withBody) o->Add<Body2D>();
    auto* drag = o->Add<QXDrag2D>();
    // A speed of 6 covers the whole way to the finger in one step, so tests can compare exact
    // positions.
    drag->settings.moveSpeed = 6;
    drag->dragAreaController.dragOnPlane = true;
    drag->dragAreaController.fallbackPlane = plane;
    return drag;
  }
  Vec2 At(float x, float y = 0) { return stage.ScreenPoint({x, y}); }
  static void ExpectNear(Vec3 is, Vec3 wanted, float within = 0.001f) {
    EXPECT_NEAR(is.x, wanted.x, within);
    EXPECT_NEAR(is.y, wanted.y, within);
    EXPECT_NEAR(is.z, wanted.z, within);
  }

  // Must be declared before `plane`, whose initializer already uses the stage.
  Stage stage;
  QXPlane* plane = stage.Add("Plane")->Add<QXPlane>();
};

// Counts the events of the drags it listens to. One listener may hear several drags, whose events
// then add up.
struct DragListener : Component {
  NAMED(DragListener, Component, "DragListener")
 public:
  int starts = 0, steps = 0, ends = 0;
  void Hear(QXDrag* drag) {
    drag->OnDragStart.Add(this, &DragListener::Start);
    drag->OnDragging.Add(this, &DragListener::Go);
    drag->OnDragEnd.Add(this, &DragListener::End);
  }

 private:
  void Start(QXDrag*) { ++starts; }
  void Go(QXDrag*) { ++steps; }
  void End(QXDrag*) { ++ends; }
};

}  // namespace QXCommon
