#include "game/core/scenes/RegularSaving.h"

#include "common/touch/QXInput.h"
#include "engine/time/Time.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SavedThings.h"

namespace QX::Vesk::Core {
namespace {

// The game saves every BetweenSaves seconds. If things are moving then, it tries again every BetweenTries seconds, and saves anyway
// after LongestWait seconds. Moving things are saved where they last lay, which is noted every BetweenLooks seconds.
constexpr double BetweenSaves = 10, LongestWait = 4, BetweenTries = 0.5, BetweenLooks = 1;
constexpr double LongestLanding = 6;  // seconds for which things may still move after a touch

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
  savedThings = std::make_shared<std::string>(Things(place->WriteDown()));
  nextSave = Time::Real() + BetweenSaves;
}

void RegularSaving::Update() {
  if (!place || VeskLoader::IsLoading() || !Get<LocalSceneManager>()->CanSave()) return;
  const double now = Time::Real();
  const int before = std::exchange(fingers, QXInput::TouchCount());
  if (fingers > 0) lastTouch = now;
  if (fingers > before || now >= nextLook) {
    place->Look();
    nextLook = now + BetweenLooks;
  }
  if (now >= nextSave && now >= nextTry) Save(now);
}

/// Waits for the thread that writes the save, as that thread reads which place is open.
void RegularSaving::OnDestroy() { SaveDataManager::FinishCopy(); }

void RegularSaving::Save(double now) {
  nextTry = now + BetweenTries;
  auto state = place->WriteDown();
  if (!state.isCalm && now < nextSave + LongestWait) return;
  // True if things may have changed since the last save. Things that were dropped shortly before that save may have landed after it.
  const bool isNew = lastTouch > lastSave - LongestLanding || SaveDataManager::HasSaveFailed();
  // Without a recent touch, the newer save of another game isn't overwritten.
  if ((isNew || !SaveDataManager::IsDataModifiedOutside()) && !Write(std::move(state), isNew)) return;
  lastSave = now;
  nextSave = now + BetweenSaves;
}

/// Writes the save on another thread. Without `isNew`, only does so if the place has changed. Returns false if the last save is still
/// being written.
bool RegularSaving::Write(OpenPlace::State state, bool isNew) const {
  state.usedUp.insert(state.usedUp.end(), usedUp.begin(), usedUp.end());
  return SaveDataManager::SaveCopy([=, state = std::move(state), known = savedThings](const SaveDatabase& memory) -> std::shared_ptr<SaveDatabase> {
    std::string things = Things(state);
    if (!isNew && things == *known) return nullptr;
    *known = std::move(things);
    auto save = memory.Clone();
    state.SaveTo(*save);
    return save;
  });
}

}  // namespace QX::Vesk::Core
