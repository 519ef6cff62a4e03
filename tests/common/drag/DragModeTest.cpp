/*
 * Checks how a dragged thing moves or turns in the different drag modes, and what its body does
 * after the release. Some tests move a finger over the stage; others call `StartDragging` and
 * `StopDragging` directly, to set a body's speed in between. The physics modes switch gravity off
 * during a drag. They must restore the old value and limit the speed and spin when the drag ends.
 */
#include <cmath>

#include "DragTest.h"
#include "common/drag/QXDrag3D.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {
namespace {

struct DragModeTest : DragTest {
  /// Moves the finger along a circle around the world's origin.
  void Circle(float degrees) {
    // The finger stays 3 units from the origin and moves 3 degrees at a time. It must already be
    // down at At(3), or the first move would be a jump.
    for (float a = 0; a <= degrees; a += 3) stage.MoveTo(At(std::cos(a * DegToRad) * 3, std::sin(a * DegToRad) * 3));
  }
};

TEST_F(DragModeTest, ThingsFollowTheFingerAtTheirSpeed) {
  // A thing covers moveSpeed / 6 of the remaining way in a step, but at most all of it. Of 12
  // units, a speed of 1 gives 12 / 6 = 2, and 9 still gives 12.
  struct { float moveSpeed, first; } cases[]{{1, 2}, {3, 6}, {6, 12}, {9, 12}};
  for (auto& c : cases) {
    QXDrag2D* drag = AddThing("Snail", {-6, 0});
    drag->settings.moveSpeed = c.moveSpeed;
    stage.Press(At(-6));
    stage.MoveTo(At(6));
    EXPECT_NEAR(drag->Position().x, -6 + c.first, 0.001f);
    stage.Release();
    DestroyNow(&drag->Owner());
  }
}

TEST_F(DragModeTest, AReleasedBodyFliesOnAndFalls) {
  QXDrag2D* drag = AddThing("Ball", {-7, 0}, true);
  auto* body = drag->Get<Body2D>();
  body->gravityScale = 2;
  drag->SetMode(QXDragModeType::MovePhysics);
  stage.Press(At(-7));
  EXPECT_EQ(body->gravityScale, 0);
  stage.Run(2);  // long enough for the body to fall asleep
  const float held = drag->Position().y;
  stage.Release();
  stage.Run(0.5f);
  // Falling shows that the release both restores gravity and wakes the body.
  EXPECT_LT(drag->Position().y, held - 1);

  drag->Owner().SetPosition(Vec3{-7, 0});
  // Removes the speed of the fall, which would otherwise remain after the body is put back.
  body->SetVelocity({});
  stage.Press(At(-7));
  for (float x = -7; x <= -4; ++x) stage.MoveTo(At(x));  // 60 units a second, limited to 50
  stage.Release();
  EXPECT_NEAR(body->Velocity().x, 50, 1);
  EXPECT_EQ(body->gravityScale, 2);
  // Six steps at 50 units a second are 6 * 50 / 60 = 5 units, which takes the ball from about -4
  // to 1.
  stage.Step(6);
  EXPECT_GT(drag->Position().x, 0);
}

TEST_F(DragModeTest, ReleaseLimitsTheSpin) {
  // The spin is limited to 30 in both directions and keeps its sign; a smaller one stays as it is.
  for (auto [before, after] : {std::pair{-45.0f, -30.0f}, {45.0f, 30.0f}, {20.0f, 20.0f}}) {
    QXDrag2D* drag = AddThing("Wheel", {0, 0}, true);
    drag->SetMode(QXDragModeType::RotatePhysics);
    drag->StartDragging();
    drag->Get<Body2D>()->SetSpin(before);
    drag->StopDragging();
    EXPECT_NEAR(drag->Get<Body2D>()->Spin(), after, 0.01f);
    DestroyNow(&drag->Owner());
  }
}

TEST_F(DragModeTest, ChangingTheModeDuringADragKeepsGravity) {
  QXDrag2D* drag = AddThing("Ball", {}, true);
  auto* body = drag->Get<Body2D>();
  drag->SetMode(QXDragModeType::MovePhysics);
  drag->StartDragging();
  drag->SetMode(QXDragModeType::MoveTransform);
  EXPECT_EQ(body->gravityScale, 1);
  // Entering the physics mode again in the same drag must remember the restored gravity of 1. If
  // it remembered 0, the ball would float after the drag.
  drag->SetMode(QXDragModeType::MovePhysics);
  drag->StopDragging();
  EXPECT_EQ(body->gravityScale, 1);
}

TEST_F(DragModeTest, ThingsTurnWithACirclingFinger) {
  QXDrag2D* drag = AddThing("Wheel");
  // The collider reaches 3.5 units from the centre, so a finger at a distance of 3 touches it.
  drag->Get<BoxCollider2D>()->size = {7, 7};
  drag->SetMode(QXDragModeType::RotateTransform);
  stage.Press(At(3));
  Circle(360);
  // With the default rotation speed the thing turns by a fifth of the finger's way: 360 / 5 = 72.
  EXPECT_NEAR(drag->Owner().Angle(), 72, 0.5f);
  ExpectNear(drag->Position(), {0, 0});
  stage.Release();
  stage.Press(At(0, 3));  // a new touch doesn't turn the thing
  stage.Step(3);
  EXPECT_NEAR(drag->Owner().Angle(), 72, 0.5f);
}

TEST_F(DragModeTest, BodiesTurnWithACirclingFinger) {
  QXDrag2D* drag = AddThing("Wheel", {}, true);
  drag->Get<BoxCollider2D>()->size = {7, 7};
  drag->settings.rotationSpeed = 1;
  drag->SetMode(QXDragModeType::RotatePhysics);
  stage.Press(At(3));
  Circle(90);
  EXPECT_GT(drag->Get<Body2D>()->Spin(), 10);
  const float angle = drag->Owner().Angle();
  EXPECT_GT(angle, 1);
  stage.Release();
  stage.Step(10);
  // The body keeps its spin after the release, so it turns further without a finger.
  EXPECT_GT(drag->Owner().Angle(), angle);
}

TEST_F(DragModeTest, IdleDragModeOnlyRaisesEvents) {
  QXDrag2D* drag = AddThing("Bell");
  drag->SetMode(QXDragModeType::Idle);
  auto* heard = stage.Add("Listener")->Add<DragListener>();
  heard->Hear(drag);
  stage.Drag(At(0), At(3));
  EXPECT_EQ(heard->starts + heard->ends, 2);
  EXPECT_EQ(heard->steps, 0);
  ExpectNear(drag->Position(), {0, 0});
}

TEST_F(DragModeTest, ThingsFaceTheSurface) {
  QXDrag2D* drag = AddThing("Tile");
  drag->settings.alignWithSurfaceNormals = true;
  plane->Owner().SetRotation(Quaternion::Euler({0, 140, 0}));
  stage.Press(At(0));
  // Leaves time to finish the turn, as only the final direction is checked.
  stage.Run(1);
  ExpectNear(drag->Owner().Forward(), -plane->Owner().Forward(), 0.01f);
}

TEST_F(DragModeTest, ReleaseLimitsTheSpeedOf3DBodies) {
  SceneObject* o = stage.Add("Rocket");
  o->Add<BoxCollider3D>();
  o->Add<QXRaycastReceiver>();
  auto* body = o->Add<Body3D>();
  auto* drag = o->Add<QXDrag3D>();
  drag->SetMode(QXDragModeType::MovePhysics);
  drag->StartDragging();
  EXPECT_FALSE(body->useGravity);
  // The length of this velocity is 80. Limiting it to 50 scales both parts by 50 / 80, to 30 and
  // 40, so the direction is kept. Limiting each axis on its own would give {0, 48, 50}.
  body->velocity = {0, 48, 64};
  body->spin = {0, 0, 60};
  drag->StopDragging();
  ExpectNear(body->velocity, {0, 30, 40});
  ExpectNear(body->spin, {0, 0, 30});
  EXPECT_TRUE(body->useGravity);
}

}  // namespace
}  // namespace QXCommon
