/*
 * Keeps the list of enabled cameras and converts points between screen, viewport and world. A
 * screen point in pixels becomes a share of the camera's rectangle, 0 to 1 inside it, and
 * CameraEye turns that into a world position; the opposite way takes the same steps in reverse. In
 * screen and viewport points, z is the depth as seen from the camera. PixelRect is the common
 * basis, so the conversions follow the target texture if there is one, and the screen otherwise.
 */
#include "engine/drawing/Camera.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/CameraEye.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/platform/Platform.h"

namespace engine {
namespace {
std::vector<Camera*>& ActiveCameras() {
  static std::vector<Camera*> cameras;
  return cameras;
}
}  // namespace

void Camera::Describe(Description& d) {
  Component::Describe(d);
  d("size", size)("depth", depth)("nearPlane", nearPlane)("farPlane", farPlane)("perspective", perspective)(
      "fieldOfView", fieldOfView)("clears", clears)("background", background)("viewport", viewport)("mask", mask)(
      "target", target);
}

// The list holds plain pointers, so a camera must be disabled before it is destroyed.
void Camera::OnEnable() { ActiveCameras().push_back(this); }
void Camera::OnDisable() { std::erase(ActiveCameras(), this); }

const std::vector<Camera*>& Camera::All() {
  auto& cameras = ActiveCameras();
  // Checks the order in each call, as `depth` can change at any time. Cameras of equal depth keep
  // their present order. The caller gets the list itself, so enabling or disabling a camera during
  // a loop over it disturbs the loop.
  if (!std::ranges::is_sorted(cameras, {}, &Camera::depth)) std::ranges::stable_sort(cameras, {}, &Camera::depth);
  return cameras;
}

Camera* Camera::Main() {
  // If several cameras have the tag, the one with the lowest depth is returned.
  for (auto* c : All()) if (c->Owner().Tag() == "MainCamera") return c;
  return nullptr;
}

Rect Camera::PixelRect() const {
  const float width = target ? target->Width() : Screen::Width(), height = target ? target->Height() : Screen::Height();
  // On a target 800 pixels wide, a viewport with x = 0.5 and width 0.5 gives x = 400 and width
  // 400.
  return {viewport.x * width, viewport.y * height, viewport.width * width, viewport.height * height};
}

float Camera::Aspect() const {
  const Rect pixels = PixelRect();
  return pixels.height > 0 && pixels.width > 0 ? pixels.width / pixels.height : 1;
}

// Follows the rays through the four corners to the plane z = 0 and returns the box around the
// points they meet. A ray from z = -10 with a direction of z = 1 goes 10 units. For a tilted
// camera, the box can be larger than what is visible.
Rect Camera::View() const {
  const Rect pixels = PixelRect();
  Bounds view;
  for (const Vec2 corner : {pixels.Min(), pixels.Max(), Vec2(pixels.x, pixels.Max().y), Vec2(pixels.Max().x, pixels.y)}) {
    const Ray ray = ScreenRay(corner);
    // A ray parallel to the plane z = 0 never meets it. Its origin is used instead.
    const float way = std::abs(ray.direction.z) > 1e-5f ? -ray.origin.z / ray.direction.z : 0;
    view.Add(ray.At(way));
  }
  return {view.min.x, view.min.y, view.max.x - view.min.x, view.max.y - view.min.y};
}

Vec3 Camera::ScreenToViewport(Vec3 screen) const {
  const Rect pixels = PixelRect();
  return {(screen.x - pixels.x) / std::max(pixels.width, 1e-6f), (screen.y - pixels.y) / std::max(pixels.height, 1e-6f), screen.z};
}

Vec3 Camera::ViewportToWorld(Vec3 p) const {
  const CameraEye eye(*this);
  const Vec2 half = eye.HalfSize(p.z);
  // Maps 0 to 1 onto -1 to 1 around the middle of the view: an x of 0.75 becomes 0.5, half of the
  // way to the edge.
  return eye.ToWorld({(p.x * 2 - 1) * half.x, (p.y * 2 - 1) * half.y, p.z});
}

Vec3 Camera::WorldToViewport(Vec3 world) const {
  const CameraEye eye(*this);
  const Vec3 p = eye.ToEye(world);
  Vec2 half = eye.HalfSize(p.z);
  // Avoids a division by 0 for a point at the position of a perspective camera.
  if (std::abs(half.y) < 1e-6f) half = Vec2(Aspect(), 1) * 1e-6f;
  return {(p.x / half.x + 1) / 2, (p.y / half.y + 1) / 2, p.z};
}

Vec3 Camera::ScreenToWorld(Vec3 screen) const { return ViewportToWorld(ScreenToViewport(screen)); }

Vec3 Camera::WorldToScreen(Vec3 world) const {
  const Vec3 p = WorldToViewport(world);
  const Rect pixels = PixelRect();
  return {pixels.x + p.x * pixels.width, pixels.y + p.y * pixels.height, p.z};
}

Ray Camera::ScreenRay(Vec2 screen) const {
  const Vec3 origin = ScreenToWorld({screen, nearPlane});
  // Without perspective, the rays of all pixels are parallel.
  if (!perspective) return {origin, Owner().Forward()};
  // The second point is one unit deeper at the same pixel, so the difference gives the direction
  // through that pixel.
  return {origin, (ScreenToWorld({screen, nearPlane + 1}) - origin).Normalized()};
}

Pixels Camera::Render(int width, int height) {
  const auto picture = Texture::Create(width, height);
  // Sets target and viewport while drawing, so that conversions between screen and world match the texture.
  const auto usualTarget = std::exchange(target, picture);
  const Rect usualViewport = std::exchange(viewport, Rect{0, 0, 1, 1});
  DrawEngine::DrawCamera(*this, *picture);
  target = usualTarget;
  viewport = usualViewport;
  return picture->Read();
}

int Screen::Width() { return static_cast<int>(Platform::Current().ScreenSize().x); }
int Screen::Height() { return static_cast<int>(Platform::Current().ScreenSize().y); }
float Screen::Dpi() {
  const float dpi = Platform::Current().Dpi();
  // Callers get a positive number even if the platform reports none, so they can divide by it.
  return dpi > 0 ? dpi : 160;
}
Rect Screen::SafeArea() { return Platform::Current().SafeArea(); }
Pixels Screen::Capture() {
  // Premultiplied colours already look as they do on black, so only alpha needs changing below.
  Pixels pixels = DrawEngine::DrawToTexture()->ReadPremultiplied();
  for (size_t i = 3; i < pixels.rgba.size(); i += 4) pixels.rgba[i] = 255;  // makes the picture opaque, as a window ignores alpha
  return pixels;
}

}  // namespace engine
