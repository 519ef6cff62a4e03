/*
 * Turns one camera into the numbers that culling and drawing need. The constructor chooses between
 * two paths by `flat`, and the later methods follow it. On the flat path the draw list keeps world
 * positions, and ToClip holds the camera's position and turn. On the other path, Prepare has
 * positions moved into eye space first, so ToClip only scales. Both must agree, or the camera's
 * place would count twice or not at all.
 */
#include "engine/drawing/CameraEye.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Renderer.h"

namespace engine {

CameraEye::CameraEye(const Camera& camera)
    : camera(camera), aspect(camera.Aspect()), position(camera.Position()), turn(camera.Owner().Rotation().Normalized()) {
  inverse = turn.Inverse();
  forward = turn * Vec3{0, 0, 1};
  flat = !camera.perspective && turn.x == 0 && turn.y == 0;
  if (!flat) return;
  const Vec2 half = HalfSize(0);
  for (float x : {-half.x, half.x}) for (float y : {-half.y, half.y}) seen.Add(ToWorld({x, y, 0}));
}

Vec2 CameraEye::HalfSize(float distance) const {
  const float up = camera.perspective ? distance * std::tan(camera.fieldOfView * DegToRad / 2) : camera.size;
  return {up * aspect, up};
}

bool CameraEye::Shows(const Renderer& r) const {
  if (!r.visible || r.color.a <= 0 || !camera.mask.Has(r.Owner().Layer())) return false;
  const Bounds bounds = r.WorldBounds();
  if (bounds.Empty()) return false;
  if (flat) return seen.Overlaps(bounds);
  // The box is outside the view if all its corners are beyond the same side.
  bool left = true, right = true, below = true, above = true;
  for (int corner = 0; corner < 8; ++corner) {
    const Vec3 p = ToEye({corner & 1 ? bounds.max.x : bounds.min.x, corner & 2 ? bounds.max.y : bounds.min.y,
                          corner & 4 ? bounds.max.z : bounds.min.z});
    // With perspective, corners behind the camera get a half size of 0, so only their side of the
    // axis counts.
    const Vec2 half = HalfSize(std::max(p.z, 0.0f));
    left = left && p.x < -half.x;
    right = right && p.x > half.x;
    below = below && p.y < -half.y;
    above = above && p.y > half.y;
  }
  // The distance is that of the object's position because Prepare divides by it; the floor of
  // 0.001 keeps it from being zero or negative.
  return !left && !right && !below && !above &&
         (!camera.perspective || Distance(r.Position()) >= std::max(camera.nearPlane, 1e-3f));
}

void CameraEye::Prepare(DrawList& list, const Renderer& renderer) const {
  if (flat) return;
  // With perspective, all points of a renderer are scaled by its object's distance. That is exact if the object faces the camera.
  const float scale = camera.perspective ? 1 / Distance(renderer.Position()) : 1;
  // Dividing by the distance gives sizes as they would be at distance 1, which is why
  // PixelsPerUnit and ToClip use HalfSize(1).
  const auto axis = [&](Vec3 v) { return inverse * v * scale; };
  list.SetView({axis({1, 0, 0}), axis({0, 1, 0}), axis({0, 0, 1}), axis(-position)});
}

float CameraEye::PixelsPerUnit() const { return camera.PixelRect().height / 2 / std::max(HalfSize(1).y, 1e-6f); }

void CameraEye::ToClip(float (&m)[6]) const {
  const Vec2 half = HalfSize(1);
  const Vec3 x = flat ? turn * Vec3{1, 0, 0} : Vec3{1, 0, 0}, y = flat ? turn * Vec3{0, 1, 0} : Vec3{0, 1, 0};
  const Vec3 at = flat ? position : Vec3{};
  const float sx = 1 / std::max(half.x, 1e-6f), sy = 1 / std::max(half.y, 1e-6f);
  m[0] = x.x * sx, m[1] = x.y * sx, m[2] = -(x.x * at.x + x.y * at.y) * sx;
  m[3] = y.x * sy, m[4] = y.y * sy, m[5] = -(y.x * at.x + y.y * at.y) * sy;
}

}  // namespace engine
