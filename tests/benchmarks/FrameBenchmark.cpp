/*
 * Times a full frame, from the game step to the finished picture, in a house to which the friends
 * have been moved from their dock. Loading, moving the friends and sharpening the pictures happen
 * before the measured loop. The counters describe only the last frame.
 */
#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/play/Stage.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"

using namespace QX::Vesk::Core;

namespace {

/// Measures a step and a drawn frame of 1280 x 720 pixels in the fullest house, with all friends in it.
void FrameOfAFullHouse(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage::Options options;
  options.drawing = true;
  Stage stage(options);
  VeskLoader::LoadSceneWithId(10100);
  stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
  auto& place = *LocalSceneManager::Instance();
  auto* floor = Scenes::FindObject("/House1/Downstairs")->Get<ActionAreaAttach>();
  float x = 13;
  // Each friend leaves the dock before the floor takes it. They stand 1.1 units apart: x grows
  // before its use, so the first is at 14.1 and the second at 15.2.
  for (auto* friendOfTheHouse : place.AnimalDock()->DockArea()->AnimalList()) {
    place.AnimalDock()->DockArea()->InterruptAction(friendOfTheHouse);
    floor->ForceTriggerAction(friendOfTheHouse, Vec2{x += 1.1f, 0.3f});
  }
  stage.Run(3);
  Screen::Capture();  // waits until all pictures are sharp
  for (auto _ : state) {
    stage.Step();
    DrawEngine::DrawFrame();
    // OpenGL may still be working when DrawFrame returns. Waiting here makes its work count in the
    // frame that caused it.
    glFinish();
  }
  const auto frame = DrawEngine::LastFrame();
  state.counters["batches"] = frame.batches;
  state.counters["drawn"] = frame.drawn;
  state.counters["list_ms"] = frame.milliseconds;
}
BENCHMARK(FrameOfAFullHouse)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
