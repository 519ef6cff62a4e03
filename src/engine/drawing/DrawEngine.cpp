#include "engine/drawing/DrawEngine.h"

#include <epoxy/gl.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <cmath>
#include <utility>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/CameraEye.h"
#include "engine/drawing/CanvasDrawing.h"
#include "engine/drawing/FramePasses.h"
#include "engine/drawing/FramePicture.h"
#include "engine/drawing/PictureCache.h"
#include "engine/drawing/RenderOrder.h"
#include "engine/drawing/Renderer.h"
#include "engine/drawing/SlowPieces.h"
#include "engine/objects/World.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

// The whole frame is painted again after this many seconds, as a graphics card may lose textures while the computer is suspended.
constexpr double PaintsAnewEvery = 1.5;

CanvasSource canvasSource = nullptr;
DrawEngine::Stats stats{};

struct State {
  bool running = false;
  FramePicture picture;
  bool lost = false;                      // true if the window has lost its content
  double paintedAnew = 0;                 // time of the last complete repaint, in seconds
  RenderOrder order;
  std::vector<CanvasPass> canvases;
  FramePasses shown, other;               // for the screen's frames, and for screenshots
  SlowPieces slow;
};
State& S() {
  static auto& state = *new State;
  return state;
}

Surface Onto(const Texture& texture) {
  const float width = static_cast<float>(texture.Width()), height = static_cast<float>(texture.Height());
  return {texture.Framebuffer(), texture.Width(), texture.Height(), true, {0, 0, width, height}};
}

Surface OntoScreen() {
  if (S().picture.Resize(std::max(Screen::Width(), 1), std::max(Screen::Height(), 1))) S().shown.Forget();
  return S().picture.Frame();
}

void Count(const DrawList& list) {
  stats.batches += static_cast<int>(list.Batches().size());
  stats.vertices += static_cast<int>(list.Vertices().size());
}

/// Adds what a camera shows. `whole` must have the size of the camera's target, or of the screen if it has none.
void Add(FramePasses& passes, const Camera& camera, const Surface& whole) {
  const Rect part = camera.PixelRect();
  if (part.width < 1 || part.height < 1) return;
  auto& pass = passes.Add();
  pass.surface = whole;
  pass.surface.part = part;
  pass.clears = camera.clears;
  pass.background = camera.background;
  const CameraEye eye(camera);
  pass.list.Clear(eye.PixelsPerUnit());
  eye.ToClip(pass.toClip);
  pass.list.CutOutsideView(pass.toClip);
  for (Renderer* r : S().order.For(eye)) {
    pass.list.BeginPiece();
    eye.Prepare(pass.list, *r);
    World::Guard(*r, "Draw", [&] { r->Draw(pass.list); });
    ++stats.drawn;
  }
  Count(pass.list);
}

void Add(FramePasses& passes, const CanvasPass& canvas, const Surface& surface) {
  auto& pass = passes.Add();
  pass.surface = surface;
  pass.clears = false;
  pass.list.Clear(1);
  canvas.draw(*canvas.canvas, pass.list);
  std::ranges::copy(std::array{2 / surface.part.width, 0.0f, -1.0f, 0.0f, 2 / surface.part.height, -1.0f}, pass.toClip);
  Count(pass.list);
}

void DrawOnto(const Texture& target, const Camera& camera) {
  FramePasses passes;
  Add(passes, camera, Onto(target));
  passes.Paint();
  Painter::TextureChanged(target.Id());
}

/// Adds what all cameras and canvases show, from back to front. Cameras that draw on a texture do so immediately.
void AddAll(FramePasses& passes, const Surface& screen) {
  stats = {};
  passes.Clear();
  auto& ground = passes.Add();
  ground.surface = screen;
  ground.clears = true;
  ground.background = Black;
  ground.list.Clear(1);
  auto& canvases = S().canvases;
  canvases.clear();
  if (canvasSource) canvasSource(canvases);
  std::ranges::stable_sort(canvases, [](auto& a, auto& b) { return a.overlay != b.overlay ? b.overlay : a.depth < b.depth; });
  size_t next = 0;
  const auto drawCanvases = [&](auto&& goesBefore) {
    for (; next < canvases.size() && goesBefore(canvases[next]); ++next) Add(passes, canvases[next], screen);
  };
  for (auto* camera : std::vector(Camera::All())) {
    drawCanvases([&](auto& canvas) { return !canvas.overlay && canvas.depth < camera->depth; });
    if (camera->target) DrawOnto(*camera->target, *camera);
    else Add(passes, *camera, screen);
  }
  drawCanvases([](auto&) { return true; });
}

/// Draws until all pictures are sharp. Each round may request more pictures.
template <class F> void UntilSharp(F&& draw) {
  draw();
  for (int round = 0; round < 8 && PictureCache::IsBusy(); ++round) {
    PictureCache::Finish();
    draw();
  }
}

}  // namespace

void SetCanvasSource(CanvasSource source) { canvasSource = source; }

bool DrawEngine::Start() {
  auto& running = S().running;
  return running = running || Painter::Start();
}

void DrawEngine::Stop() {
  auto& s = S();
  if (!s.running) return;
  s.picture.Free();
  MoveTexturesToMemory();
  PictureCache::Stop();
  Atlas::Clear();
  Painter::Stop();
  s.running = false;
}

bool DrawEngine::Running() { return S().running; }

void DrawEngine::ShowAgain() { S().lost = true; }

bool DrawEngine::DrawFrame() {
  if (!Running()) return true;
  const auto begin = std::chrono::steady_clock::now();
  Atlas::Recycle();  // first, so that unused regions make room for new pictures
  PictureCache::Update();
  AddAll(S().shown, OntoScreen());
  S().slow.Next(S().shown);
  const double now = Time::Real();
  // The difference may be negative: the time restarts when the program changes to another game.
  const bool anew = std::abs(now - S().paintedAnew) >= PaintsAnewEvery;
  if (anew) S().paintedAnew = now;
  const bool changed = S().shown.PaintChanges(S().picture, anew);
  stats.atlasPages = Atlas::PageCount();
  stats.milliseconds = std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - begin).count();
  return std::exchange(S().lost, false) || changed;
}

void DrawEngine::CopyToWindow(int width, int height) { S().picture.CopyToWindow(width, height); }
Pixels DrawEngine::ShownFrame() { return S().picture.Read(); }
void DrawEngine::FinishPictures() { PictureCache::Finish(); }
DrawEngine::Stats DrawEngine::LastFrame() { return stats; }

std::shared_ptr<Texture> DrawEngine::DrawToTexture() {
  auto picture = Texture::Create(Screen::Width(), Screen::Height());
  if (Running()) UntilSharp([&] {
    AddAll(S().other, Onto(*picture));
    S().slow.Hold(S().other);
    S().other.Paint();
  });
  return picture;
}

void DrawEngine::DrawCamera(Camera& camera, const Texture& target) {
  if (Running()) UntilSharp([&] {
    Painter::Clear(Onto(target), engine::Clear);
    DrawOnto(target, camera);
  });
}

}  // namespace engine
