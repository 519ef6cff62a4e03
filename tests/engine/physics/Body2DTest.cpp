/*
 * Runs the 2D simulation in steps of 1/60 second and compares bodies with the results of simple
 * formulas for motion. Bodies get their shape from colliders on their object, and hinges tie them
 * to a point or to another body. Ear components write down the contacts they hear, so a test can
 * check their order and number.
 */
#include "engine/physics/Body2D.h"

#include "PhysicsTest.h"
#include "engine/objects/Registry.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

struct Ear : Component, IContactListener2D {
  NAMED(Ear, Component, "PhysicsTest.Ear")
 public:
  std::string heard;
  void OnContactBegin(Collider2D& mine, Collider2D& other) override { heard += "+" + mine.Name() + "/" + other.Name() + " "; }
  void OnContactEnd(Collider2D& mine, Collider2D& other) override { heard += "-" + mine.Name() + "/" + other.Name() + " "; }
  // Empties the text, so each check sees just what was heard since the last one.
  std::string Take() { return std::exchange(heard, {}); }
};

struct Body2DTest : PhysicsTest {
  static Body2D& MakeBody(const char* name, Vec3 at) {
    auto& box = Make<BoxCollider2D>(name, at);
    return *box.Owner().Add<Body2D>();
  }
  // The floor is at y = -1, so a box with a height of 1 rests with its centre at -0.5.
  static void MakeFloor() {
    auto& floor = Make<EdgeCollider2D>("floor", {0, -1});
    floor.points = {{-20, 0}, {20, 0}};
  }
};

TEST_F(Body2DTest, BodiesFallOntoCollidersAndRestThere) {
  MakeFloor();
  Body2D& body = MakeBody("body", {0, 3});
  auto& pillar = Make<PolygonCollider2D>("pillar", {5, 0});  // an upside-down U, as hollow shapes must carry bodies, too
  pillar.points = {{-1, -1}, {-0.5f, -1}, {-0.5f, 0}, {0.5f, 0}, {0.5f, -1}, {1, -1}, {1, 1}, {-1, 1}};
  Body2D& other = MakeBody("other", {5, 3});
  Steps(30);
  // 30 steps are half a second, so the speed is 9.81 * 0.5 and the fall 9.81 * 0.5 * 0.5 / 2 =
  // 9.81 / 8.
  EXPECT_NEAR(body.Velocity().y, -9.81f / 2, 0.01f);
  EXPECT_NEAR(body.Position().y, 3 - 9.81f / 8, 0.05f);
  Steps(120);
  EXPECT_NEAR(body.Position().y, -0.5f, 0.03f);
  // The pillar's top is at y = 1, and half a box above it is 1.5.
  EXPECT_NEAR(other.Position().y, 1.5f, 0.03f);

  pillar.Owner().SetActive(false);  // the body on the pillar must fall now
  body.Owner().SetPosition(Vec3{-3, 4});  // the simulation must continue from this position
  Steps(1);
  EXPECT_NEAR(body.Position().x, -3, 1e-4f);
  EXPECT_GT(body.Position().y, 3.9f);
  Steps(150);
  EXPECT_NEAR(other.Position().y, -0.5f, 0.03f);
  EXPECT_NEAR(body.Position().y, -0.5f, 0.03f);
}

TEST_F(Body2DTest, BodiesMoveByTheirForcesSpinAndKind) {
  Physics2D::SetGravity({});
  Body2D& body = MakeBody("body", {0, 0});
  // Drag would slow the spin, and the body wouldn't turn by exactly 90 degrees in a second.
  body.angularDrag = 0;
  body.mass = 2;
  body.Owner().SetRotation(Quaternion::Euler({0, 180, 0}));  // shows its back, and physics must not change that
  // An impulse of 4 on a mass of 2 gives a speed of 2, so the body moves 2 units in 60 steps.
  body.AddImpulse({4, 0});
  body.SetSpin(90);
  Steps(60);
  EXPECT_NEAR(body.Position().x, 2, 0.01f);
  EXPECT_NEAR(body.Owner().Up().x, -1, 0.01f);
  EXPECT_NEAR(body.Owner().Forward().z, -1, 0.01f);
  EXPECT_NEAR(body.Spin(), 90, 0.1f);
  // A force acts for one step, so it is added before each. 2 / 2 gives an acceleration of 1, and
  // thus a speed of 1 after a second.
  for (int i = 0; i < 60; ++i) body.AddForce({0, 2}), Steps(1);
  EXPECT_NEAR(body.Velocity().y, 1, 0.01f);

  Time::SetScale(0.5f);
  const float before = body.Position().x;
  Steps(60);
  // At half speed, 60 steps are half a second: 2 * 0.5 = 1.
  EXPECT_NEAR(body.Position().x - before, 1, 0.01f);
  Time::SetScale(1);

  body.SetKind(BodyKind::Static);
  const Vec3 at = body.Position();
  Steps(5);
  EXPECT_EQ(body.Position(), at);
  body.SetKind(BodyKind::Kinematic);
  body.SetVelocity({0, -6});
  Steps(10);
  // A kinematic body keeps the velocity it was given: 6 units per second for 10 / 60 of a second
  // is 1 unit.
  EXPECT_NEAR(body.Position().y, at.y - 1, 0.01f);
}

