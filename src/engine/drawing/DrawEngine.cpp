#include "engine/drawing/DrawEngine.h"

#include <epoxy/gl.h>

#include <algorithm>
#include <chrono>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/CameraEye.h"
#include "engine/drawing/CanvasDrawing.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/Painter.h"
#include "engine/drawing/PictureCache.h"
#include "engine/drawing/RenderOrder.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

CanvasSource canvasSource = nullptr;
DrawEngine::Stats stats{};

struct State {
  bool running = false;
  bool hasScreen = false;                 // off-screen contexts have none
  std::shared_ptr<Texture> ownScreen;     // then this is it
  RenderOrder order;
  std::vector<CanvasPass> canvases;
  DrawList list{1};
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
  const int width = std::max(Screen::Width(), 1), height = std::max(Screen::Height(), 1);
  auto& s = S();
  if (s.hasScreen) return {0, width, height, false, {0, 0, float(width), float(height)}};
  if (!s.ownScreen || s.ownScreen->Width() != width || s.ownScreen->Height() != height)
    s.ownScreen = Texture::Create(width, height);
  return Onto(*s.ownScreen);
}

void Count(const DrawList& list) {
  stats.batches += static_cast<int>(list.Batches().size());
  stats.vertices += static_cast<int>(list.Vertices().size());
}

/// The camera's own target and viewport are those of `whole`.
void Draw(const Camera& camera, const Surface& whole) {
  Surface surface = whole;
  surface.part = camera.PixelRect();
  if (surface.part.width < 1 || surface.part.height < 1) return;
  if (camera.clears) Painter::Clear(surface, camera.background);
  const CameraEye eye(camera);
  DrawList& list = S().list;
  list.Clear(eye.PixelsPerUnit());
  for (Renderer* r : S().order.For(eye)) {
    eye.Prepare(list, *r);
    World::Guard(*r, "Draw", [&] { r->Draw(list); });
    ++stats.drawn;
  }
  float toClip[6];
  eye.ToClip(toClip);
  Painter::Draw(list, toClip, surface);
  Count(list);
}

void Draw(const CanvasPass& pass, const Surface& surface) {
  DrawList& list = S().list;
  list.Clear(1);
  pass.draw(*pass.canvas, list);
  const float toClip[6]{2 / surface.part.width, 0, -1, 0, 2 / surface.part.height, -1};
  Painter::Draw(list, toClip, surface);
  Count(list);
}

/// Cameras and the canvases among them by depth, then the canvases over all.
void DrawAll(const Surface& screen) {
  stats = {};
  Painter::Clear(screen, Black);
  auto& canvases = S().canvases;
  canvases.clear();
  if (canvasSource) canvasSource(canvases);
  std::ranges::stable_sort(canvases, [](auto& a, auto& b) { return a.overlay != b.overlay ? b.overlay : a.depth < b.depth; });
  size_t next = 0;
  const auto drawCanvases = [&](auto&& goesBefore) {
    for (; next < canvases.size() && goesBefore(canvases[next]); ++next) Draw(canvases[next], screen);
  };
  for (auto* camera : std::vector(Camera::All())) {
    drawCanvases([&](auto& canvas) { return !canvas.overlay && canvas.depth < camera->depth; });
    Draw(*camera, camera->target ? Onto(*camera->target) : screen);
  }
  drawCanvases([](auto&) { return true; });
}

/// Draws until no picture wants to be sharper. Each round may ask for more.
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
  auto& s = S();
  if (s.running) return true;
  if (!Painter::Start()) return false;
  glBindFramebuffer(GL_FRAMEBUFFER, 0);
  s.hasScreen = glCheckFramebufferStatus(GL_FRAMEBUFFER) == GL_FRAMEBUFFER_COMPLETE;
  return s.running = true;
}

void DrawEngine::Stop() {
  auto& s = S();
  if (!s.running) return;
  s.ownScreen = nullptr;
  SaveTextures();
  PictureCache::Stop();
  Atlas::Clear();
  Painter::Stop();
  s.running = false;
}

bool DrawEngine::Running() { return S().running; }

void DrawEngine::DrawFrame() {
  if (!Running()) return;
  const auto begin = std::chrono::steady_clock::now();
  PictureCache::Update();
  DrawAll(OntoScreen());
  Atlas::Recycle();
  stats.atlasPages = Atlas::PageCount();
  stats.milliseconds = std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - begin).count();
}

void DrawEngine::FinishPictures() { PictureCache::Finish(); }
DrawEngine::Stats DrawEngine::LastFrame() { return stats; }

std::shared_ptr<Texture> DrawEngine::DrawToTexture() {
  auto picture = Texture::Create(Screen::Width(), Screen::Height());
  if (Running()) UntilSharp([&] { DrawAll(Onto(*picture)); });
  return picture;
}

void DrawEngine::DrawCamera(Camera& camera, const Texture& target) {
  if (Running()) UntilSharp([&] {
    Painter::Clear(Onto(target), engine::Clear);
    Draw(camera, Onto(target));
  });
}

}  // namespace engine
