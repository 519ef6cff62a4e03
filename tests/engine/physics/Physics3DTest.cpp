#include "engine/physics/Physics3D.h"

#include "PhysicsTest.h"
#include "engine/objects/Registry.h"

namespace engine {
namespace {

struct Ear3D : Component, IContactListener3D {
  NAMED(Ear3D, Component, "PhysicsTest.Ear3D")
 public:
  std::string heard;
  void OnContact(Contact contact, Collider3D&, Collider3D& other) override { heard += "+.-"[static_cast<int>(contact)] + other.Name(); }
};

struct Physics3DTest : PhysicsTest {};

TEST_F(Physics3DTest, RaysHitTurnedAndScaledShapes) {
  auto& box = Make<BoxCollider3D>("box", {0, 0, 5});
  auto& sphere = Make<SphereCollider3D>("sphere", {0, 0, 10});
  auto& mesh = Make<MeshCollider3D>("mesh", {0, 0, 20});
  mesh.points = {{-1, -1}, {1, -1}, {0, 1}};
  mesh.triangles = {0, 1, 2, 0, 1, 7};  // the second triangle has an invalid index and is ignored
  box.Owner().SetLocalScale({-2, 1, 2});
  box.Owner().SetRotation(Quaternion::Euler({0, 90, 0}));
  sphere.Owner().SetLocalScale({2, 2, 2});

  const auto hits = Physics3D::RaycastAll({{0.2f, 0, 0}, {0, 0, 3}});
  ASSERT_EQ(hits.size(), 3u);
  const float depths[] = {4, 10 - std::sqrt(0.96f), 20};
  for (int i = 0; i < 3; ++i) {
    EXPECT_NEAR(hits[i].distance, depths[i], 1e-4f);
    EXPECT_NEAR(hits[i].point.z, depths[i], 1e-4f);
    EXPECT_LT(hits[i].normal.z, -0.9f);
  }
  EXPECT_EQ(Physics3D::Raycast({{0, 0, 30}, {0, 0, -1}}).collider, &mesh);
  EXPECT_EQ(Physics3D::Raycast({{0, 0, 5}, {0, 0, 1}}).collider, &sphere);  // a ray that begins inside the box doesn't hit it
  EXPECT_FALSE(Physics3D::Raycast({{0, 0, 0}, {0, 0, 1}}, 3.9f));
  EXPECT_FALSE(Physics3D::Raycast({{1.1f, 0, 0}, {0, 0, 1}}));
  box.Owner().SetLocalScale({});
  EXPECT_EQ(Physics3D::Raycast({{0, 0, 0}, {0, 0, 1}}).collider, &sphere);

  float at = -1;
  const Plane floor({0, 2, 0}, {0, -3, 0});
  EXPECT_TRUE(floor.Hit({{0, 0, 0}, Vec3{1, -1, 0}.Normalized()}, at));
  EXPECT_NEAR(at, 3 * std::sqrt(2.0f), 1e-4f);
  EXPECT_FALSE(floor.Hit({{0, 0, 0}, {0, 1, 0}}, at));
  EXPECT_FALSE(floor.Hit({{0, 0, 0}, {1, 0, 0}}, at));
}

TEST_F(Physics3DTest, BodiesPassThroughCollidersAndReportContacts) {
  Registry::Add<Ear3D>();
  auto& ball = Make<SphereCollider3D>("ball", {-2, 0, 0});
  auto& body = *ball.Owner().Add<Body3D>();
  body.useGravity = false;
  body.velocity = {6, 0, 0};
  body.spin = {0, 0, Pi / 2};
  auto& wall = Make<BoxCollider3D>("wall");
  wall.Owner().SetAngle(45);
  auto& ear = *wall.Owner().Add<Ear3D>();
  Make<BoxCollider3D>("neighbour");  // touches the wall, which isn't reported, as neither has a body
  Steps(61);  // one second, after a first step in which bodies don't move yet
  EXPECT_NEAR(ball.Position().x, 4, 0.01f);
  EXPECT_NEAR(ball.Owner().Angle(), 90, 0.1f);
  ASSERT_TRUE(ear.heard.starts_with("+ball.ball") && ear.heard.ends_with(".ball-ball")) << ear.heard;
  // Each step with a contact adds 5 characters to `heard`, and so does the contact's end. The ball passes the wall in 24 steps.
  EXPECT_NEAR(ear.heard.size() / 5.0, 25, 1);
  body.useGravity = true;
  Steps(60);
  EXPECT_NEAR(body.velocity.y, -9.81f, 0.01f);
}

}  // namespace
}  // namespace engine
