#include "game/core/scenes/RegularSaving.h"

#include "common/touch/QXInput.h"
#include "engine/time/Time.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SavedThings.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {
namespace {

// Seconds. Within all of them together a change is on the disk.
constexpr double BetweenSaves = 10, LongestWait = 4, BetweenTries = 0.5, BetweenLooks = 1;

std::string Things(const OpenPlace::State& state) {
  std::string text;
  for (auto* content : {&state.place, &state.dock}) {
    if (!content->tree) continue;
    SaveRecords records;
    for (auto& record : content->records) records[record->UniqueId] = record;
    text += SavedThings(*content->tree, records);
  }
  return text;
}

}  // namespace

void RegularSaving::Start() {
  auto* manager = Get<LocalSceneManager>();
  if (!manager || !manager->CanSave()) return;
  place = std::make_unique<OpenPlace>(*manager);
  savedThings = Things(place->WriteDown());
  nextSave = Time::Real() + BetweenSaves;
}

void RegularSaving::Update() {
  if (!place || VeskLoader::IsLoading() || !Get<LocalSceneManager>()->CanSave()) return;
  const double now = Time::Real();
  const int before = std::exchange(fingers, QXInput::TouchCount());
  wasTouched |= fingers > 0;
  if (fingers > before || now >= nextLook) {
    place->Look();
    nextLook = now + BetweenLooks;
  }
  if (now >= nextSave && now >= nextTry) Save(now);
}

void RegularSaving::Save(double now) {
  nextTry = now + BetweenTries;
  const auto state = place->WriteDown();
  if (!state.isCalm && now < nextSave + LongestWait) return;
  std::string things = Things(state);
  // Behind another game of the family it leaves the save to that one.
  const bool isNew = wasTouched || SaveDataManager::LacksCopy() ||
                     (things != savedThings && !SaveDataManager::IsDataModifiedOutside());
  if (isNew && !Write(state)) return;
  savedThings = std::move(things);
  wasTouched = false;
  nextSave = now + BetweenSaves;
}

/// False while the last one is still being written.
bool RegularSaving::Write(const OpenPlace::State& state) const {
  return SaveDataManager::SaveCopy([&](SaveDatabase& save) {
    save.RemoveDataOfScene(LocationTypeHelper::GetCurrentLocationId());
    save.SaveScene(state.place.tree, state.place.records);
    if (state.dock.tree) save.SaveDock(state.dock.tree, state.dock.records);
    for (auto* gone : {&usedUp, &state.usedUp})
      for (auto& record : *gone) if (!save.FindRecord(record->UniqueId)) save.AddOrphinData(record);
    if (auto* sky = Get<LocalSceneManager>()->DayNightController()) save.SaveTimeState(sky->GetTimeState());
  });
}

}  // namespace QX::Vesk::Core
