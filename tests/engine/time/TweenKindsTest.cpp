/*
 * Runs tweens on a ball under a displaced parent and compares its position, turn and size with
 * values worked out by hand. Each test gets a fresh stage from the fixture, creates its tweens,
 * lets the stage run for part of their time, and checks the ball on the way and at the goal.
 */
#include <gtest/gtest.h>

#include "engine/play/Stage.h"
#include "engine/time/Tween.h"

using namespace engine;

namespace {

class TweenKindsTest : public testing::Test {
 protected:
  Stage stage;
  SceneObject* parent = stage.Add("Parent", {10, 0});
  SceneObject* ball = stage.Add("Ball", {1, 2, 3}, parent);
};

void ExpectNear(Vec3 a, Vec3 b) {
  EXPECT_LT(Distance(a, b), 1e-3f) << a.x << "," << a.y << "," << a.z;
}

}  // namespace

TEST_F(TweenKindsTest, MovesInWorldAndLocalSpaceAddUp) {
  tween::MoveX(ball, 0, 1);
  tween::MoveLocalY(ball, 5, 1);
  stage.Run(1);
  // The parent stands at x = 10, so world x = 0 is local x = -10; y comes from the local tween,
  // and z keeps its 3.
  EXPECT_EQ(ball->LocalPosition(), (Vec3{-10, 5, 3}));
  // Relative movements add up, also with movements by other code.
  tween::MoveLocalBy(ball, {10, 0}, 0.5f);
  Sequence::Create().Append(tween::MoveBy(ball, {0, 3}, 0.2f)).Append(tween::MoveBy(ball, {0, -3}, 0.2f));
  stage.Run(0.2f);
  EXPECT_NEAR(ball->LocalPosition().y, 8, 1e-4f);
  ball->Move({0, 0, 1});
  stage.Run(0.3f);
  // x is -10 + 10, y rose by 3 and fell again, and z keeps the direct move by 1. A tween that
  // wrote absolute positions would undo the others.
  ExpectNear(ball->LocalPosition(), {0, 5, 4});
  EXPECT_ANY_THROW(tween::Move(nullptr, {}, 1));
}

TEST_F(TweenKindsTest, TurnsFollowTheirKind) {
  // Shortest goes from 350 to 20 through 5; at exactly 180 degrees the sign decides, so 0 to -180
  // passes 270. Full covers the whole difference: 0 to 720 is at 360, the same as 0, halfway.
  // Relative adds: 90 + 270 / 2 = 225.
  const struct { float from, to; TurnKind kind; float half, end; } cases[] = {
      {350, 20, TurnKind::Shortest, 5, 20},    {20, 350, TurnKind::Shortest, 5, 350},  {0, 180, TurnKind::Shortest, 90, 180},
      {180, 0, TurnKind::Shortest, 90, 0},     {0, -180, TurnKind::Shortest, 270, 180}, {10, 370, TurnKind::Full, 190, 10},
      {0, 720, TurnKind::Full, 0, 0},          {90, 270, TurnKind::Relative, 225, 0},  {0, -30, TurnKind::Relative, 345, 330},
  };
  for (bool local : {true, false})
    for (auto& c : cases) {
      // Under a parent turned by 70, a mix-up of local and world angles shows; with the parent at
      // 0 both are equal, so the local angle can be checked for world turns too.
      parent->SetAngle(local ? 70 : 0);
      ball->SetLocalAngle(c.from);
      (local ? tween::TurnLocal(ball, c.to, 1, c.kind) : tween::Turn(ball, c.to, 1, c.kind)).SetEase(Ease::Linear);
      stage.Run(0.5f);
      EXPECT_NEAR(AngleBetween(ball->LocalAngle(), c.half), 0, 0.05f) << c.from << " to " << c.to;
      stage.Run(0.5f);
      EXPECT_NEAR(AngleBetween(ball->LocalAngle(), c.end), 0, 1e-3f) << c.from << " to " << c.to;
    }
  // Rotations in 3D take the shorter way, too.
  tween::RotateLocal(ball, {0, 90, 0}, 1).SetEase(Ease::Linear);
  stage.Run(0.5f);
  const Quaternion half = ball->LocalRotation();
  stage.Run(0.5f);
  // The last case left the ball at 330, so the halfway rotation must be as far from there as from
  // the goal.
  EXPECT_NEAR(AngleBetween(half, ball->LocalRotation()), AngleBetween(half, Quaternion::Turn(330)), 0.1f);
  EXPECT_NEAR(AngleBetween(ball->LocalRotation(), Quaternion::Euler({0, 90, 0})), 0, 0.1f);
}

