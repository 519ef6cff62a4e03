/*
 * Times loading and writing a large save. Each benchmark first builds a Family, which loads a
 * database, fills it with places, shelves and things, and writes it out once. LoadSave depends on
 * that first write, as it reads back what was stored, while WriteSave stores the same filled
 * database again and again. Building the Family stays outside the timed loops.
 */
#include <benchmark/benchmark.h>

#include "engine/play/Stage.h"
#include "game/core/scenes/ids/SceneNames.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/scenes/save/Module.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"

using namespace QX::Vesk::Core;

namespace {

/// Fills the save with all places of all packs, with 3,000 things on shelves.
void Fill(SaveDatabase& database) {
  const struct { int pack; const EnumInfo& places; } packs[] = {{10000, EnumOf(OstrelScenes{})}, {20000, EnumOf(QuorraScenes{})},
                                                               {30000, EnumOf(BelvaneScenes{})}, {40000, EnumOf(LurraScenes{})}};
  int things = 0;
  for (auto& [pack, places] : packs)
    for (auto& place : places.members) {
      if (place.value == 0 || place.value == 9900) continue;
      const int location = pack + place.value;
      auto tree = std::make_shared<HierarchyData>(std::to_string(location));
      std::vector<SaveDatabase::Record> records;
      for (int i = 0; i < 94; ++i) {
        // A shelf is added at i = 0, before the first thing is placed, so children->back() below
        // has an element. With 94 things, shelves 0 to 8 hold ten each and shelf 9 holds four.
        if (i % 10 == 0) tree->children->push_back({std::make_shared<HierarchyData>("S-SHELF00" + std::to_string(i / 10)), 0});
        auto thing = i % 3 ? std::make_shared<ItemSaveData>() : std::make_shared<ConsumeableSaveData>();
        // The counter runs on across places and packs, so no two ids are alike. The first thing of
        // the first pack gets "10000" and "10000001" joined.
        thing->UniqueId = std::to_string(pack) + std::to_string(10000000 + ++things);
        thing->LocationId = thing->DefaultLocationId = location;
        thing->ItemId = location + i % 60;
        thing->Position.position = {i * 0.731f, i * -0.113f, 0};
        thing->LocalPosition = std::make_shared<LocalPositionData>();
        thing->LocalPosition->parentId = tree->children->back().node->dataId;
        thing->LocalPosition->localPosition = {i * 0.0731f, i * 0.0211f, 0};
        tree->children->back().node->children->push_back({std::make_shared<HierarchyData>(thing->UniqueId), i % 2});
        records.push_back(thing);
      }
      database.SaveScene(tree, records);
    }
}

struct Family {
  Stage stage;
  std::shared_ptr<SaveDatabase> database;
  Family() {
    // The benchmark library may call a benchmark function several times, each with a new Family.
    // The static keeps the registration to once per process.
    static const bool once = (RegisterSave(), true);
    (void)once;
    SaveDataManager::ResetStatics();
    database = SaveDataManager::LoadData(false);
    Fill(*database);
    SaveDataManager::SaveData(database);
  }
};

void LoadSave(benchmark::State& state) {
  Family family;
  for (auto _ : state) benchmark::DoNotOptimize(SaveDataManager::LoadData(true));
}

void WriteSave(benchmark::State& state) {
  Family family;
  for (auto _ : state) SaveDataManager::SaveData(family.database);
}

}  // namespace

BENCHMARK(LoadSave)->Unit(benchmark::kMillisecond);
BENCHMARK(WriteSave)->Unit(benchmark::kMillisecond);
