/*
 * Fills the street with 500 things and 20 friends and times two cases there: a single step, and
 * the return from another place. Crowd does the filling through the pool and the floor area, as
 * preparation outside the measured time. Both benchmarks report the number of active items, which
 * shows how full the street was at the end.
 */
#include <benchmark/benchmark.h>

#include <algorithm>

#include "app/Modules.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/play/Stage.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/AnimalSaveData.h"

using namespace QX::Vesk::Core;

namespace {

// Loading goes on over several steps, so this runs the stage until the loader is done, with a
// limit of 30.
void Go(Stage& stage, int place) {
  VeskLoader::LoadSceneWithId(place);
  stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
}

// Returns the first floor area that is found, or null if there is none. Crowd needs one.
ActionAreaAttach* Floor() {
  for (auto* area : Scenes::FindAll<ActionAreaAttach>()) if (area->IsFloorArea()) return area;
  return nullptr;
}

/// Opens the street, and puts 500 things and 20 friends on its pavement.
void Crowd(Stage& stage) {
  Go(stage, 10700);
  auto* floor = Floor();
  const Bounds ground = floor->Get<Collider2D>()->WorldBounds();
  // The order matters: the thing is active and initialized before it gets its saved data, and has
  // this data before the floor takes it. Things without a record keep the state from the pool.
  auto put = [&](ItemDraggable* thing, std::shared_ptr<ItemSaveData> record) {
    thing->Owner().SetActive(true);
    thing->Initialize();
    thing->ToggleObject(ObjectState::Active, true);
    if (record) thing->ApplySaveData(record);
    floor->ForceTriggerAction(thing, Vec2{Random::Range(ground.min.x, ground.max.x), ground.Center().y});
  };
  // Collects the kinds before anything is added. A kind that occurs twice in the street is listed
  // twice and so is also used more often.
  std::vector<int> kinds;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems()) if (item && item->ItemId() >= 10000) kinds.push_back(item->ItemId());
  auto& pool = ItemDraggablePoolManager::Instance();
  // Takes the kinds in turn: with 40 kinds, thing 40 is of the first kind again. At least one kind
  // must exist.
  for (int i = 0; i < 500; ++i) put(pool.GetItem(kinds[i % kinds.size()]), nullptr);
  const auto& cast = EnumOf(AnimalType{}).members;
  for (int i = 0; i < 20; ++i) {
    auto record = std::make_shared<AnimalSaveData>();
    record->ItemId = 100;
    record->LocationId = record->DefaultLocationId = 10700;
    // Gives each friend an id of its own and of equal length, from 10000CROWD010 to 10000CROWD029.
    record->UniqueId = "10000CROWD0" + std::to_string(10 + i);
    // Skips the first member of the enum, so the 20 friends get members 1 to 20.
    record->animalType = static_cast<AnimalType>(cast[i + 1].value);
    put(pool.GetItem(100), record);
  }
  stage.Run(1);
}

void StepInAFullPlace(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage;
  Crowd(stage);
  for (auto _ : state) stage.Step();
  state.counters["things"] = LocalSceneManager::Instance()->ActiveItems().size();
}
BENCHMARK(StepInAFullPlace)->Unit(benchmark::kMicrosecond);

/// Measures the return to the full street, until a child can play there.
void ReturnToAFullPlace(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage;
  Crowd(stage);
  for (auto _ : state) {
    state.PauseTiming();
    // Leaving the street is not timed, only the way back.
    Go(stage, 10200);
    state.ResumeTiming();
    Go(stage, 10700);
  }
  state.counters["things"] = LocalSceneManager::Instance()->ActiveItems().size();
}
BENCHMARK(ReturnToAFullPlace)->Unit(benchmark::kMillisecond);

}  // namespace
