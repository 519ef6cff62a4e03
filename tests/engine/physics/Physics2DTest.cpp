/*
 * Checks that 2D colliders answer point, ray and overlap questions by their exact shape after
 * being scaled, mirrored, turned or moved. Make creates an object with one collider and returns
 * that collider, so the tests edit its fields directly. No test here runs a step of the loop, so
 * queries have to reflect each edit at once. A circle whose radius isn't set has a radius of 0.5.
 */
#include "engine/physics/Physics2D.h"

#include "PhysicsTest.h"

namespace engine {
namespace {

using Names = std::vector<std::string>;

struct Physics2DTest : PhysicsTest {
  static Names NamesAt(Vec2 point, LayerMask mask = LayerMask{}) {
    Names names;
    for (auto* c : Physics2D::PointQueryAll(point, mask)) names.push_back(c->Name());
    return names;
  }
};

TEST_F(Physics2DTest, ShapesFollowTheObjectsScaleAndAngle) {
  auto& box = Make<BoxCollider2D>("box");
  auto& circle = Make<CircleCollider2D>("circle");
  auto& hook = Make<PolygonCollider2D>("hook");  // an L, whose upper right quarter is empty
  auto& edge = Make<EdgeCollider2D>("edge");
  box.size = {2, 1};
  box.offset = {1, 0};
  circle.offset = {1, 0};
  hook.points = {{0, 0}, {2, 0}, {2, 1}, {1, 1}, {1, 2}, {0, 2}};
  edge.points = {{0, 0}, {2, 0}};
  edge.edgeRadius = 0.1f;

  struct Case { Collider2D& collider; Vec3 scale; float angle; Vec2 inside, outside, min, max; };
  // Scaling comes before turning. The box spans x 0 to 2 and y -0.5 to 0.5; scale {2, 1} stretches
  // x to 0 to 4, and 90 degrees turn that onto the y axis: {-0.5, 0} to {0.5, 4}. A circle takes
  // the larger factor, so its radius becomes 0.5 * 2 = 1.
  const Case cases[] = {
      {box, {1, 1, 1}, 0, {1.9f, 0.4f}, {-0.1f, 0}, {0, -0.5f}, {2, 0.5f}},
      {box, {-1, 1, 1}, 0, {-1.9f, 0.4f}, {0.1f, 0}, {-2, -0.5f}, {0, 0.5f}},
      {box, {2, 1, 0}, 90, {0.4f, 3.9f}, {0.6f, 1}, {-0.5f, 0}, {0.5f, 4}},
      {box, {0, 0, 0}, 30, {9, 9}, {0, 0}, {0, 0}, {0, 0}},
      {box, {0, 1, 1}, 0, {9, 9}, {0, 0}, {0, -0.5f}, {0, 0.5f}},
      {circle, {2, 1, 1}, 0, {2, 0.9f}, {2.8f, 0.8f}, {1, -1}, {3, 1}},
      {hook, {1, 1, 1}, 0, {0.5f, 1.5f}, {1.5f, 1.5f}, {0, 0}, {2, 2}},
      {hook, {1, -1, 1}, 90, {1.5f, 0.5f}, {1.5f, 1.5f}, {0, 0}, {2, 2}},
      {edge, {1, 1, 1}, -90, {0.05f, -1}, {0.15f, -1}, {-0.1f, -2.1f}, {0.1f, 0.1f}},
  };
  for (auto& c : cases) {
    SCOPED_TRACE(c.collider.Name() + " " + std::to_string(&c - cases));
    SceneObject& o = c.collider.Owner();
    o.SetLocalScale(c.scale);
    o.SetAngle(c.angle);
    // Only x and y count: the third case has z = 0 and still has an area.
    const bool flat = c.scale.x * c.scale.y == 0;
    EXPECT_EQ(c.collider.Contains(c.inside), !flat);
    EXPECT_FALSE(c.collider.Contains(c.outside));
    const Bounds b = c.collider.WorldBounds();
    EXPECT_LT(Distance(b.min.XY(), c.min) + Distance(b.max.XY(), c.max), 1e-4f) << b.min.x << " " << b.min.y << " " << b.max.x << " " << b.max.y;
    for (Vec2 p : c.collider.Outline()) EXPECT_TRUE(p.x >= c.min.x - 1e-4f && p.x <= c.max.x + 1e-4f && p.y >= c.min.y - 1e-4f && p.y <= c.max.y + 1e-4f);
    EXPECT_TRUE(flat || c.collider.ClosestPoint(c.inside) == c.inside);
    EXPECT_LT(Distance(c.collider.ClosestPoint(c.outside), c.outside), 1);
  }
}

TEST_F(Physics2DTest, QueriesSeeEveryChangeImmediately) {
  auto& parent = *SceneObject::Create("parent");
  auto& box = Make<BoxCollider2D>("box", {}, &parent);
  auto& polygon = Make<PolygonCollider2D>("polygon", {50, 0}, &parent);
  polygon.points = {{0, 0}, {1, 0}, {0, 1}};
  auto found = [](Vec2 p) { return Physics2D::PointQuery(p) != nullptr; };
  EXPECT_TRUE(found({0, 0}));
  parent.Move({10, 0});
  EXPECT_TRUE(found({10, 0}) && !found({0, 0}));
  // Two moves without a query in between must add up to y = 6.
  box.Owner().Move({0, 3});
  box.Owner().Move({0, 3});
  EXPECT_TRUE(found({10, 6}) && !found({10, 3}));
  box.size = {4, 1};
  EXPECT_TRUE(found({11.9f, 6}));
  box.offset = {0, 1};
  EXPECT_TRUE(found({10, 7}) && !found({10, 6}));
  EXPECT_FALSE(found({61, 1}));
  // Changes one corner in place. The triangle then has the corners (60, 0), (63, 3) and (60, 1),
  // so at x = 61 it covers y from 1 to about 1.67.
  polygon.points[1] = {3, 3};
  EXPECT_TRUE(found({61, 1.1f}));

  box.SetEnabled(false);
  EXPECT_FALSE(found({10, 7}));
  EXPECT_TRUE(box.Contains({10, 7}));  // a disabled collider still knows its shape
  box.SetEnabled(true);
  parent.SetActive(false);
  EXPECT_FALSE(found({10, 7}));
  parent.SetActive(true);
  EXPECT_TRUE(found({10, 7}));
  // `false` keeps the local position (0, 6), so the box jumps from x = 10 to x = 0, and its offset
  // puts its centre at y = 7.
  box.Owner().SetParent(nullptr, false);
  EXPECT_TRUE(found({0, 7}));
  Destroy(&box);
  EXPECT_FALSE(found({0, 7}));
}

TEST_F(Physics2DTest, RaysReturnTheNearestHitsFirst) {
  Make<BoxCollider2D>("far", {5, 0});
  auto& round = Make<CircleCollider2D>("round", {3, 0});
  Make<BoxCollider2D>("back", {0, 0, 2});
  auto& front = Make<BoxCollider2D>("front", {0, 0, 1});
  front.isTrigger = true;
  Make<BoxCollider2D>("back too", {0, 0, 2});
  Make<EdgeCollider2D>("aside", {3, 2});
  round.Owner().SetLayer(5);

  // The direction's length doesn't change distances: the circle at x = 3 is reported at 3 - 0.5 =
  // 2.5. Three boxes contain the start and tie at distance 0; there the lower z comes first, then
  // the object that was created earlier. Triggers are hit, too.
  const auto hits = Physics2D::RaycastAll({0, 0}, {2, 0});
  Names names;
  for (auto& h : hits) names.push_back(h.collider->Name());
  ASSERT_EQ(names, (Names{"front", "back", "back too", "round", "far"}));
  EXPECT_EQ(hits[0].distance, 0);
  EXPECT_EQ(hits[0].normal, Vec2());
  EXPECT_NEAR(hits[3].distance, 2.5f, 1e-5f);
  EXPECT_LT(Distance(hits[3].normal, {-1, 0}) + Distance(hits[3].point, {2.5f, 0}), 1e-4f);
  EXPECT_LT(Distance(hits[4].normal, {-1, 0}), 1e-4f);

  EXPECT_EQ(Physics2D::RaycastAll({0, 0}, {1, 0}, 2.4f).size(), 3u);
  EXPECT_EQ(Physics2D::Raycast({1, 0}, {1, 0}, Physics2D::Far, LayerMask{~(1u << 5)}).collider->Name(), "far");
  EXPECT_EQ(Physics2D::Raycast({3, 5}, {0, -1}).collider->Name(), "aside");
  EXPECT_FALSE(Physics2D::Raycast({3, 5}, {0, 1}));
  // Without a direction, the ray acts as a point query.
  const Hit2D point = Physics2D::Raycast({0.2f, 0.1f}, {});
  EXPECT_TRUE(point.collider == &front && point.point == Vec2(0.2f, 0.1f) && point.distance == 0);
  // The array's size limits the result: five colliders lie on this ray, and the nearest two are
  // kept.
  Hit2D two[2];
  EXPECT_EQ(Physics2D::Raycast({0, 0}, {1, 0}, two), 2);
  EXPECT_EQ(two[1].collider->Name(), "back");
}

TEST_F(Physics2DTest, OverlapsAreFoundByTheExactShapes) {
  auto& box = Make<BoxCollider2D>("box", {0, 0});
  box.size = {4, 4};
  auto& small = Make<CircleCollider2D>("small", {1, 1});
  small.radius = 0.1f;
  auto& hollow = Make<PolygonCollider2D>("hollow", {10, 0});  // has the shape of a U
  hollow.points = {{0, 0}, {3, 0}, {3, 3}, {2, 3}, {2, 1}, {1, 1}, {1, 3}, {0, 3}};
  // The cork spans x 11.1 to 11.9 in the gap of the U, which is 11 to 12, so only their bounds
  // overlap. Turned by 45 degrees, its half width grows to (0.4 + 0.5) * 0.707, about 0.64, and
  // its corners enter the arms.
  auto& cork = Make<BoxCollider2D>("cork", {11.5f, 2});
  cork.size = {0.8f, 1};
  EXPECT_TRUE(Physics2D::Overlap(box, small));  // `small` is completely inside `box`
  EXPECT_TRUE(Physics2D::Overlap(small, box));
  EXPECT_FALSE(Physics2D::Overlap(hollow, cork));
  cork.Owner().SetAngle(45);
  EXPECT_TRUE(Physics2D::Overlap(hollow, cork));
  // A square that is turned by 45 degrees doesn't reach the corner of `box`.
  EXPECT_EQ(Physics2D::BoxQueryAll({3, 3}, {2, 2}, 45).size(), 0u);
  EXPECT_EQ(Physics2D::BoxQueryAll({3, 3}, {2.1f, 2.1f}).size(), 1u);
  EXPECT_EQ(Physics2D::CircleQueryAll({2.5f, 0}, 0.4f).size(), 0u);
  EXPECT_EQ(Physics2D::CircleQueryAll({1.3f, 1}, 0.3f).size(), 2u);
  // Scaled to nothing, the circle overlaps nothing, although its centre is still inside the box.
  small.Owner().SetLocalScale({});
  EXPECT_FALSE(Physics2D::Overlap(box, small));
}

}  // namespace
}  // namespace engine
