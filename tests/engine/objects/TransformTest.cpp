/*
 * Checks world and local values below mirrored, turned, stretched and flattened parents. Make
 * creates objects straight in the World, without a Stage, from local values. The tests then move
 * objects or give them new parents and compare points in world space, which reveals errors in
 * position, angle and scale together.
 */
#include <gtest/gtest.h>

#include "engine/objects/SceneObject.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

struct TransformTest : testing::Test {
  // Objects made by a test live on in the World, so they are cleared before the next test.
  ~TransformTest() override { World::Reset(); }

  static SceneObject& Make(Vec3 at, float angle, Vec3 scale, SceneObject* parent = nullptr) {
    SceneObject* o = SceneObject::Create("object", parent);
    o->SetLocalPosition(at);
    o->SetLocalAngle(angle);
    o->SetLocalScale(scale);
    return *o;
  }
};

// When the check fails, `a` is evaluated again for the message, so it must have no side effects.
#define EXPECT_NEAR_POINT(a, b) EXPECT_LT(Distance(Vec3(a), Vec3(b)), 1e-4f) << (a).x << ", " << (a).y << ", " << (a).z

TEST_F(TransformTest, WorldValuesDependOnAllParents) {
  auto& mirrored = Make({10, 0, 1}, 0, {-2, 2, 0});  // a z scale of 0 doesn't change the depth of the children
  auto& middle = Make({1, 0, 3}, 90, {1, 1, 1}, &mirrored);
  auto& leaf = Make({1, 0, 5}, 30, {1, 3, 1}, &middle);
  EXPECT_NEAR_POINT(middle.Position(), Vec3(8, 0, 4));
  // The leaf's (1, 0) is turned by 90 degrees to (0, 1) and added to (1, 0), which gives (1, 1).
  // Scaled by (-2, 2) and moved by 10 this is (8, 2). The depths add up to 1 + 3 + 5 = 9.
  EXPECT_NEAR_POINT(leaf.Position(), Vec3(8, 2, 9));
  // 30 + 90 = 120, reversed to -120, which is the same as 240.
  EXPECT_NEAR(leaf.Angle(), 240, 1e-3f);  // a mirrored parent reverses the rotation of its children
  EXPECT_NEAR_POINT(leaf.WorldScale(), Vec3(-2, 6, 0));
  EXPECT_NEAR_POINT(leaf.ToLocal(leaf.ToWorld({1, 2, 3})), Vec3(1, 2, 3));

  leaf.SetPosition(Vec3{5, 5, 5});
  leaf.SetAngle(75);
  EXPECT_NEAR_POINT(leaf.Position(), Vec3(5, 5, 5));
  EXPECT_NEAR(leaf.Angle(), 75, 1e-3f);
  // The object's upper side points where Up() says, although a parent is mirrored.
  EXPECT_NEAR_POINT((leaf.ToWorld({0, 1, 0}) - leaf.Position()).Normalized(), leaf.Up());
}

TEST_F(TransformTest, ChildrenSurviveAParentsScaleOfZero) {
  auto& closed = Make({3, 4}, 20, {0, 0, 0});
  auto& inside = Make({1, 2, 3}, 0, {1, 1, 1}, &closed);
  EXPECT_NEAR_POINT(inside.Position(), Vec3(3, 4, 3));
  // All points collapse into one below `closed`, so its local x and y count as 0. Subtracting the
  // position (1, 2) of `inside` leaves (-1, -2).
  EXPECT_NEAR_POINT(inside.ToLocal({9, 9, 3}), Vec3(-1, -2, 0));
  auto& put = Make({5, 5}, 45, {2, 2, 2});
  // The offset (2, 1) can't be expressed below a scale of 0 and becomes 0, while the scale of 2
  // and the angle are kept for the time when the parent opens again.
  put.SetParent(&closed);
  auto& taken = Make({1, 1}, 0, {3, 3, 3}, &closed);
  taken.SetParent(nullptr);
  EXPECT_NEAR_POINT(taken.LocalScale(), Vec3(3, 3, 3));
  closed.SetLocalScale({1, 1, 1});
  EXPECT_NEAR_POINT(inside.Position(), closed.ToWorld({1, 2, 3}));
  EXPECT_NEAR_POINT(put.Position(), Vec3(3, 4));
  EXPECT_NEAR_POINT(put.WorldScale(), Vec3(2, 2, 2));
  EXPECT_NEAR(put.Angle(), 45, 1e-3f);
}

TEST_F(TransformTest, ANewParentKeepsTheWorldPosition) {
  SceneObject* parents[] = {
      nullptr,
      &Make({1, 2, 3}, 30, {2, 2, 2}),
      &Make({-4, 0, 1}, 200, {-0.5f, 0.5f, 0}),
      &Make({0, 1}, 90, {2, -2, 1}, &Make({5, 5}, 45, {-3, 3, 1})),
      &Make({0, 1}, 15, {3, 1, 1}),  // the angles below are chosen so that this stretch doesn't skew `object`
  };
  // Relative to the stretched parent at 15 degrees these are 0, 90 and -90, so the object's axes
  // stay parallel to the parent's.
  for (float angle : {15.0f, 105.0f, -75.0f}) {
    auto& object = Make({7, 8, 9}, angle, {2, 1, 1});
    auto& child = Make({1, 1}, 10, {1, 1, 1}, &object);
    // Tries all 25 pairs, including a change to the same parent. The object is never reset in
    // between, so small errors would add up and show.
    for (auto* from : parents)
      for (auto* to : parents) {
        object.SetParent(from);
        const Vec3 right = object.ToWorld({1, 0, 0}), up = object.ToWorld({0, 1, 0}), below = child.Position();
        object.SetParent(to);
        EXPECT_NEAR_POINT(object.Position(), Vec3(7, 8, 9));
        EXPECT_NEAR_POINT(object.ToWorld({1, 0, 0}), right);
        EXPECT_NEAR_POINT(object.ToWorld({0, 1, 0}), up);
        EXPECT_NEAR_POINT(child.Position(), below);
        // Compares the difference of the angles, as 285 and -75 are the same direction.
        EXPECT_NEAR(AngleBetween(object.Angle(), angle), 0, 0.01f);
      }
    object.SetParent(nullptr);
    // Even the z scale is back at 1, despite the visits to a parent whose z scale is 0.
    EXPECT_NEAR_POINT(object.LocalScale(), Vec3(2, 1, 1));
    object.SetParent(parents[1], false);
    EXPECT_NEAR_POINT(object.LocalScale(), Vec3(2, 1, 1));
    EXPECT_NEAR_POINT(object.LocalPosition(), Vec3(7, 8, 9));
  }
}

}  // namespace
}  // namespace engine
