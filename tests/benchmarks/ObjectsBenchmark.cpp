/*
 * Times basic work of the engine without the game: loading, leaving and copying objects, updating
 * components, and writing and reading JSON. The scene benchmarks share Place, which writes a
 * generated scene and its picture to a folder of assets and runs a stage on it. The JSON
 * benchmarks use made-up records instead. Steps that would distort a result are done before the
 * loop or while the timing is paused.
 */
#include <benchmark/benchmark.h>

#include "../engine/objects/AssetsFolder.h"
#include "engine/data/Json.h"
#include "engine/objects/Component.h"
#include "engine/objects/Registry.h"
#include "engine/objects/Template.h"
#include "engine/objects/World.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

// A component whose Update only counts, so that the measured time is almost entirely that of the
// engine around it.
class Idler : public Component {
  DESCRIBED(Idler, Component, "Bench.Idler")
 public:
  float speed = 1;
  std::string sound;
  Ref<SceneObject> home;
  int updates = 0;
  void Update() override { ++updates; }
};
// Names the fields that a scene can set, with the same keys that HouseScene writes. The counter
// updates is left out, so it is no part of the description.
void Idler::Describe(Description& d) {
  Component::Describe(d);
  d("speed", speed)("sound", sound)("home", home);
}

/// Returns a scene of 1,000 groups. Each has five objects, four of them with a picture, a collider and an Idler.
std::string HouseScene() {
  std::string json = "{\"objects\": [\n";
  for (int group = 0; group < 1000; ++group) {
    // The comma goes before every group but the first, as JSON allows none after the last. The
    // same holds for the things inside a group.
    json += (group ? ",\n" : "") + std::string("{\"name\": \"Group") + std::to_string(group) + "\", \"at\": [3, " + std::to_string(group) + "], \"children\": [\n";
    for (int i = 0; i < 4; ++i)
      json += std::string(i ? ",\n" : "") + "  {\"name\": \"Thing" + std::to_string(i) + "\", \"at\": [1.5, 0.25], \"turn\": 30,\n"
              "    \"PictureRenderer\": {\"picture\": \"things/ball\", \"color\": \"#ffcc00\", \"sortingOrder\": 3},\n"
              "    \"BoxCollider2D\": {\"size\": [1, 2]},\n"
              "    \"Idler\": {\"speed\": 2.5, \"sound\": \"Pop\", \"home\": \"..\"}}";
    json += "]}";
  }
  return json + "]}";
}

// Provides the generated scene House. Idler is registered and the files are written before a
// benchmark loads the scene, which refers to both.
struct Place {
  Place() : stage(Options(assets.path)) {
    Registry::Add<Idler>();
    assets.Write("pictures/things/ball.svg", R"(<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100"><circle cx="50" cy="50" r="50"/></svg>)");
    assets.Write("scenes/House.json", HouseScene());
  }
  static Stage::Options Options(const std::string& folder) {
    Stage::Options options;
    options.assets = folder;
    return options;
  }
  // Must stay above stage: members are built in this order, and the stage needs the path. In the
  // reverse order at the end, the stage goes before its folder.
  AssetsFolder assets;
  Stage stage;
};

void LoadScene(benchmark::State& state) {
  Place place;
  for (auto _ : state) {
    Scenes::Load("House");
    state.PauseTiming();
    // Frees destroyed objects in each round so that they do not pile up, but outside the measured
    // time.
    World::FreeDestroyed();
    state.ResumeTiming();
  }
  // A line in the log makes the benchmark fail, as a scene that loads with errors would give a
  // meaningless time.
  for (auto& line : place.stage.TakeLog()) state.SkipWithError(line.c_str());
}
BENCHMARK(LoadScene)->Name("Load a scene of 5,000 objects")->Unit(benchmark::kMillisecond);

// The opposite of LoadScene: here loading is left out, while unloading and freeing the objects
// both count.
void LeaveScene(benchmark::State& state) {
  Place place;
  for (auto _ : state) {
    state.PauseTiming();
    Scenes::Load("House");
    state.ResumeTiming();
    Scenes::Unload("House");
    World::FreeDestroyed();
  }
}
BENCHMARK(LeaveScene)->Name("Leave a scene of 5,000 objects")->Unit(benchmark::kMillisecond);

// Group5 and its four children make the five objects. The time includes destroying the copy,
// without which the scene would grow with every round.
void CopyTree(benchmark::State& state) {
  Place place;
  Scenes::Load("House");
  const SceneObject* group = Scenes::FindObject("Group5");
  for (auto _ : state) DestroyNow(Copy(*group));
  World::FreeDestroyed();
}
BENCHMARK(CopyTree)->Name("Copy five objects")->Unit(benchmark::kMicrosecond);

// Runs only the updates in the loop, not whole steps of the stage. The one step before it is not
// timed.
void IdleUpdates(benchmark::State& state) {
  Stage stage;
  for (int i = 0; i < 5000; ++i) stage.Add("idler")->Add<Idler>();
  stage.Step();
  for (auto _ : state) World::Run(Component::HasUpdate);
}
BENCHMARK(IdleUpdates)->Name("Update 5,000 idle components")->Unit(benchmark::kMicrosecond);

/// Returns 3,000 records, as many as in a large save.
Json SaveRecords() {
  Json all;
  for (int i = 0; i < 3000; ++i) {
    Json& record = all.Set("item" + std::to_string(i), {});
    record.Set("$type", "QX.Vesk.Core.SaveData.ItemDraggableSaveData");
    // Multiples of 0.37 give numbers with many different digits, which cost more to write and read
    // than round ones.
    for (auto* name : {"x", "y", "z", "angle", "scale"}) record.Set(name, 0.37f * static_cast<float>(i));
    for (auto* name : {"id", "location", "areaIndex", "floor"}) record.Set(name, i);
    for (auto* name : {"isOpen", "isFlipped"}) record.Set(name, i % 2 == 0);
    record.Set("children", Json::List());
    record.Set("name", "HouseThing");
  }
  return all;
}

void WriteSave(benchmark::State& state) {
  const Json records = SaveRecords();
  // Without DoNotOptimize, the compiler could drop work whose result nobody uses.
  for (auto _ : state) benchmark::DoNotOptimize(records.Write());
}
BENCHMARK(WriteSave)->Name("Write 3,000 records as JSON")->Unit(benchmark::kMillisecond);

void ReadSave(benchmark::State& state) {
  const std::string text = SaveRecords().Write();
  for (auto _ : state) benchmark::DoNotOptimize(Json::Parse(text));
  // Lets the library report a speed in bytes per second besides the time.
  state.SetBytesProcessed(static_cast<int64_t>(text.size()) * state.iterations());
}
BENCHMARK(ReadSave)->Name("Read 3,000 records from JSON")->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace engine
