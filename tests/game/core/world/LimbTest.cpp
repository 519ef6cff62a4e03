/*
 * Checks how an arm swings behind a moving body and how it turns to the angle of the body's pose.
 * Move() shifts the body step by step, AnimalLimpManager hands the pose to its limbs, and the
 * tests read the arm's local angle in degrees, mostly after 60 steps, when it has settled.
 */
#include "app/Modules.h"
#include "engine/play/Stage.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalLimpMovement.h"

#include <gtest/gtest.h>

namespace QX::Vesk::Core {
namespace {

/// A right arm that swings freely between 200 and 340 degrees.
struct LimbTest : testing::Test {
  LimbTest() {
    RegisterGame();
    body = stage.AddJson(R"({"name": "Body", "AnimalLimpManager": {"limps": ["Arm", "Leg"], "rightArm": "Arm"}, "children": [
        {"name": "Arm", "turn": 280, "AnimalLimpMovement": {"referenceBody": "..", "moveSpeedFactor": 10,
         "lockedSitRotation": 300, "lockedReachItemRotation": 310, "swimRotation": 350,
         "dragLimits": {"lowerBoundAngle": 200, "upperBoundAngle": 340, "defaultAngle": 280, "moveLeftLimit": 335,
                        "moveRightLimit": 215, "moveUpLimit": 325, "moveDownLimit": 45}}},
        {"name": "Leg", "turn": 270, "AnimalLimpMovement": {"referenceBody": ".."}}]})");
    manager = body->Get<AnimalLimpManager>();
    manager->Initialize();
    arm = body->Find("Arm")->Get<AnimalLimpMovement>();
    stage.Step(60);
  }
  float Angle() const { return arm->Owner().LocalAngle(); }
  // The distance is per step, not per second. Move({}) leaves the body in place and just gives the
  // arm time to settle.
  float Move(Vec2 by, int steps = 60) {
    for (int i = 0; i < steps; ++i) {
      body->Move(Vec3(by));
      stage.Step();
    }
    return Angle();
  }
  Stage stage;
  SceneObject* body;
  AnimalLimpManager* manager;
  AnimalLimpMovement* arm;
};

TEST_F(LimbTest, AnArmTrailsBehindWithinItsLimits) {
  EXPECT_NEAR(Angle(), 280, 0.5f);
  EXPECT_NEAR(Move({0, 0.2f}), 270, 0.5f);    // the body moves up, so the arm hangs down
  EXPECT_NEAR(Move({-0.2f, 0}), 335, 0.5f);
  EXPECT_NEAR(Move({0.2f, 0}), 215, 0.5f);
  EXPECT_NEAR(Move({0, -0.2f}), 45, 0.5f);
  // The arm points against the movement: up and left gives the direction (0.2, -0.2), which is 315
  // degrees. Straight left would give 360, but moveLeftLimit holds it at 335.
  EXPECT_NEAR(Move({-0.2f, 0.2f}), 315, 0.5f);
  EXPECT_NEAR(Move({0.2f, -0.2f}), 45, 0.5f);  // as much down as to the right: down counts
  EXPECT_NEAR(Move({0.05f, 0}), 280, 0.5f);    // too slow, so the arm returns to rest
}

TEST_F(LimbTest, AnArmTurnsAFifthOfTheWayEachStep) {
  manager->SetPose(AnimalPose::Sit);
  stage.Step();
  // From 280 to 300, a fifth of 20 is 4, then a fifth of the remaining 16 is 3.2.
  EXPECT_NEAR(Angle(), 284, 0.1f);
  stage.Step();
  EXPECT_NEAR(Angle(), 287.2f, 0.1f);
}

TEST_F(LimbTest, AnArmTakesThePoseOfTheBody) {
  manager->SetPose(AnimalPose::Sit);
  // A free arm would be pulled to 215 by this movement; the locked one keeps its angle for
  // sitting.
  EXPECT_NEAR(Move({0.2f, 0}), 300, 0.5f);
  EXPECT_FALSE(body->Find("Leg")->Get<AnimalLimpMovement>()->Locked());  // without an angle for sitting, the leg swings freely
  manager->SetPose(AnimalPose::Stand);
  EXPECT_NEAR(Move({}), 325, 0.5f);
  manager->SetPose(AnimalPose::LockedNormal);
  EXPECT_NEAR(Move({0.2f, 0}), 280, 0.5f);
  manager->SetPose(AnimalPose::RightArmLocked, 30);
  // The angle passed with the pose is used as it is, even outside the arm's limits of 200 to 340.
  EXPECT_NEAR(Move({0.2f, 0}), 30, 0.5f);
  manager->SetPose(AnimalPose::Swim);
  float least = 360, most = 0;
  for (int i = 0; i < 240; ++i) {
    stage.Step();
    // The arm starts at 30 degrees, so the first steps would make the least angle small without
    // any swinging.
    if (i < 60) continue;
    least = std::min(least, Angle());
    most = std::max(most, Angle());
  }
  EXPECT_LT(least, 290);
  EXPECT_GT(most, 340);
  manager->SetPose(AnimalPose::Normal);
  EXPECT_NEAR(Move({}), 280, 0.5f);
}

TEST_F(LimbTest, AnArmReachesForHalfASecond) {
  arm->ReachItem();
  stage.Run(0.45f);
  EXPECT_NEAR(Angle(), 310, 0.5f);
  // 1.05 seconds after the reach began, the arm is back at rest.
  stage.Run(0.6f);
  EXPECT_NEAR(Angle(), 280, 0.5f);
}

}  // namespace
}  // namespace QX::Vesk::Core