TEST_F(TweenKindsTest, JumpsFollowParabolas) {
  tween::JumpLocal(ball, {5, 4, 0}, 2, 2, 1);
  // Two jumps of height 2 on the line from {1, 2, 3}: at 0.25 s the line is at y = 2.5 and the
  // first jump at its top, 4.5; at 0.5 s the ball lands at 3.
  for (Vec3 at : {Vec3{2, 4.5f, 2.25f}, Vec3{3, 3, 1.5f}, Vec3{4, 5.5f, 0.75f}}) {
    stage.Run(0.25f);
    ExpectNear(ball->LocalPosition(), at);
  }
  stage.Run(0.25f);
  EXPECT_EQ(ball->LocalPosition(), (Vec3{5, 4, 0}));
}

TEST_F(TweenKindsTest, PathsAreFollowedAtAnEvenSpeed) {
  for (auto kind : {tween::PathKind::Straight, tween::PathKind::Curved}) {
    parent->SetPosition(Vec3{});
    ball->SetPosition(Vec3{});
    std::string reached;
    std::vector<Vec3> seen;
    const std::vector<Vec3> points{{0, 0}, {1, 0}, {1, 4}, {-3, 4}};  // the first point is the ball's position
    Tween path = tween::Path(ball, points, 2, kind, 0.01f).SetEase(Ease::Linear);
    // Both callbacks refer to locals of this loop round, so the tween has to end within it.
    path.OnWaypoint([&](int i) { reached += std::to_string(i); }).OnUpdate([&] { seen.push_back(ball->Position()); });
    stage.Step();
    EXPECT_EQ(reached, "0");
    EXPECT_LT(std::abs(AngleBetween(ball->Angle(), 0)), 30);
    stage.Run(1);
    EXPECT_LT(std::abs(AngleBetween(ball->Angle(), 90)), 60);
    stage.Run(1);
    EXPECT_EQ(reached, "0123");
    EXPECT_EQ(ball->Position(), points.back());
    EXPECT_LT(std::abs(AngleBetween(ball->Angle(), 180)), 30);
    const float pace = Distance(seen[0], seen[1]);
    for (auto& p : points) {
      float nearest = 9;
      for (auto& s : seen) nearest = std::min(nearest, Distance(p, s));
      EXPECT_LE(nearest, pace);
    }
    // A step across a right-angled corner is at least 0.71 of the pace, which the tolerance of 30%
    // just admits.
    for (size_t i = 1; i + 1 < seen.size(); ++i) EXPECT_NEAR(Distance(seen[i], seen[i - 1]), pace, pace * 0.3f) << i;
  }
}

TEST_F(TweenKindsTest, PunchesAndShakesEndWhereTheyBegan) {
  ball->SetLocalAngle(33.3f);
  ball->SetLocalScale({0.7f, 1.3f, 1});
  const Vec3 at = ball->LocalPosition(), size = ball->LocalScale();
  const Quaternion turn = ball->LocalRotation();
  const struct { const char* name; Tween (*make)(SceneObject*); } cases[] = {
      {"punch turn", [](SceneObject* o) { return tween::PunchTurn(o, {0, 0, 15}, 1.2f, 8, 1); }},
      {"punch position", [](SceneObject* o) { return tween::PunchPosition(o, {1, 0}, 0.5f); }},
      {"punch scale", [](SceneObject* o) { return tween::PunchScale(o, {-0.1f, -0.1f, -0.1f}, 1.1f, 1, 1); }},
      {"shake position", [](SceneObject* o) { return tween::ShakePosition(o, {0.3f, 0.3f}, 0.5f); }},
      {"shake turn", [](SceneObject* o) { return tween::ShakeTurn(o, {0, 0, 20}, 0.5f); }},
  };
  for (auto& c : cases) {
    float most = 0, least = 0;  // the farthest swing to each side
    Tween t = c.make(ball).OnUpdate([&] {
      // Each case changes one of the three terms, scaled so that a full punch counts as 1: 15
      // degrees / 15, 1 unit, or 0.1 of size * 10. The strongest shake, 20 degrees, gives 1.33,
      // below the limit of 1.4.
      const float off = (ball->LocalPosition().x - at.x) + AngleBetween(turn.Angle(), ball->LocalAngle()) / 15 +
                        (size.x - ball->LocalScale().x) * 10;
      most = std::max(most, off);
      least = std::min(least, off);
    });
    stage.Run(1.5f);
    EXPECT_TRUE(t.IsComplete()) << c.name;
    EXPECT_EQ(ball->LocalPosition(), at) << c.name;
    EXPECT_EQ(ball->LocalScale(), size) << c.name;
    EXPECT_EQ(ball->LocalRotation(), turn) << c.name;
    EXPECT_GT(most, 0.1f) << c.name;
    EXPECT_LE(most, 1.4f) << c.name;
    if (std::string(c.name) != "punch scale") {  // that one doesn't swing back
      EXPECT_LT(least, -0.1f) << c.name;
    }
  }
}
