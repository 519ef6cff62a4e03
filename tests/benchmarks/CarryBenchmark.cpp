/*
 * Carries random things through each built place with a simulated finger and times the steps while
 * a thing is held as well as the drop. Every place becomes a benchmark of its own, registered
 * before main runs. The time reported for an iteration is that of the drop alone; the worst step
 * and the worst drop go into counters.
 */
#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>

#include "app/Modules.h"
#include "devtools/GameCheck.h"
#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/play/Stage.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

// Uses the steady clock, which changes of the system time do not affect.
template <class Work> double Milliseconds(Work&& work) {
  const auto start = std::chrono::steady_clock::now();
  work();
  return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

/// Measures drops of random things on other things and friends, and the average step while a thing is held. Reports the longest
/// times, in milliseconds.
void CarryInAPlace(benchmark::State& state, int place) {
  constexpr int Held = 20;  // steps for which a thing is held
  RegisterGame();
  engine::Stage stage(engine::Stage::Options{.drawing = true});
  VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
  VeskLoader::LoadSceneWithId(place);
  stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
  stage.Run(2);
  // Draws things at random until one can be dragged and is to be had, so the place must contain at
  // least one. Entries that are null or of another type fail the cast and are skipped.
  const auto any = [](bool mayBeFriend) {
    for (auto& items = LocalSceneManager::Instance()->ActiveItems();;)
      if (auto* thing = dynamic_cast<ItemDraggable*>(items[size_t(Random::Range(0, int(items.size())))].Get());
          thing && thing->Drag() && PlaceInspector::IsToBeHad(*thing) && (mayBeFriend || !thing->AsAnimal())) return thing;
  };
  double worstStep = 0, worstDrop = 0;
  for (auto _ : state) {
    // The goal lies up to 2 units above a random thing or friend, so that many drops meet
    // something that could take the thing.
    const Vec2 goal = any(true)->Position().XY() + Vec2{0, Random::Range(0.0f, 2.0f)};
    TestFinger::LookAt(goal);
    TestFinger finger(*any(false));
    engine::Screen::Capture();  // draws the frame, as in the game
    finger.CarryMiddleTo(goal);
    // An average over 20 steps: if they take 30 ms together, this counts as 1.5 ms.
    worstStep = std::max(worstStep, Milliseconds([&] { stage.Step(Held); }) / Held);
    const double drop = Milliseconds([&] { finger.LetGo(); });
    worstDrop = std::max(worstDrop, drop);
    // UseManualTime expects seconds, so a drop of 5 ms is passed as 0.005.
    state.SetIterationTime(drop / 1000);
    stage.Run(1);
  }
  state.counters["step"] = worstStep;
  state.counters["drop"] = worstDrop;
}
// The initializer of this constant registers the benchmarks, as their number depends on the built
// places.
const bool eachPlace = [] {
  for (int place : GameCheck::BuiltPlaces())
    benchmark::RegisterBenchmark(("CarryInAPlace/" + ItemTypeHelper::GetSceneName(place)).c_str(), CarryInAPlace, place)
        ->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(60);
  return true;
}();

}  // namespace
}  // namespace QX::Vesk::Core
