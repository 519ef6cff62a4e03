/*
 * Shoots rays at drag areas and planes and compares the returned points, and for areas the surface
 * normals, with hand-calculated ones. A controller tries its own colliders first, and its plane
 * matters where the ray misses them. The tests put boxes on the stage, use the plane of
 * `DragTest`, and change the controller's settings between rays, so the order of the lines within
 * a test matters.
 */
#include "DragTest.h"
#include "common/drag/QXDragAreaController3D.h"

namespace QXCommon {
namespace {

struct DragAreaTest : DragTest {
  template <class C> C* AddArea(Vec3 at, float size) {
    C* area = stage.Add("Area", at)->template Add<C>();
    area->size.x = area->size.y = size;
    return area;
  }
  // `Raycast` must set the normal even if it finds no target, as `value()` throws on an empty
  // optional. A miss is expected to leave a zero normal.
  static void ExpectTarget(QXDragAreaController& area, const Ray& ray, std::optional<Vec3> wanted, Vec3 wantedNormal = {}) {
    std::optional<Vec3> normal;
    const auto target = area.Raycast(ray, normal);
    EXPECT_EQ(target.has_value(), wanted.has_value());
    if (target && wanted) ExpectNear(*target, *wanted);
    ExpectNear(normal.value(), wantedNormal);
  }
  static Ray Ahead(float x, float y = 0) { return {{x, y, -10}, {0, 0, 1}}; }
};

TEST_F(DragAreaTest, CollidersComeBeforeThePlane) {
  QXDragAreaController2D area;
  area.fallbackPlane = plane;
  AddArea<BoxCollider2D>({0, 0}, 4);  // ignored, as it isn't added to `area`
  auto* floor = AddArea<BoxCollider2D>({0, 0, 5}, 4);
  area.AddDragCollider(floor);
  plane->Owner().SetPosition(Vec3{0, 0, 3});
  // The floor covers x = -2 to 2 at z = 5, but this 2D hit is reported at z = 0 and with a zero
  // normal.
  ExpectTarget(area, Ahead(1), Vec3{1, 0});
  ExpectTarget(area, Ahead(6), std::nullopt);
  area.dragOnPlane = true;
  ExpectTarget(area, Ahead(6), Vec3{6, 0, 3}, {0, 0, 1});
  area.RemoveDragCollider(floor);
  ExpectTarget(area, Ahead(1), Vec3{1, 0, 3}, {0, 0, 1});
}

TEST_F(DragAreaTest, TheNearestOrFirstColliderCounts) {
  QXDragAreaController2D area;
  area.AddDragCollider(AddArea<BoxCollider2D>({6, 0}, 2));
  area.AddDragCollider(AddArea<BoxCollider2D>({2, 0}, 2));
  const Ray aside{{0, 0, 0}, {1, 0, 0}};
  ExpectTarget(area, aside, Vec3{1, 0}, {-1, 0});
  // Now the collider that was added first wins: its near side is at 6 - 1 = 5, the other's at 2 -
  // 1 = 1.
  area.preferClosest = false;
  ExpectTarget(area, aside, Vec3{5, 0}, {-1, 0});
  area.maxRayHitCapacity = 1;  // the ray only reports the nearest collider
  ExpectTarget(area, aside, Vec3{1, 0}, {-1, 0});
}

TEST_F(DragAreaTest, BesideAColliderItsNearestSideCounts) {
  QXDragAreaController3D area;
  area.colliders = {AddArea<BoxCollider3D>({0, 0, 4}, 2), AddArea<BoxCollider3D>({0, 0, 2}, 2)};
  ExpectTarget(area, Ahead(0), Vec3{0, 0, 1.5f}, {0, 0, -1});
  area.preferClosest = false;
  ExpectTarget(area, Ahead(0), Vec3{0, 0, 3.5f}, {0, 0, -1});
  area.colliders.pop_back();
  ExpectTarget(area, Ahead(6), std::nullopt);
  area.fallbackPlane = plane;
  plane->Owner().SetPosition(Vec3{0, 0, 4});
  // The ray meets the plane at {6, 0, 4}. The box spans x = -1 to 1, so its nearest point is {1,
  // 0, 4}. The plane only helps to find that point here; it isn't a target itself until
  // `dragOnPlane` is set.
  ExpectTarget(area, Ahead(6), Vec3{1, 0, 4}, {1, 0, 0});
  area.colliders.clear();
  ExpectTarget(area, Ahead(6), std::nullopt);
  area.dragOnPlane = true;
  ExpectTarget(area, Ahead(6), Vec3{6, 0, 4}, {0, 0, 1});
}

TEST_F(DragAreaTest, PointsOnThePlaneStayInItsRectangle) {
  plane->width = 4;
  plane->height = 2;
  // The rectangle spans x = -1 to 3 and y = -1 to 1.
  plane->Owner().SetPosition(Vec3{1, 0, 5});
  struct { Ray ray; Vec3 point; } cases[]{
      {Ahead(2, 0.5f), {2, 0.5f, 5}},
      {Ahead(9, -3), {3, -1, 5}},                    // outside of the plane: moved to its edge
      {{{0, 0, 9}, {0, 0, 1}}, {0, 0, 5}},           // the plane is behind the ray's origin
      {{{8, 0, 9}, {1, 0, 0}}, {3, 0, 9}},           // parallel: the ray's origin, moved to the edge
  };
  for (auto& c : cases) ExpectNear(plane->Raycast(c.ray), c.point);
  plane->Owner().SetRotation(Quaternion::Euler({0, 90, 0}));  // faces +x; its width is along z
  ExpectNear(plane->Raycast({{-5, 0, 6}, {1, 0, 0}}), {1, 0, 6});
  // The width now covers z = 3 to 7, so 9 is moved to 7.
  ExpectNear(plane->Raycast({{-5, 0, 9}, {1, 0, 0}}), {1, 0, 7});
}

}  // namespace
}  // namespace QXCommon
