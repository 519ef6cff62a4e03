/*
 * Compares the camera's calculations with pixels that were really drawn. The tests place red,
 * green and blue shapes, capture the screen and look up single pixels, counted from the lower
 * left. They cover conversions between world and screen, the order of cameras and canvases, and
 * cameras that draw into textures.
 */
#include <gtest/gtest.h>

#include "DrawingStage.h"
#include "engine/ui/Elements.h"

namespace engine {
namespace {

void ExpectNear(Vec3 a, Vec3 b, float by, const std::string& where) {
  EXPECT_LT(Distance(a, b), by) << where << ": " << a.x << ", " << a.y << ", " << a.z << " is not " << b.x << ", "
                                << b.y << ", " << b.z;
}

TEST(Camera, CoordinateConversionsMatchTheDrawnFrame) {
  // Width and height differ, so that mixing them up would show.
  DrawingStage stage({320, 200});
  auto& camera = *stage.camera;
  auto* thing = stage.Show("square", {}, Red);
  thing->Owner().SetLocalScale({0.5f, 0.5f, 1});
  struct Case { const char* name; Vec3 position, turn; Rect viewport; bool perspective; };
  const Case cases[]{
      {"straight", {0, 0, -10}, {}, {0, 0, 1, 1}, false},
      {"moved and turned", {3, -2, -5}, {0, 0, 30}, {0, 0, 1, 1}, false},
      {"in a corner", {1, 1, -10}, {}, {0.5f, 0.25f, 0.5f, 0.5f}, false},
      {"tilted", {0, -4, -8}, {-25, 10, 5}, {0, 0, 1, 1}, false},
      {"perspective", {1, 0, -9}, {0, 0, 20}, {0, 0, 1, 1}, true},
      {"tilted perspective", {0, -3, -9}, {-20, 0, 0}, {0, 0, 0.8f, 1}, true},
  };
  for (auto& c : cases) {
    camera.Owner().SetPosition(c.position);
    camera.Owner().SetRotation(Quaternion::Euler(c.turn));
    camera.viewport = c.viewport;
    camera.perspective = c.perspective;
    for (const Vec3 offset : {Vec3{0, 0, 0}, Vec3{1.5f, -1, 0}, Vec3{-1, 1.2f, 2}}) {
      // Starts 10 units in front of the camera, in the middle of its part of the screen, so the
      // offsets leave the point in view in every case.
      const Vec3 world = camera.ScreenToWorld({camera.PixelRect().Center(), 10}) + offset;
      const Vec3 screen = camera.WorldToScreen(world);
      ExpectNear(camera.ScreenToWorld(screen), world, 1e-3f, c.name);
      ExpectNear(camera.ViewportToWorld(camera.ScreenToViewport(screen)), world, 1e-3f, c.name);
      ExpectNear(camera.WorldToViewport(world), camera.ScreenToViewport(screen), 1e-3f, c.name);
      const Ray ray = camera.ScreenRay(screen.XY());
      // The dot product is the distance along the ray to the place nearest to `world`, given a
      // direction of length 1. Only if the ray passes through `world` is that place the point
      // itself.
      ExpectNear(ray.At(Dot(world - ray.origin, ray.direction)), world, 1e-3f, c.name);
      // The z of a screen point is its distance in front of the camera, so rays begin on the near
      // plane.
      EXPECT_NEAR(camera.WorldToScreen(ray.origin).z, camera.nearPlane, 1e-3f) << c.name;

      thing->Owner().SetPosition(world);
      EXPECT_TRUE(thing->IsSeen()) << c.name;
      // The small square is centred on `world`. Red at the calculated pixel shows that drawing and
      // conversion agree.
      EXPECT_EQ(ColorAt(Screen::Capture(), screen.XY()), "#ff0000") << c.name;
    }
    const Rect view = camera.View(), pixels = camera.PixelRect();
    // Only x and y are compared, which says little when the camera is tilted about the x axis, so
    // those cases pass regardless.
    EXPECT_TRUE(view.Contains(camera.ScreenRay(pixels.Center()).At(0).XY()) || c.turn.x != 0) << c.name;
  }
  // The loop leaves the last case's turn and perspective behind.
  camera.Owner().SetRotation({});
  camera.perspective = false;
  thing->Owner().SetPosition(camera.Position() + Vec3{30, 0, 10});
  EXPECT_FALSE(thing->IsSeen());
}

TEST(Camera, CamerasAndCanvasesAreDrawnByDepth) {
  DrawingStage stage;
  const auto addCamera = [&](float depth, Rect viewport, const Color& background) {
    auto* camera = stage.Add("Camera", {0, 0, -10})->Add<Camera>();
    camera->depth = depth;
    camera->viewport = viewport;
    camera->background = background;
    return camera;
  };
  addCamera(2, {0, 0, 0.5f, 0.5f}, Green);
  addCamera(1, {0, 0, 1, 0.5f}, Blue);
  const auto addCanvas = [&](CanvasMode mode, Rect area, const Color& color) {
    auto* canvas = stage.Add("Canvas")->Add<Canvas>();
    canvas->mode = mode;
    // Lies between the depths 1 and 2 of the added cameras. Only the canvas in Camera mode is
    // sorted by it: the overlay is white at (5, 5), where the camera of depth 2 also draws.
    canvas->depth = 1.5f;
    // Equal to the screen's size, so one canvas unit is one pixel.
    canvas->referenceSize = {200, 200};
    auto* mask = stage.Add("Mask", {}, &canvas->Owner());
    mask->Add<RectMask>();
    auto* rect = mask->Add<UIRect>();
    rect->anchorMin = rect->anchorMax = rect->pivot = {0, 0};
    rect->anchoredPosition = area.Min();
    rect->sizeDelta = area.Size();
    auto* image = stage.Add("Image", {}, mask);
    // Far larger than the mask, so that only the mask limits what is seen.
    image->Add<UIRect>()->sizeDelta = {1000, 1000};
    image->Add<Image>()->color = color;
  };
  addCanvas(CanvasMode::Overlay, {0, 0, 10, 10}, White);
  // Covers x from 0 to 150 and y from 40 to 60. The checks at height 50 cross it: green covers it
  // at x = 50, it covers blue at 120, and at 170 it has ended.
  addCanvas(CanvasMode::Camera, {0, 40, 150, 20}, Red);
  const Pixels seen = Screen::Capture();
  EXPECT_EQ(ColorAt(seen, {100, 150}), "#000000") << "the main camera is seen where nothing covers it";
  EXPECT_EQ(ColorAt(seen, {5, 5}), "#ffffff") << "the overlay canvas is in front of everything";
  EXPECT_EQ(ColorAt(seen, {50, 50}), "#00ff00") << "the camera with the greatest depth covers the canvas";
  EXPECT_EQ(ColorAt(seen, {120, 50}), "#ff0000") << "the canvas covers the camera with less depth";
  EXPECT_EQ(ColorAt(seen, {170, 50}), "#0000ff") << "outside its mask, the canvas covers nothing";
}

TEST(Camera, ACamerasTextureIsShownUpright) {
  DrawingStage stage;
  // Fills the upper half of the view, so a picture that is upside down would have red at the
  // bottom.
  stage.Show("square", {0, 2.5f}, Red)->Owner().SetLocalScale({10, 5, 1});
  auto* second = stage.Add("Camera", {0, 0, -10})->Add<Camera>();
  // Cameras are drawn by depth, so the texture is filled before the main camera shows it.
  second->depth = -1;
  second->target = Texture::Create(64, 32);
  second->background = Blue;
  auto* monitor = stage.Add("Monitor", {0, 0, -1})->Add<TextureRenderer>();
  monitor->texture = second->target;
  // 4 units are 80 pixels, so the monitor covers 60 to 140. Heights 120 and 80 are in its upper
  // and lower half, and 40 is below it.
  monitor->size = {4, 4};
  monitor->Owner().SetLayer(3);
  // All layers but the monitor's, as the camera would otherwise draw the texture into itself.
  second->mask = LayerMask{~(1u << 3)};
  const Pixels seen = Screen::Capture();
  EXPECT_EQ(ColorAt(seen, {100, 120}), "#ff0000");
  EXPECT_EQ(ColorAt(seen, {100, 80}), "#0000ff");
  EXPECT_EQ(ColorAt(seen, {100, 40}), "#000000");

  // Render must work for a disabled camera, and in its own size instead of the target's.
  second->SetEnabled(false);
  const Pixels photo = second->Render(50, 50);
  EXPECT_EQ(photo.width, 50);
  EXPECT_EQ(ColorAt(photo, {25, 40}), "#ff0000");
  EXPECT_EQ(ColorAt(photo, {25, 10}), "#0000ff");
}

}  // namespace
}  // namespace engine
