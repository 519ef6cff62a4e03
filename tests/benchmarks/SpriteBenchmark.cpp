#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Random.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

/// Measures frames of 1280 x 720 pixels with 5,000 small pictures that all move and turn. As with a window, a frame is painted
/// while the next one is prepared.
void MovingSprites(benchmark::State& state) {
  Stage::Options options;
  options.drawing = true;
  options.assets = Resources::ProjectFolder() + "../tests/engine/drawing/assets/";
  Stage stage(options);
  stage.AddCamera(3.6f);
  const auto picture = Resources::Load<Picture>("ball");
  std::vector<SceneObject*> sprites;
  for (int i = 0; i < 5000; ++i) {
    auto* sprite = stage.Add("Sprite", {Random::Range(-6.4f, 6.4f), Random::Range(-3.6f, 3.6f)});
    sprite->SetLocalScale(Vec3{0.32f, 0.32f, 1});
    sprite->Add<PictureRenderer>()->picture = picture;
    sprites.push_back(sprite);
  }
  Screen::Capture();  // waits until the picture is sharp
  float angle = 0;
  constexpr int Frames = 30;
  while (state.KeepRunningBatch(Frames)) {
    for (int i = 0; i < Frames; ++i) {
      angle += 3;
      for (auto* sprite : sprites) {
        sprite->SetAngle(angle);
        sprite->Move(Vec3{angle > 360 ? -0.01f : 0.01f, 0});
      }
      if (angle > 720) angle = 0;
      DrawEngine::DrawFrame();
      glFlush();
    }
    glFinish();
  }
  const auto frame = DrawEngine::LastFrame();
  state.counters["batches"] = frame.batches;
  state.counters["drawn"] = frame.drawn;
  state.counters["list_ms"] = frame.milliseconds;
}
BENCHMARK(MovingSprites)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace engine
