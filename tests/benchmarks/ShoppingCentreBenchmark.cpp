/*
 * Times drawing the shopping centre floor by floor, and the change between it and another place.
 * Both benchmarks register the game, make a Stage, select the edition and load a first place
 * through Go before timing begins. Go steps the stage until loading ends or its limit is reached.
 */
#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

#include "app/Modules.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/PictureCache.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"

using namespace QX::Vesk::Core;

namespace {

void Go(Stage& stage, int place) {
  VeskLoader::LoadSceneWithId(place);
  stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
}

/// Measures a step and a drawn frame at each floor's liveliest spot, in front of the building's large window.
void FloorOfTheShoppingCentre(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage({.drawing = true});
  VeskGameName::SelectEdition("Quorra");
  Go(stage, 20100);
  auto* camera = LocalSceneManager::Instance()->CameraController();
  // The argument runs from 1 to 4, while floorLevels is indexed from 0, so argument 1 shows
  // floorLevels[0].
  const int floor = static_cast<int>(state.range(0)) - 1;
  camera->SetCameraPosition({26, camera->FloorLevelContainer()->floorLevels[floor]->Position().y}, floor);
  stage.Run(1);
  // An untimed frame and Finish come first, to keep the first work on pictures out of the
  // measurement.
  DrawEngine::DrawFrame();
  PictureCache::Finish();
  for (auto _ : state) {
    stage.Step();
    DrawEngine::DrawFrame();
    // Waits until the graphics commands are done. Without it, the loop would time little more than
    // issuing them.
    glFinish();
  }
}
BENCHMARK(FloorOfTheShoppingCentre)->DenseRange(1, 4)->Unit(benchmark::kMillisecond)->UseRealTime();

void TripToTheShoppingCentre(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage;
  VeskGameName::SelectEdition("Quorra");
  Go(stage, 20200);
  // One iteration is a round trip of two loads. It ends at 20200, where the next one starts.
  for (auto _ : state) {
    Go(stage, 20100);
    Go(stage, 20200);
  }
}
BENCHMARK(TripToTheShoppingCentre)->Unit(benchmark::kMillisecond);

}  // namespace