TEST_F(Body2DTest, ABodyHangsFromItsHinge) {
  Body2D& lamp = MakeBody("lamp", {1, 0});
  auto& hinge = *lamp.Owner().Add<Hinge2D>();
  // The lamp is at (1, 0), so the hinge sits at the world's origin. Without a connected body it
  // stays fixed there, and the lamp swings around it with a radius of 1.
  hinge.anchor = {-1, 0};
  auto nail = [&] { return lamp.Owner().ToWorld(hinge.anchor).XY(); };
  float lowest = 0;
  for (int i = 0; i < 60; ++i) {
    Steps(1);
    lowest = std::min(lowest, lamp.Position().y);
    ASSERT_LT(nail().Length(), 0.05f);
  }
  EXPECT_LT(lowest, -0.9f);

  lamp.Owner().Move({5, 5});  // the hinge must move with the lamp
  Steps(30);
  EXPECT_LT(Distance(nail(), {5, 5}), 0.1f);

  Body2D& first = MakeBody("first", {-10, 0});
  first.SetKind(BodyKind::Static);
  Body2D& second = MakeBody("second", {-8, 0});
  auto& limited = *second.Owner().Add<Hinge2D>();
  limited.connected = &first;
  // Puts the hinge at (-10, 0), the centre of `first`.
  limited.anchor = {-2, 0};
  limited.limits = true;
  limited.minAngle = -30;
  Steps(240);
  // Gravity turns the body clockwise, which is negative, until the limit stops it.
  EXPECT_NEAR(AngleBetween(0, second.Owner().Angle()), -30, 2);
  // Without the body it is connected to, the hinge must let go. A second of free fall is about 4.9
  // units.
  first.Owner().SetActive(false);
  Steps(60);
  EXPECT_LT(second.Position().y, -4);
}

TEST_F(Body2DTest, ListenersHearEachContactOnce) {
  Registry::Add<Ear>();
  MakeFloor();
  Body2D& ball = MakeBody("ball", {0, 0});
  ball.bounciness = 0.9f;
  Ear& ear = *ball.Owner().Add<Ear>();
  auto& hand = Make<CircleCollider2D>("hand", {0, 0}, &ball.Owner());  // belongs to the ball's body, so `ear` hears its contacts, too
  hand.isTrigger = true;
  hand.radius = 0.1f;
  // "+ball/floor " has 12 characters, so 24 means one begin and one end. Stopping there keeps the
  // next bounce out of the text.
  for (int i = 0; i < 60 && ear.heard.size() < 24; ++i) Steps(1);
  EXPECT_EQ(ear.Take(), "+ball/floor -ball/floor ");
  ball.SetKind(BodyKind::Static);
  ball.Owner().SetPosition(Vec3{0, 5});
  Steps(2);
  ear.Take();

  // The zone reaches down to 5.2. The ball's top is at 5.5, but the hand's is at 5.1.
  auto& zone = Make<BoxCollider2D>("zone", {0, 5.7f});  // touches the ball, but not the hand
  zone.isTrigger = true;
  Ear& zoneEar = *zone.Owner().Add<Ear>();
  Steps(3);
  EXPECT_EQ(ear.Take(), "+ball/zone ");
  EXPECT_EQ(zoneEar.Take(), "+zone/ball ");
  zone.Owner().Move({0, -0.5f});
  Steps(3);
  // The zone now starts at 4.7 and meets the hand. Its contact with the ball simply goes on, so it
  // isn't reported again.
  EXPECT_EQ(ear.Take(), "+hand/zone ");
  // A trigger, such as the zone, reports contacts even if neither collider has a body.
  auto& still = Make<BoxCollider2D>("still", {0, 5.5f});
  Steps(1);
  // Searches instead of comparing, as the text still holds the zone's contact with the hand.
  EXPECT_NE(zoneEar.Take().find("+zone/still"), std::string::npos);
  // The end of a contact is reported at once, without waiting for a step.
  DestroyNow(&still.Owner());
  EXPECT_EQ(zoneEar.Take(), "-zone/still ");
  zone.SetEnabled(false);
  EXPECT_EQ(zoneEar.Take(), "-zone/ball -zone/hand ");
  // The contacts have already ended, so this step must not report them a second time.
  Steps(1);
  EXPECT_EQ(zoneEar.Take(), "");
}

}  // namespace
}  // namespace engine
